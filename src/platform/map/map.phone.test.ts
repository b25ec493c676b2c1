import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, createRef } from 'react';
import { Platform, Text } from 'react-native';
import { MapView, Marker, Polygon } from '.';
import type { MapViewHandle } from './interface';
import { NO_PADDING } from './squeezed';

jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle, useState }: typeof import('react') = require('react');
  const cameras = new Set<object>();
  const fitToCoordinates = jest.fn();
  function NativeMap({ ref, ...props }: { ref?: import('react').Ref<object>; initialCamera?: object }) {
    const [camera] = useState(() => props.initialCamera ?? { zoom: cameras.size });
    cameras.add(camera);
    useImperativeHandle(ref, () => ({ getCamera: async () => camera, fitToCoordinates }));
    return createElement('NativeMap', props);
  }
  return {
    __esModule: true,
    default: NativeMap,
    Callout: 'Callout',
    Marker: 'Marker',
    Polygon: 'Polygon',
    cameras,
    fitToCoordinates,
  };
});

test('a tap that a polygon or a marker has taken does not reach the map', () => {
  const [onMap, onRegion] = [jest.fn(), jest.fn()];
  const region = { label: 'Region', coordinates: [], strokeColor: 'white', strokeWidth: 1, onPress: onRegion };
  const map = { label: 'Map', mapType: 'standard', theme: 'light', gesturesEnabled: true, onPress: onMap } as const;
  render(createElement(MapView, map, createElement(Polygon, region)));

  const [inside, outside] = [41, 42].map((latitude) => ({ latitude, longitude: 29 }));
  const press = (label: string, nativeEvent: object) =>
    fireEvent(screen.getByLabelText(label), 'press', { nativeEvent, stopPropagation() {} });

  press('Region', { action: 'polygon-press', coordinate: inside });
  // Phones report the same tap to the map too: Android as a press on a polygon, and iOS as a press on the map.
  press('Map', { action: 'polygon-press', coordinate: inside });
  press('Map', { coordinate: { ...inside } });
  press('Map', { action: 'marker-press', coordinate: outside });
  expect(onRegion).toHaveBeenCalledTimes(1);
  expect(onMap).not.toHaveBeenCalled();

  press('Map', { coordinate: outside });
  expect(onMap).toHaveBeenCalledWith(outside);
});

test("a tap on one of the map's own names is a tap on the map", () => {
  const onMap = jest.fn();
  const map = { label: 'Map', mapType: 'standard', theme: 'light', gesturesEnabled: true, onPress: onMap } as const;
  render(createElement(MapView, map));

  // Unless Android is told not to, it reports such a tap as a click on a "point of interest", and as nothing else.
  const { poiClickEnabled = Platform.OS === 'android' } = screen.getByLabelText('Map').props;
  const coordinate = { latitude: 41, longitude: 29 };
  fireEvent(screen.getByLabelText('Map'), poiClickEnabled ? 'poiClick' : 'press', { nativeEvent: { coordinate } });
  expect(onMap).toHaveBeenCalledWith(coordinate);
});

test('an outline of any length can be shown', () => {
  const { fitToCoordinates } = jest.requireMock('react-native-maps');
  const map = { label: 'Map', mapType: 'standard', theme: 'light', gesturesEnabled: true } as const;
  const ref = createRef<MapViewHandle>();
  render(createElement(MapView, { ...map, ref }));

  const outline = Array.from({ length: 100_000 }, (_, i) => ({ latitude: (i % 300) / 10, longitude: (i % 700) / 10 }));
  ref.current?.fitToCoordinates(outline, { edgePadding: NO_PADDING, animated: false });
  // iOS copies what it gets onto its stack, which holds some 65,000.
  const box = [
    { latitude: 0, longitude: 0 },
    { latitude: 29.9, longitude: 69.9 },
  ];
  expect(fitToCoordinates.mock.lastCall[0]).toEqual(Platform.OS === 'ios' ? box : outline);
});

test('a finger that trembles on the map is not said to drag it', () => {
  const onTouchStart = jest.fn();
  const map = { label: 'Map', mapType: 'standard', theme: 'light', gesturesEnabled: true, onTouchStart } as const;
  render(createElement(MapView, map));
  const touch = (event: 'touchStart' | 'touchMove', pageX: number) =>
    fireEvent(screen.getByLabelText('Map'), event, { nativeEvent: { pageX, pageY: 0 } });

  touch('touchStart', 100);
  for (const x of [103, 98]) touch('touchMove', x);
  expect(onTouchStart).toHaveBeenCalledTimes(1);
  for (const x of [115, 130]) touch('touchMove', x);
  expect(onTouchStart).toHaveBeenCalledTimes(2);
});

test.each([
  ['map', false],
  ['still picture', true],
])('a new theme reaches a %s, and leaves the camera where it is', async (_, liteMode) => {
  const map = { label: 'Map', mapType: 'standard', gesturesEnabled: true, liteMode } as const;
  const { cameras } = jest.requireMock('react-native-maps');
  cameras.clear();
  render(createElement(MapView, { ...map, theme: 'light' }));
  const first = screen.getByLabelText('Map');

  screen.rerender(createElement(MapView, { ...map, theme: 'dark' }));
  await act(async () => {});
  expect(screen.getByLabelText('Map').props.userInterfaceStyle).toBe('dark');
  expect(cameras.size).toBe(1);
  // Android reads the theme only as it makes the map, and never for a still picture.
  expect(screen.getByLabelText('Map') === first).toBe(Platform.OS === 'ios' || liteMode);
});

test("only the pressed marker's callout is mounted", () => {
  const map = { label: 'Map', mapType: 'standard', theme: 'light', gesturesEnabled: true } as const;
  const marker = (label: string) =>
    createElement(Marker, {
      label,
      coordinate: { latitude: 41, longitude: 29 },
      callout: createElement(Text, null, `Card ${label}`),
    });
  const cards = () => screen.queryAllByText(/Card/).map(({ props }) => props.children);
  render(createElement(MapView, map, marker('A'), marker('B')));
  expect(cards()).toEqual([]);

  fireEvent(screen.getByLabelText('A'), 'press');
  expect(cards()).toEqual(['Card A']);
  fireEvent(screen.getByLabelText('B'), 'press');
  expect(cards()).toEqual(['Card B']);
});
