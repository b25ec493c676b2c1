import { act, renderHook } from '@testing-library/react-native';
import { useEffect as mockUseEffect } from 'react';
import { useStore as mockUseStore } from '@/contexts/createStoreContext';
import { createMapStore } from '@/contexts/map/mapStore';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { type PlacePage, type PlacePageRequest, usePlaceList } from './usePlaceList';

let mockMap: ReturnType<typeof createMapStore>;

jest.mock('@/contexts', () => ({ useMapContext: () => mockUseStore(mockMap) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => mockUseEffect(effect, [effect]),
}));

const toPoint = [Levels.World, Levels.Country, Levels.City, Levels.County, Levels.District, Levels.Point].map(
  (level, id) => ({ id, level, label: '' }),
);

beforeEach(() => {
  mockMap = createMapStore({ label: '', value: 'agents' }, () => ({ t: files[Languages.En], withBlocks: false }));
  mockMap.get().setBreadcrumbs(toPoint);
});

const settle = () => act(async () => {});
const markerCount = () => mockMap.get().markers?.[0]?.markers.length;

async function mountList(total: number) {
  const loadPage = jest.fn(async ({ page, pageSize }: PlacePageRequest): Promise<PlacePage<number> | null> => {
    const everyRow = Array.from({ length: total }, (_, index) => index);
    return { total, rows: everyRow.slice((page - 1) * pageSize, page * pageSize) };
  });
  const list = renderHook(
    (key: string) =>
      usePlaceList({
        tab: 'agents',
        key,
        loadPage,
        idOf: (row) => row,
        markersOf: (rows) => ({
          group: 'agent',
          markers: rows.map((row) => ({ coordinate: { latitude: 1, longitude: 1 }, item: { Id: String(row) } })),
        }),
      }),
    { initialProps: 'newest' },
  );
  await settle();
  return { ...list, loadPage, scrollOn: () => act(async () => list.result.current.loadMore()) };
}

test.each([
  [0, 0, 1],
  [80, 80, 2],
  [95, 95, 3],
  [1000, 400, 10],
])('of %i records it lists %i in %i pages, each once on the map', async (total, rows, pages) => {
  const { result, loadPage, scrollOn } = await mountList(total);
  for (let turn = 0; turn < 12; turn++) await scrollOn();

  expect([result.current.rows.length, markerCount(), result.current.hasMore]).toEqual([rows, rows, false]);
  expect(loadPage).toHaveBeenCalledTimes(pages);
});

test('a point lists its district; above a district the map has no pins', async () => {
  const { loadPage } = await mountList(3);
  expect(loadPage.mock.lastCall?.[0].place).toEqual({ level: 3, countryId: 1, cityId: 2, countyId: 3, districtId: 4 });

  act(() => mockMap.get().setBreadcrumbs(toPoint.slice(0, 3)));
  expect(mockMap.get().isThematicLoading).toBe(false);
  await settle();
  expect(loadPage.mock.lastCall?.[0].place).toEqual({ level: Levels.City, countryId: 1, cityId: 2 });
  expect(markerCount()).toBe(0);
});

describe.each([
  ['is not answered', async () => null],
  ['throws', () => Promise.reject(new Error('500'))],
])('a page that %s', (_, failure) => {
  beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

  test('leaves the earlier pages, and can be asked for again', async () => {
    const { result, loadPage, scrollOn } = await mountList(95);
    loadPage.mockImplementationOnce(failure);
    await scrollOn();
    expect([result.current.rows.length, result.current.hasNextPageFailed]).toEqual([40, true]);

    await scrollOn();
    expect([result.current.rows.length, result.current.hasNextPageFailed]).toEqual([80, false]);
  });

  test("keeps the rows through a pull, but not as another query's", async () => {
    const { result, loadPage, rerender } = await mountList(3);
    loadPage.mockImplementation(failure);
    await act(async () => result.current.refresh());
    expect([result.current.hasFailed, result.current.rows.length, markerCount()]).toEqual([true, 3, 3]);

    rerender('oldest');
    expect(markerCount()).toBe(0);
    await settle();
    expect([result.current.hasFailed, result.current.rows.length, markerCount()]).toEqual([true, 0, 0]);
  });
});

test('only the first page of a pull passes the cache by, and a newer query supersedes it', async () => {
  const { result, loadPage, scrollOn, rerender } = await mountList(95);
  act(result.current.refresh);
  expect([result.current.isRefreshing, mockMap.get().isThematicLoading]).toEqual([true, true]);
  act(result.current.refresh);
  await settle();
  await scrollOn();

  let answerLate = (_: PlacePage<number>) => {};
  loadPage.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  act(result.current.refresh);
  rerender('oldest');
  await settle();
  await act(async () => answerLate({ rows: [], total: 0 }));

  expect(loadPage.mock.calls.map(([{ clearCache }]) => clearCache)).toEqual([false, true, false, true, false]);
  expect([result.current.rows.length, mockMap.get().isThematicLoading]).toEqual([40, false]);
});

test('a new day brings every listed page afresh, and the list then goes on from there', async () => {
  jest.useFakeTimers({ now: new Date('2025-03-20T23:59:00') });
  const { result, loadPage, scrollOn } = await mountList(95);
  await scrollOn();
  expect(result.current.rows).toHaveLength(80);

  // A new record has moved the last row of the first page to the second.
  const pageFrom = (first: number) => async () => ({
    total: 96,
    rows: Array.from({ length: 40 }, (_, i) => first + i),
  });
  loadPage.mockClear().mockImplementationOnce(pageFrom(-1)).mockImplementationOnce(pageFrom(38));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(result.current.rows).toEqual(Array.from({ length: 79 }, (_, index) => index - 1));
  await scrollOn();
  const fresh = { clearCache: true, silent: true };
  expect(loadPage.mock.calls).toMatchObject([[{ page: 1, ...fresh }], [{ page: 2, ...fresh }], [{ page: 3 }]]);
  jest.useRealTimers();
});
