import { samplePoints } from '@sandbox/index';
import '@testing/sandbox';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { useMapContext, useMapNavigation } from '@/contexts';
import { location } from '@/platform/location';
import { useMyLocation } from './useMyLocation';

test('a position that comes late leaves a point alone that was chosen meanwhile', async () => {
  let giveFix = () => {};
  jest.spyOn(location, 'getCurrentPosition').mockReturnValue(
    new Promise((resolve) => {
      giveFix = () => resolve(samplePoints.kadikoy);
    }),
  );
  const { result, unmount } = renderHook(
    () => ({ goToMyLocation: useMyLocation(), map: useMapContext(), ...useMapNavigation() }),
    { wrapper: searchProviders },
  );
  await act(async () => {});

  const moved: boolean[] = [];
  await act(async () => void result.current.goToMyLocation().then((hasMoved) => moved.push(hasMoved)));
  await act(() => result.current.moveForUser(() => result.current.goToPoint(samplePoints.cankaya)));
  await act(async () => giveFix());
  unmount();

  expect(moved).toEqual([false]);
  expect(result.current.map.point?.coordinate).toEqual(samplePoints.cankaya);
});
