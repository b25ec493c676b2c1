import { samplePoints } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { useMapContext, useSearchContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { useArrival } from './useArrival';

jest.mock('@/core/navigation', () => ({ ...jest.requireActual('@/core/navigation'), navigate: jest.fn() }));

interface Arrival {
  tab?: 'home' | 'agents';
  origin?: { isInternal?: boolean; isMap?: boolean };
  leavesMap?: boolean;
}

async function arrive({ tab = 'home', origin, leavesMap = false }: Arrival) {
  jest.mocked(navigate).mockClear();
  const { result } = renderHook(
    () => ({ map: useMapContext(), search: useSearchContext(), arrival: useArrival({ leavesMap }) }),
    { wrapper: searchProviders },
  );
  await act(async () => {
    result.current.map.setActiveTab({ label: '', value: tab });
    result.current.search.setOrigin({ isInternal: false, isMap: false, ...origin });
  });
  await act(() => result.current.arrival.arriveAt(samplePoints.kadikoy));
  return jest.mocked(navigate).mock.calls;
}

test.each<[string, Arrival, boolean]>([
  ['the header of Home', {}, true],
  ['the header of another tab', { tab: 'agents' }, false],
  ['a wizard over Home', { origin: { isInternal: true }, leavesMap: true }, false],
  ['the map over Home', { origin: { isMap: true } }, false],
  ['the map over Home, in a tab that leaves it', { origin: { isMap: true }, leavesMap: true }, true],
])('whether a search from %s goes on to the analysis', async (_, arrival, jumps) => {
  expect(await arrive(arrival)).toEqual(jumps ? [['Analysis']] : []);
});

test('a point whose place cannot be read opens no analysis', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  sandbox().fail('/geo/map', 500);
  expect(await arrive({})).toEqual([]);
});
