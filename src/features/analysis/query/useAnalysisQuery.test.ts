/*
 * These tests run `useAnalysisQuery` and `useQueryRadius` on fake timers, against a real map store
 * that stands in for the map context. A small second store plays the screen's focus. `mountTab`
 * mounts the query hook with a fake `load`, and the tests then move the place, the map or the
 * focus, and let time `pass` to see when a request leaves. The delays checked are those of
 * `useAnalysisTrigger`: 150 ms for a place, 100 ms for a polygon and 200 ms for a refresh.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createStore } from '@/contexts/createStore';
import { useStore as mockUseStore } from '@/contexts/createStoreContext';
import { createMapStore, type MapContextValue } from '@/contexts/map/mapStore';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { useAnalysisQuery } from './useAnalysisQuery';
import { useQueryRadius } from './useQueryRadius';

/**
 * Jest lifts the `jest.mock` calls above these declarations and lets their factories use outside
 * variables only if the names start with `mock`. The store is read when a hook renders, so the one
 * made in `beforeEach` is found.
 */
let mockMap: ReturnType<typeof createMapStore>;
const mockScreen = createStore(() => ({ isFocused: true }));

jest.mock('@/contexts', () => ({
  useMapContext: () => mockUseStore(mockMap),
  useDataContext: () => ({ retryOpeningPlace: null }),
}));
// With the full-screen map never in front, `isLive` depends on the screen's focus alone.
jest.mock('@/core/navigation', () => ({ useIsInFront: () => false }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockUseStore(mockScreen).isFocused,
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockMap = createMapStore({ label: '', value: 'analysis' }, () => ({ t: files[Languages.En], withBlocks: false }));
  // Both values are needed for `isLive`, so a tab mounted after this starts its 150 ms wait at
  // once.
  mockMap.set({ activeLevel: Levels.City, polygonsLoaded: true });
  mockScreen.set({ isFocused: true });
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const setMap = (changes: Partial<MapContextValue>) => act(() => mockMap.set(changes));

/**
 * Passing `null` mounts the hook without a query. Leaving the argument out gives Ankara.
 */
function mountTab(firstPlace: string | null = 'Ankara') {
  const load = jest.fn(async ({ place }: { place: string }): Promise<string | null> => `of ${place}`);
  const onAnswer = jest.fn();
  const tab = renderHook(
    (place: string | null) => useAnalysisQuery({ query: place ? { place } : undefined, load, onAnswer }),
    {
      initialProps: firstPlace,
    },
  );
  return { ...tab, load, onAnswer };
}

test('a burst of moves sends one request, and the map waits for it', async () => {
  const { result, rerender, load } = mountTab();
  await pass(100);
  rerender('İzmir');
  // By now 249 ms have passed since mounting, so the request for Ankara would have left if the
  // move hadn't restarted the wait.
  await pass(149);
  expect(load).not.toHaveBeenCalled();
  expect([result.current.isLoading, mockMap.get().isThematicLoading]).toEqual([true, true]);

  await pass(1);
  expect(load).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ data: 'of İzmir', isLoading: false });
  expect(mockMap.get().isThematicLoading).toBe(false);
});

test('a failed refresh keeps the figures, but a failure after a move does not', async () => {
  const { result, rerender, load } = mountTab();
  await pass(150);
  // The query stays the same, so this failure leaves the earlier answer in place.
  load.mockResolvedValue(null);

  act(() => result.current.refresh());
  expect(result.current.isRefreshing).toBe(true);
  await pass(200);
  expect(result.current).toMatchObject({ data: 'of Ankara', hasFailed: true, isRefreshing: false, isLoading: false });

  jest.spyOn(console, 'warn').mockImplementation();
  load.mockRejectedValue(new TypeError('Not a trend'));
  rerender('İzmir');
  await pass(150);
  expect(result.current).toMatchObject({ data: undefined, hasFailed: true, isLoading: false });
});

test('a cancelled request writes nothing', async () => {
  const { unmount, load, onAnswer } = mountTab();
  // The request leaves at 150 ms and would answer at 650 ms. Unmounting at 200 ms therefore
  // catches it under way, and the later wait goes well past its answer.
  load.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 500, 'late')));
  await pass(200);
  unmount();
  await pass(1000);
  expect(onAnswer).not.toHaveBeenCalled();
  expect(mockMap.get().isThematicLoading).toBe(false);
});

test('the loader shows until the map has arrived, and ends when there is nothing to ask about', async () => {
  mockMap.set({ polygonsLoaded: false });
  const { result, load } = mountTab(null);
  expect(result.current.isLoading).toBe(true);
  setMap({ polygonsLoaded: true });
  await pass(500);
  expect(result.current.isLoading).toBe(false);
  expect(load).not.toHaveBeenCalled();
});

test('behind another screen only drawing and clearing a polygon ask', async () => {
  const { rerender, load } = mountTab();
  act(() => mockScreen.set({ isFocused: false }));
  rerender('İzmir');
  await pass(500);
  expect(load).not.toHaveBeenCalled();

  // A newly asked polygon changes the cause to `polygon`, which enables the request without focus
  // and shortens the wait to 100 ms.
  setMap({ polygonWKT: 'POLYGON', isPolygonQueryInProgress: true });
  await pass(99);
  expect(mockMap.get().isPolygonQueryInProgress).toBe(true);
  await pass(1);
  expect(mockMap.get().isPolygonQueryInProgress).toBe(false);
  // The finished polygon request changes the trigger's inputs but not its round, so nothing is
  // sent again.
  await pass(500);
  expect(load).toHaveBeenCalledTimes(1);

  setMap({ polygonWKT: undefined });
  await pass(100);
  expect(load).toHaveBeenCalledTimes(2);
});

test("another tab's polygon is left to that tab", async () => {
  mockScreen.set({ isFocused: false });
  const { load } = mountTab();
  // `useMapProgress` leaves the flag alone too, because the active tab isn't `analysis`.
  setMap({ activeTab: { label: '', value: 'investment' }, polygonWKT: 'POLYGON', isPolygonQueryInProgress: true });
  await pass(1000);
  expect(load).not.toHaveBeenCalled();
  expect(mockMap.get().isPolygonQueryInProgress).toBe(true);
});

test("the map draws the tab's radius, and sets it only while it is being edited", () => {
  const { result, rerender } = renderHook((initial: number) => useQueryRadius(initial), { initialProps: 500 });
  expect(mockMap.get().radius).toBe(500);

  setMap({ radius: 800 });
  expect(result.current[0]).toBe(500);
  // Switching editing on makes the map's 800 count as an edit, which replaces the tab's 500.
  setMap({ enableRadiusEditing: true });
  expect(result.current[0]).toBe(800);

  act(() => result.current[1](150));
  expect([result.current[0], mockMap.get().radius]).toEqual([150, 150]);

  // A new initial radius wins even though editing is still on, and the effect then writes it to
  // the map.
  rerender(1000);
  expect([result.current[0], mockMap.get().radius]).toEqual([1000, 1000]);
});
