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
  // The previous read failed, so the next return to the app reads again at once.
  expect(await comeBackAfter(0)).toBe(2);
  expect(await comeBackAfter(1)).toBe(2);
  // If the user soon leaves the app again, the system cuts off the reads under way. They fail only after the next
  // return, which must not wait for them.
  read.mockReturnValueOnce(new Promise(() => {}));
  expect(await comeBackAfter(10)).toBe(3);
  expect(await comeBackAfter(1)).toBe(4);
  jest.useRealTimers();
});
