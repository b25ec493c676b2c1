import { samplePoints } from '@sandbox/index';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { useMainCamera } from './useMainCamera';

test('a point chosen again is centred again, although the user has moved the map since', async () => {
  jest.useFakeTimers();
  const subjects = {
    drawnPolygon: undefined,
    visibleMarkers: undefined,
    isRadius: true,
    isBreadcrumbs: true,
    cover: 0,
  };
  const { result } = renderHook(
    () => ({ map: useMapContext(), camera: useMainCamera({ ...subjects, mapSize: { width: 800, height: 600 } }) }),
    { wrapper: searchProviders },
  );
  const fitToCoordinates = jest.fn();
  result.current.camera.mapRef.current = { fitToCoordinates, animateToRegion: jest.fn(), getCenter: jest.fn() };
  act(() => result.current.camera.onMapReady());

  async function choosePoint() {
    const { setBreadcrumbs, setPolygonsLoaded } = result.current.map;
    act(() => setPolygonsLoaded(false));
    act(() => {
      setBreadcrumbs([{ id: 0, label: 'Moda', level: Levels.Point, coordinate: { ...samplePoints.kadikoy } }]);
      setPolygonsLoaded(true);
    });
    await act(() => jest.advanceTimersByTimeAsync(100));
  }

  await choosePoint();
  expect(fitToCoordinates).toHaveBeenCalled();
  fitToCoordinates.mockClear();
  result.current.camera.onTouchEnd();
  await choosePoint();
  expect(fitToCoordinates).toHaveBeenCalledTimes(1);
});
