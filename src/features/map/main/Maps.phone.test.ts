import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, type ReactNode, useEffect } from 'react';
import { DataProvider, LanguageProvider, MapProvider, ThemeProvider, UserProvider, useMapContext } from '@/contexts';
import { VisualMaps } from '../embedded/VisualMaps';
import { Maps } from './Maps';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle }: typeof import('react') = require('react');
  const getCamera = async () => ({ center: { latitude: 41, longitude: 29 } });
  const camera = { fitToCoordinates: jest.fn(), animateToRegion: jest.fn(), getCamera };
  function NativeMap({ ref, ...props }: { ref: import('react').Ref<object> }) {
    useImperativeHandle(ref, () => camera);
    return createElement('NativeMap', { ...props, testID: 'native-map' });
  }
  return { __esModule: true, default: NativeMap, Marker: 'NativeMarker', Polygon: 'NativePolygon', camera };
});

function AlertArea() {
  const { setPolygonsLoaded } = useMapContext();
  useEffect(() => setPolygonsLoaded(true), [setPolygonsLoaded]);
  return createElement(Maps, { enablePolygonEditor: true, wkt: 'POLYGON((29 41, 30 41, 30 42, 29 41))' });
}

function renderMap(map: ReactNode) {
  jest.useFakeTimers();
  const providers = [ThemeProvider, LanguageProvider, DataProvider, UserProvider, MapProvider];
  const app = providers.reduceRight<ReactNode>((inner, Provider) => createElement(Provider, null, inner), map);
  render(createElement('View', null, app));
}

test('a map that becomes ready late, or again, moves to the saved polygon, until the user moves it', async () => {
  renderMap(createElement(AlertArea));
  const { fitToCoordinates, animateToRegion } = jest.requireMock('react-native-maps').camera;

  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(fitToCoordinates).not.toHaveBeenCalled();

  fireEvent(screen.getByTestId('native-map'), 'mapReady');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(fitToCoordinates.mock.lastCall[0]).toContainEqual(expect.objectContaining({ latitude: 42, longitude: 30 }));
  expect(screen.getByTestId('native-map').props.scrollEnabled).toBe(true);

  const fits = fitToCoordinates.mock.calls.length;
  fireEvent(screen.getByTestId('native-map'), 'mapReady');
  expect(fitToCoordinates).toHaveBeenCalledTimes(fits + 1);
  fireEvent(screen.getByTestId('native-map'), 'touchEndCapture');
  fireEvent(screen.getByTestId('native-map'), 'mapReady');
  expect(fitToCoordinates).toHaveBeenCalledTimes(fits + 1);

  const region = { latitude: 41, longitude: 29, latitudeDelta: 8, longitudeDelta: 8 };
  fireEvent(screen.getByTestId('native-map'), 'regionChangeComplete', region);
  for (const _tap of [1, 2]) fireEvent.press(screen.getByLabelText('Zoom in'));
  const spans = animateToRegion.mock.calls.map(([{ longitudeDelta }]: [typeof region]) => longitudeDelta);
  expect(spans).toEqual([4, 2]);
});

test("an embedded map's zoom button never asks for a region that no map can show", async () => {
  renderMap(createElement(VisualMaps, { marker: { coordinate: { latitude: 41, longitude: 29 } } }));
  const region = { latitude: 41, longitude: 29, latitudeDelta: 90, longitudeDelta: 140 };
  fireEvent(screen.getByTestId('native-map'), 'regionChangeComplete', region);
  await act(async () => fireEvent.press(screen.getByLabelText('Zoom out')));
  const [asked] = jest.requireMock('react-native-maps').camera.animateToRegion.mock.lastCall;
  expect(asked.latitudeDelta).toBeLessThan(180);
});
