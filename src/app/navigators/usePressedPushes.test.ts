import { act, renderHook } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { usePressedPushes } from './usePressedPushes';

test('the launching message is routed once, and each later press by the current handler', async () => {
  simulator.write('push', { lastPayload: 'launch' });
  const [first, later] = [jest.fn(), jest.fn()];
  const { rerender } = renderHook(usePressedPushes, { initialProps: first });
  await act(async () => {});

  rerender(later);
  await act(async () => simulator.emit('pushPress', 'same'));
  await act(async () => simulator.emit('pushPress', 'same'));

  expect(first.mock.calls).toEqual([['launch']]);
  expect(later.mock.calls).toEqual([['same'], ['same']]);
});
