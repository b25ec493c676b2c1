import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { useMapContext, useSearchContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { useArrival } from './useArrival';

jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }));

test.each([
  ['the header of Home', 'home', {}, false, true],
  ['the header of another tab', 'agents', {}, false, false],
  ['a wizard over Home', 'home', { isInternal: true }, true, false],
  ['the map over Home', 'home', { isMap: true }, false, false],
  ['the map over Home, in a tab that leaves it', 'home', { isMap: true }, true, true],
] as const)('whether a search from %s goes on to the analysis', async (_, tab, origin, leavesMap, jumps) => {
  jest.mocked(navigate).mockClear();
  const { result } = renderHook(
    () => ({ map: useMapContext(), search: useSearchContext(), arrival: useArrival({ leavesMap }) }),
    { wrapper: searchProviders },
  );
  await act(async () => {
    result.current.map.setActiveTab({ label: '', value: tab });
    result.current.search.setOrigin({ isInternal: false, isMap: false, ...origin });
  });

  await act(() => result.current.arrival.arriveAt(undefined, async () => {}));
  expect(jest.mocked(navigate).mock.calls).toEqual(jumps ? [['Analysis']] : []);
});
