import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { type AddressSearch, searchAddress } from './api';
import { useAddressQuery } from './useAddressQuery';

jest.mock('./api');

function renderQuery() {
  jest.useFakeTimers();
  const answers: ((found: AddressSearch) => void)[] = [];
  const search = jest.mocked(searchAddress).mockReset();
  search.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = renderHook(useAddressQuery, { wrapper: searchProviders });

  return {
    result,
    show: (index: number, name: string) =>
      act(() => search.mock.calls[index]?.[1]({ results: [{ name, id: 0 }], hasFailed: false })),
    asked: () => search.mock.calls.map(([{ text }]) => text),
    answer: (index: number, ...names: string[]) =>
      act(async () => answers[index]?.({ results: names.map((name) => ({ name, id: 0 })), hasFailed: false })),
    async type(text: string, pause: number) {
      act(() => result.current.type(text));
      await act(() => jest.advanceTimersByTimeAsync(pause));
    },
  };
}

afterEach(() => jest.useRealTimers());

test('typing searches after a pause, from three characters on, also during another search', async () => {
  const { asked, type, answer } = renderQuery();

  await type('Ka', 600);
  await type('   ', 600);
  await type('Kad', 400);
  await type('Kadı', 500);
  await type('Kadık', 600);
  await answer(0, 'Kadıköy');
  expect(asked()).toEqual(['Kadı', 'Kadık']);
});

test('only the text as it stands counts as not found', async () => {
  const { result, type, answer } = renderQuery();

  await type('Ankarr', 600);
  expect(result.current.isMiss).toBe(false);
  await answer(0);
  expect(result.current.isMiss).toBe(true);
  await type('Ankar', 100);
  expect(result.current.isMiss).toBe(false);
});

test('the search key asks at once and only once, and the answer that it supersedes is dropped', async () => {
  const { result, asked, type, show, answer } = renderQuery();

  await type('Moda', 100);
  act(() => void result.current.submit());
  await act(() => jest.advanceTimersByTimeAsync(600));
  await type('M', 0);
  act(() => void result.current.submit());
  show(1, 'first of the newer');
  show(0, 'first of the older');
  expect(result.current).toMatchObject({ isLoading: true, results: [{ name: 'first of the newer' }] });
  await answer(1, 'newer');
  await answer(0, 'older');

  expect(asked()).toEqual(['Moda', 'M']);
  expect(result.current).toMatchObject({ isLoading: false, results: [{ name: 'newer' }] });
});
