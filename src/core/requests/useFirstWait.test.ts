/*
 * Runs the hook on fake timers, so that its time limit passes without real waiting. Every test
 * mounts it through one helper, which starts in the loading state and can rerender it with other
 * arguments.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFirstWait } from './useFirstWait';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Look {
  of: string | undefined;
  isLoading: boolean;
}

function look(subject: string | undefined) {
  const { result, rerender } = renderHook(({ of, isLoading }: Look) => useFirstWait(of, isLoading), {
    initialProps: { of: subject, isLoading: true },
  });
  const isAwaited = (of: string | undefined, isLoading: boolean) => {
    rerender({ of, isLoading });
    return result.current;
  };
  return { result, isAwaited };
}

test('a look-up is awaited from when it is needed, until it first ends', () => {
  const { result, isAwaited } = look(undefined);
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe(false);
  // The calls run from left to right on one mounted hook, so their order matters: the answer for
  // 'a' makes its repeat false, while 'b' starts a new wait.
  expect([isAwaited('a', true), isAwaited('a', false), isAwaited('a', true), isAwaited('b', true)]).toEqual([
    ...[true, false, false, true],
  ]);
});

test('one that is never answered is awaited for some seconds', () => {
  const { result } = look('a');
  act(() => jest.advanceTimersByTime(3000));
  expect(result.current).toBe(true);
  // 3000 + 7000 = 10,000 ms, which is past the limit of 6000.
  act(() => jest.advanceTimersByTime(7000));
  expect(result.current).toBe(false);
});
