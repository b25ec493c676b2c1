import { act, renderHook } from '@testing-library/react-native';
import { createStore } from '@/contexts/createStore';
import { useStore as mockUseStore } from '@/contexts/createStoreContext';
import { showMessage } from '@/core/messages';
import type { AnalysisRouteParams } from '@/core/navigation';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import type { MoveOutcome } from '@/services/geography';
import { useAnalysisChoices } from './choices';
import type { AnalysisTabValue } from './tabLevels';
import { useRouteRequests } from './useRouteRequests';

const position = { latitude: 41, longitude: 29 };
const mockRoute = createStore<{ params: AnalysisRouteParams }>(() => ({ params: {} }));
const mockSetParams = (changes: AnalysisRouteParams) =>
  mockRoute.set({ params: { ...mockRoute.get().params, ...changes } });
const mockWorld = {
  t: files[Languages.En],
  language: { value: Languages.En },
  activeLevel: Levels.Country,
  polygons: [],
  point: undefined as object | undefined,
  location: null as typeof position | null,
  goToPoint: jest.fn<Promise<MoveOutcome>, []>(),
  moveForUser: (move: () => Promise<MoveOutcome>) => move(),
};

jest.mock('@/core/messages');
jest.mock('@/contexts', () => {
  const hooks = ['useLanguageContext', 'useMapContext', 'useMapNavigation', 'useUserContext'];
  return Object.fromEntries(hooks.map((hook) => [hook, () => mockWorld]));
});
jest.mock('@/core/navigation', () => ({
  useScreenParams: () => mockUseStore(mockRoute).params,
  useSetScreenParams: () => mockSetParams,
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

async function openWith(params: AnalysisRouteParams, activeTab: AnalysisTabValue = 'trend') {
  mockRoute.set({ params });
  const selectTab = jest.fn();
  const screen = renderHook(() => {
    const choices = useAnalysisChoices(activeTab);
    useRouteRequests(selectTab, choices);
    return choices;
  });
  await act(async () => {});
  return { ...screen, selectTab };
}

test("owners' listings are shown once the map stands where the user does, and forgotten on leaving", async () => {
  mockWorld.location = position;
  let arrive = () => {};
  mockWorld.goToPoint.mockImplementation(
    () =>
      new Promise((resolve) => {
        arrive = () => resolve('arrived');
      }),
  );
  const { result, selectTab, unmount } = await openWith({ activeTab: 'comparable', sortType: 1, homeRadius: 500 });
  expect(mockWorld.goToPoint.mock.calls).toEqual([[position]]);
  expect(selectTab).not.toHaveBeenCalled();

  await act(async () => arrive());
  expect(selectTab.mock.calls).toEqual([['comparable']]);
  expect(result.current.comparables.source).toBe(1);
  expect(mockRoute.get().params).toEqual({ homeRadius: 500 });

  unmount();
  expect(mockRoute.get().params).toEqual({});
});

test('a screen that asks for the trend gets it, once, also when the comparables were open', async () => {
  const { selectTab } = await openWith({ activeTab: 'trend' }, 'comparable');
  expect(selectTab.mock.calls).toEqual([['trend']]);
  expect(mockRoute.get().params).toEqual({});
});

test('without a position the user is told, and the tab stays', async () => {
  mockWorld.location = null;
  const { selectTab } = await openWith({ activeTab: 'comparable' });
  expect(showMessage).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining('your location') }),
  );
  expect(selectTab).not.toHaveBeenCalled();
  expect(mockRoute.get().params).toEqual({});
});

test('comparables around a point that the user has chosen on the map need no position', async () => {
  Object.assign(mockWorld, { location: null, point: { coordinate: position } });
  jest.mocked(showMessage).mockClear();
  const { selectTab } = await openWith({ activeTab: 'comparable' });
  expect(selectTab.mock.calls).toEqual([['comparable']]);
  expect(showMessage).not.toHaveBeenCalled();
  expect(mockRoute.get().params).toEqual({});
});
