/*
 * Checks that `useStateAbout` ties a chosen value to its subject, and falls back to the initial
 * value for another subject or on a return to the first.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useStateAbout } from './useStateAbout';

test('a choice goes with its subject, and one that comes late is not taken for the next', () => {
  const { result, rerender } = renderHook((place: { id: number }) => useStateAbout(place, () => `of ${place.id}`), {
    initialProps: { id: 1 },
  });
  const chooseForFirst = result.current[1];
  act(() => chooseForFirst('chosen'));
  // A new object with equal content still counts as the same subject.
  rerender({ id: 1 });
  expect(result.current[0]).toBe('chosen');

  rerender({ id: 2 });
  expect(result.current[0]).toBe('of 2');
  act(() => chooseForFirst('late'));
  expect(result.current[0]).toBe('of 2');

  rerender({ id: 1 });
  expect(result.current[0]).toBe('of 1');
});
