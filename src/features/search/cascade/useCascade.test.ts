import { act, renderHook } from '@testing-library/react-native';
import type { RegionOption } from './region';
import { type RegionList, useCascade } from './useCascade';

const option = (value: number): RegionOption => ({ label: String(value), value });

/** Three dropdowns. The lower two get their lists when the test calls `answer` with the choice above them. */
function renderCascade() {
  const waiting = new Map<number | undefined, (answer: Promise<RegionOption[]>) => void>();
  const list: RegionList = {
    name: 'regions',
    load: (parents) => new Promise((resolve) => waiting.set(parents.at(-1)?.value, resolve)),
  };
  const { result } = renderHook(() => useCascade([option(1), option(2)], [list, list]));

  return {
    result,
    answer: (parent: number, ...values: number[]) =>
      act(async () => waiting.get(parent)?.(Promise.resolve(values.map(option)))),
    fail: (parent: number) => act(async () => waiting.get(parent)?.(Promise.reject(new Error('down')))),
    chosen: () => result.current.chosen.map(({ value }) => value),
    options: (depth: number) => result.current.optionsAt(depth).map(({ value }) => value),
  };
}

test('a late list for an earlier choice is dropped, also after clearing', async () => {
  const { result, answer, options } = renderCascade();

  act(() => result.current.choose(0, option(1)));
  act(() => result.current.choose(0, option(2)));
  await answer(2, 21);
  await answer(1, 11);
  expect(options(1)).toEqual([21]);

  act(() => result.current.choose(1, option(21)));
  expect(result.current.isLoadingAt(2)).toBe(true);
  act(() => result.current.clear(1));
  await answer(21, 211);
  expect([options(1), options(2), result.current.isLoadingAt(2)]).toEqual([[21], [], false]);
});

test('filling goes down list by list, and a new choice above empties all below it', async () => {
  const { result, answer, chosen, options } = renderCascade();

  act(() => result.current.fill((_, offered) => offered?.[0]));
  await answer(1, 11, 12);
  await answer(11, 111);
  expect(chosen()).toEqual([1, 11, 111]);

  act(() => result.current.choose(0, option(2)));
  expect([chosen(), options(1), options(2)]).toEqual([[2], [], []]);
});

test('a failed list stays empty and ends the filling, until it is asked for again', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const { result, answer, fail, chosen, options } = renderCascade();

  act(() => result.current.fill((_, offered) => offered?.[0]));
  await fail(1);
  expect([chosen(), options(1), result.current.isLoadingAt(1)]).toEqual([[1], [], false]);
  expect(logged).toHaveBeenCalledWith('Error fetching regions:', expect.any(Error));

  act(() => result.current.retry?.());
  await answer(1, 11);
  await answer(11, 111);
  expect([chosen(), result.current.retry]).toEqual([[1, 11, 111], undefined]);
});
