import { samplePoints } from '@sandbox/index';
import { searchProviders } from '@testing/searchProviders';
import { act, renderHook } from '@testing-library/react-native';
import { type MarkerGroup, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { useMainCamera } from './useMainCamera';

async function renderAtPoint(markers?: MarkerGroup) {
  jest.useFakeTimers();
  const subjects = {
    drawnPolygon: undefined,
    markers,
    isRadius: true,
    isBreadcrumbs: true,
    cover: 0,
    closedCover: 0,
    topCover: 0,
  };
  const { result, rerender } = renderHook(
    (changes: { markers?: MarkerGroup; cover?: number }) => ({
      map: useMapContext(),
      camera: useMainCamera({ ...subjects, ...changes, mapSize: { width: 800, height: 600 } }),
    }),
    { wrapper: searchProviders, initialProps: {} },
  );
  const view = { fitToCoordinates: jest.fn(), animateToRegion: jest.fn(), getCenter: jest.fn() };
  result.current.camera.mapRef.current = view;
  act(() => {
    result.current.map.setRadius(150);
    result.current.camera.onMapReady();
  });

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
  return { ...view, camera: () => result.current.camera, map: () => result.current.map, choosePoint, rerender };
}

test('comparables are shown with the point that they were found around, and not with the next', async () => {
  const { latitude, longitude } = samplePoints.kadikoy;
  const near = { latitude: latitude + 0.0013, longitude };
  const markers = [near, samplePoints.cankaya].map((coordinate) => ({ coordinate, item: { TavorinId: 1 } }));
  const { fitToCoordinates } = await renderAtPoint({ group: 'comparable', markers });

  const [shown] = fitToCoordinates.mock.lastCall ?? [];
  expect(shown).toContainEqual(near);
  expect(shown).not.toContainEqual(samplePoints.cankaya);
});

test("a point chosen on the open map is shown without the tab's pins, until the user asks for them", async () => {
  const { besiktas, cankaya } = samplePoints;
  const pins = (): MarkerGroup => ({
    group: 'investment',
    markers: [besiktas, cankaya].map((coordinate) => ({ coordinate, item: { TavorinId: 1 } })),
  });
  const { fitToCoordinates, camera, rerender } = await renderAtPoint(pins());
  expect(fitToCoordinates.mock.lastCall?.[0]).not.toContainEqual(besiktas);
  fitToCoordinates.mockClear();

  rerender({ markers: pins() });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(fitToCoordinates).not.toHaveBeenCalled();

  camera().fitWithPins();
  expect(fitToCoordinates.mock.lastCall?.[0]).toContainEqual(besiktas);
  expect(fitToCoordinates.mock.lastCall?.[0]).not.toContainEqual(cankaya);
});

test("the camera makes room for the point's sheet, at the user's own zoom if its facts arrive after that", async () => {
  const { fitToCoordinates, animateToRegion, camera, rerender } = await renderAtPoint();
  const showSheet = async (cover: number) => {
    fitToCoordinates.mockClear();
    rerender({ cover });
    await act(() => jest.advanceTimersByTimeAsync(100));
  };
  await showSheet(300);
  expect(fitToCoordinates).toHaveBeenCalledTimes(1);

  await showSheet(0);
  const zoomed = { ...samplePoints.kadikoy, latitudeDelta: 0.004, longitudeDelta: 0.003 };
  camera().onTouchEnd();
  act(() => camera().onRegionChangeComplete(zoomed));
  await showSheet(200);
  expect(animateToRegion).not.toHaveBeenCalled();

  // The map is as close as it gets, so this tap changes nothing.
  camera().zoom(0.5);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  animateToRegion.mockClear();
  await showSheet(450);
  // The point now stands 200 above the middle of the map, which is 600 high.
  const inView = { ...zoomed, latitude: expect.closeTo(zoomed.latitude - 0.004 / 3) };
  expect(animateToRegion.mock.calls).toEqual([[inView, 300]]);
  expect(fitToCoordinates).not.toHaveBeenCalled();

  act(() => camera().onRegionChangeComplete(animateToRegion.mock.lastCall?.[0]));
  camera().zoom(0.5);
  expect(animateToRegion.mock.lastCall?.[0].latitude).toBeCloseTo(zoomed.latitude - 0.002 / 3, 5);
});

test('comparables that arrive while an area is drawn leave the map where it is until the area is confirmed', async () => {
  const { fitToCoordinates, map, rerender } = await renderAtPoint();
  const comparablesArrive = async () => {
    const markers = [{ coordinate: samplePoints.kadikoy, item: { TavorinId: 1 } }];
    rerender({ markers: { group: 'comparable', markers } });
    await act(() => jest.advanceTimersByTimeAsync(100));
  };
  fitToCoordinates.mockClear();

  act(() => map().setIsPolygonDrawingMode(true));
  await comparablesArrive();
  expect(fitToCoordinates).not.toHaveBeenCalled();

  act(() => map().setPolygonWKT('POLYGON((29 41, 30 41, 30 42, 29 41))'));
  await comparablesArrive();
  expect(fitToCoordinates).toHaveBeenCalledTimes(1);
});

test('a point chosen again is centred again, although the user has moved the map since', async () => {
  const { fitToCoordinates, camera, choosePoint } = await renderAtPoint();
  expect(fitToCoordinates).toHaveBeenCalled();
  fitToCoordinates.mockClear();
  camera().onTouchEnd();
  await choosePoint();
  expect(fitToCoordinates).toHaveBeenCalledTimes(1);
});

test.each([
  ['lifting the finger that chose a point leaves the camera fitted to it', 1, samplePoints.kadikoy.latitude],
  ['a point that shows under a dragging finger does not hold the camera', 2, 41],
])('%s', async (_, touches, zoomedAbout) => {
  const { animateToRegion, camera, choosePoint } = await renderAtPoint();
  // A second call means that the finger has begun to drag.
  for (let touch = 0; touch < touches; touch++) camera().onTouchStart();
  await choosePoint();
  camera().onTouchEnd();

  act(() =>
    camera().onRegionChangeComplete({ latitude: 41, longitude: 29, latitudeDelta: 0.005, longitudeDelta: 0.003 }),
  );
  camera().zoom(0.001);
  expect(animateToRegion.mock.lastCall?.[0].latitude).toBeCloseTo(zoomedAbout, 4);
});

test('zooming out from a point above its sheet, however often, leads past no pole', async () => {
  const { animateToRegion, camera } = await renderAtPoint();
  const { latitude, longitude } = samplePoints.kadikoy;
  act(() =>
    camera().onRegionChangeComplete({
      latitude: latitude - 0.001,
      longitude,
      latitudeDelta: 0.005,
      longitudeDelta: 0.003,
    }),
  );
  for (let tap = 0; tap < 20; tap++) camera().zoom(2);

  const [region] = animateToRegion.mock.lastCall ?? [];
  expect(region.latitudeDelta).toBeCloseTo(170);
  expect(Math.abs(region.latitude)).toBeLessThan(85);
});
