import { samplePoints } from '@sandbox/index';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { useElectionChoice } from './useElectionChoice';

test('the chosen election stays while its point is only named, and goes with it', async () => {
  const { result } = renderHook(() => ({ map: useMapContext(), election: useElectionChoice(true) }), {
    wrapper: searchProviders,
  });
  const { kadikoy, cankaya } = samplePoints;
  const show = (coordinate: typeof kadikoy, name?: string) =>
    act(async () => result.current.map.setBreadcrumbs([{ id: 0, label: '', level: Levels.Point, coordinate, name }]));

  await show(kadikoy);
  const option = { label: '2023', value: '1' };
  act(() => result.current.election.select(option));
  await show(kadikoy, 'Moda Caddesi 5');
  expect(result.current.election.selected).toBe(option);
  await show(cankaya);
  expect(result.current.election.selected).toBeUndefined();
});
