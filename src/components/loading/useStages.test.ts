import { act, renderHook } from '@testing-library/react-native';
import { useStages } from './useStages';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the first stage lasts two periods, and the last comes at the total time and reports its end once', () => {
  const onEnd = jest.fn();
  const { result } = renderHook(() => useStages('trend', 18_000, onEnd));

  pass(5999);
  expect(result.current.index).toBe(0);
  pass(1);
  expect(result.current.index).toBe(1);
  pass(12_000);
  expect(result.current).toMatchObject({ icon: 'check', fill: 100 });
  pass(1499);
  expect(onEnd).not.toHaveBeenCalled();
  pass(60_000);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('an animation that is removed reports no end', () => {
  const onEnd = jest.fn();
  const { result, unmount } = renderHook(() => useStages('valuation', undefined, onEnd));

  pass(22_000);
  expect(result.current.index).toBe(10);
  unmount();
  pass(5000);
  expect(onEnd).not.toHaveBeenCalled();
});
