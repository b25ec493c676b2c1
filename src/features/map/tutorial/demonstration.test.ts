import { samplePoints } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useMapNavigation, useMapReader } from '@/contexts';
import { Levels } from '@/core/reference';
import { getStorageItem } from '@/core/storage';
import { startDemonstration } from './demonstration';

test.each([
  ['puts the map back', false, 'Kadıköy'],
  ['leaves a map alone that the user has moved while its point was loading', true, 'Ankara'],
])('the tour %s', async (_, isMoved, place) => {
  const { result } = renderHook(() => ({ readMap: useMapReader(), map: useMapNavigation() }), {
    wrapper: searchProviders,
  });
  const { readMap, map } = result.current;
  await act(() => map.goToCounty(samplePoints.kadikoy));
  const fitBounds = jest.fn();
  const tour = startDemonstration(readMap, map, fitBounds);

  sandbox().fail('/geo/map', { delay: 300 }, { times: 1 });
  await act(async () => {
    tour.show('long_press');
    await Promise.resolve();
    const end = tour.putBack();
    if (isMoved) await map.goToCity(samplePoints.cankaya);
    await end;
  });
  expect(readMap().breadcrumbs.at(-1)?.label).toBe(place);
  expect(readMap().activeLevel).toBe(isMoved ? Levels.City : Levels.County);
  if (!isMoved) await waitFor(() => expect(fitBounds).toHaveBeenCalled(), { timeout: 5000 });
});

test('the city that the intro finds while the tour shows stays, through every step', async () => {
  const { result } = renderHook(() => ({ readMap: useMapReader(), map: useMapNavigation() }), {
    wrapper: searchProviders,
  });
  const { readMap, map } = result.current;
  await act(() => map.goToWorld());
  const tour = startDemonstration(readMap, map, jest.fn());
  await act(() => map.goToCity(samplePoints.kadikoy));

  await act(async () => {
    tour.show('breadcrumbs');
    tour.show('long_press');
    await tour.putBack();
  });
  expect(readMap().breadcrumbs.at(-1)?.label).toBe('İstanbul');
});

test('the camera is not brought back to a place that the user has left right after the tour', async () => {
  const { result } = renderHook(() => ({ readMap: useMapReader(), map: useMapNavigation() }), {
    wrapper: searchProviders,
  });
  const { readMap, map } = result.current;
  await act(() => map.goToCounty(samplePoints.kadikoy));
  const fitBounds = jest.fn();
  const tour = startDemonstration(readMap, map, fitBounds);

  await act(async () => {
    tour.show('long_press');
    await tour.putBack();
    await map.goToCity(samplePoints.cankaya);
    await new Promise((resolve) => setTimeout(resolve, 1200));
  });
  expect(fitBounds).not.toHaveBeenCalled();
});

test('a point whose address was still to come when the tour led away from it gets its name afterwards', async () => {
  const { result } = renderHook(() => ({ readMap: useMapReader(), map: useMapNavigation() }), {
    wrapper: searchProviders,
  });
  const { readMap, map } = result.current;
  const answer = sandbox().fail('/1.x', 'stall');
  await act(() => map.goToPoint(samplePoints.kadikoy));
  const fitBounds = jest.fn();
  const tour = startDemonstration(readMap, map, fitBounds);

  await act(async () => {
    tour.show('tap_polygon');
    await waitFor(() => expect(readMap().activeLevel).toBe(Levels.County));
    answer();
    await waitFor(async () => expect(await getStorageItem('address')).not.toBeNull());
    await tour.putBack();
  });
  await waitFor(() => expect(readMap().point?.name).toBeDefined());
  await waitFor(() => expect(fitBounds).toHaveBeenCalled(), { timeout: 5000 });
});
