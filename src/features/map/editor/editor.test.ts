import { textMadeOf } from '@testing/generatedText';
import { act, renderHook } from '@testing-library/react-native';
import fc from 'fast-check';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, MapProvider, UserProvider, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { isDoubleTap, withCorner } from './corners';
import { usePolygonDrawing } from './usePolygonDrawing';
import { parseWKT } from './wkt';

const at = (longitude: number, latitude: number) => ({ latitude, longitude });
const TRIANGLE = 'POLYGON((29 41, 30 41, 30 42, 29 41))';

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, null, createElement(UserProvider, null, createElement(MapProvider, null, children)));

async function renderEditor(savedWKT?: string) {
  const { result, rerender } = renderHook(
    (isOffered: boolean) => ({ drawing: usePolygonDrawing(isOffered, savedWKT), map: useMapContext() }),
    { wrapper, initialProps: true },
  );
  await act(async () => {});
  const change = (step: (editor: typeof result.current) => void) => act(() => step(result.current));
  return { result, rerender, change };
}

test('corners are added, dragged, inserted and deleted, and the confirmed ring is closed and frozen', async () => {
  const { result, change } = await renderEditor();
  const idOf = (position: number) => result.current.drawing.points[position]?.id ?? '';

  change(({ drawing }) => drawing.togglePolygonDrawing());
  for (const corner of [at(29, 41), at(30, 41), at(30, 42)]) change(({ drawing }) => drawing.addPoint(corner));
  change(({ drawing }) => drawing.deletePoint(idOf(0)));
  expect(result.current.drawing.points).toHaveLength(3);

  change(({ drawing }) => drawing.movePoint(idOf(2), at(30.5, 42)));
  change(({ drawing }) => drawing.addPoint(at(29.5, 40.99)));
  change(({ drawing }) => drawing.deletePoint(idOf(0)));
  change(({ drawing }) => drawing.confirmDrawnPolygon());
  expect(result.current.map.polygonWKT).toBe('POLYGON((29.5 40.99, 30 41, 30.5 42, 29.5 40.99))');

  change(({ drawing }) => drawing.addPoint(at(0, 0)));
  expect(result.current.drawing).toMatchObject({ isFrozen: true, points: { length: 3 } });
});

test("a saved polygon opens the editor without counting as confirmed, and goes with the editor's offer", async () => {
  const { result, rerender, change } = await renderEditor(TRIANGLE);
  expect(result.current.drawing).toMatchObject({ isDrawing: true, points: [at(29, 41), at(30, 41), at(30, 42)] });
  expect(result.current.map.polygonWKT).toBeUndefined();

  change(({ drawing }) => drawing.confirmDrawnPolygon());
  rerender(false);
  const { polygonWKT, isPolygonDrawingMode, isPolygonQueryInProgress } = result.current.map;
  expect([polygonWKT, isPolygonDrawingMode, isPolygonQueryInProgress]).toEqual([undefined, false, false]);
  expect(result.current.drawing.points).toEqual([]);
});

test("the context's polygon comes back and ends radius editing; leaving the mode from outside drops it", async () => {
  const { result, change } = await renderEditor();
  change(({ map }) => map.setEnableRadiusEditing(true));
  change(({ map }) => map.setPolygonWKT(TRIANGLE));
  expect([result.current.drawing.hasPolygon, result.current.map.enableRadiusEditing]).toEqual([true, false]);

  change(({ map }) => map.setIsPolygonDrawingMode(false));
  expect(result.current.drawing.points).toEqual([]);
});

test("an alert's confirmed area is frozen where it was drawn, and not where the map goes next", async () => {
  const area = { wkt: TRIANGLE, onChange: jest.fn() };
  const { result } = renderHook(() => ({ drawing: usePolygonDrawing(true, undefined, area), map: useMapContext() }), {
    wrapper,
  });
  await act(async () => {});
  expect(result.current.drawing.isFrozen).toBe(true);
  act(() => result.current.map.setBreadcrumbs([{ id: 6, label: 'Ankara', level: Levels.City }]));
  expect(result.current.drawing.isFrozen).toBe(false);
});

test.each([
  ['near the second edge', at(1.014, 0.5), 2],
  ['near the closing edge', at(0.01, 0.5), 4],
  ['just too far from the first edge', at(0.5, -0.016), 4],
  ["on the first edge's line, but far past its end", at(3, 0), 4],
])('a corner %s', (_, corner, position) => {
  expect(withCorner([at(0, 0), at(1, 0), at(1, 1), at(0, 1)], corner).indexOf(corner)).toBe(position);
});

test('a double tap is neither an echo nor two slow taps', () => {
  expect([40, 200, 600].map(isDoubleTap)).toEqual([false, true, false]);
});

test('reading forgives case, blanks and a ring that is not closed', () => {
  expect(parseWKT(' polygon ((29 41,30  41,\n30 42, 1 1)) ')).toEqual(parseWKT(TRIANGLE));
});

test.each([
  ['POINT(29 41)', 'Invalid WKT format'],
  ['POLYGON((29 41, 30 41, 29 41))', 'at least 3 unique points'],
  ['POLYGON((29 41 5, 30 41, 30 42, 29 41))', 'coordinate pair at index 0'],
  ['POLYGON((29 41, 30 91, 30 42, 29 41))', 'latitude at index 1'],
  ['POLYGON((29 41, 30 41, 181 42, 29 41))', 'longitude at index 2'],
  ['POLYGON((0 0, 9 0, 9 9, 0 0), (1 1, 2 1, 2 2, 1 1))', 'numeric values at index 4'],
])('%s is refused', (text, complaint) => {
  expect(() => parseWKT(text)).toThrow(complaint);
});

test('any text is read as corners on the globe, or refused with a reason', () => {
  const rings = textMadeOf('29 41,', '-30.5 42,', ',', ' ', '200', '1e999', 'NaN', '(', ')');
  const read = (text: string) => {
    try {
      return parseWKT(text).every(({ latitude, longitude }) => Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180);
    } catch (error) {
      return String(error).startsWith('Error: Invalid');
    }
  };
  fc.assert(
    fc.property(rings, (ring) => read(ring) && read(`POLYGON((${ring}))`)),
    { numRuns: 1000 },
  );
});
