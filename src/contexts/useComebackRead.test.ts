import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useComebackRead } from './useComebackRead';

test("a user's records are read again every few minutes at most, and a visitor has none", async () => {
  jest.useFakeTimers();
  const read = jest.fn(async () => true);
  const { rerender } = renderHook((userId?: string) => useComebackRead(userId, read), { initialProps: undefined });
  expect(AppState.addEventListener).not.toHaveBeenCalled();
  rerender('u1');

  async function comeBackAfter(minutes: number) {
    jest.advanceTimersByTime(minutes * 60_000);
    const [, listener] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
    await act(async () => listener?.('active'));
    return read.mock.calls.length;
  }

  expect(await comeBackAfter(1)).toBe(0);
  read.mockResolvedValueOnce(false);
  expect(await comeBackAfter(10)).toBe(1);
  // The one before has failed.
  expect(await comeBackAfter(0)).toBe(2);
  expect(await comeBackAfter(1)).toBe(2);
  // The system cuts the reads of an app that is left again at once, and they fail only after its return.
  read.mockReturnValueOnce(new Promise(() => {}));
  expect(await comeBackAfter(10)).toBe(3);
  expect(await comeBackAfter(1)).toBe(4);
  jest.useRealTimers();
});
