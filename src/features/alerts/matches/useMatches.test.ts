import { act, renderHook, waitFor } from '@testing-library/react-native';
import { fetchMatches } from '../api';
import { MatchOrder } from './matchRows';
import { useMatches } from './useMatches';

jest.mock('../api');
jest.mock('@/contexts', () => ({ useUserContext: () => ({}), useDataContext: () => ({}) }));

test('a sort reads ten pages at most, and the search after it no other', async () => {
  jest.mocked(fetchMatches).mockImplementation(async (_, page) => ({
    ...{ page, hasMore: true, isGone: false },
    rows: [{ TavorinId: page, Title: `Flat ${page}`, RealtyPrice: 1000 - page }],
  }));
  const { result } = renderHook(() => useMatches(1));
  await waitFor(() => expect(result.current.rows).toHaveLength(1));

  act(() => result.current.sort(MatchOrder.Lowest));
  await waitFor(() => expect(result.current.rows[0]?.TavorinId).toBe(10));
  await act(async () => result.current.search('Flat 1'));
  await act(async () => result.current.loadMore?.());
  expect(result.current).toMatchObject({ isSorting: false, rows: [{ TavorinId: 10 }, { TavorinId: 1 }] });
  expect(fetchMatches).toHaveBeenCalledTimes(10);
});
