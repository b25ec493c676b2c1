import { convertMapType, satelliteTypeFor, zoomBandOf } from './mapTypes';

test('a view is close up to a span of 0.2 degrees, and far before the first move', () => {
  expect([undefined, 0, 0.2, 0.21].map(zoomBandOf)).toEqual(['far', 'far', 'close', 'far']);
});

test.each([
  [null, 'close', true, [1, undefined], 'terrain'],
  [null, 'far', true, [1, 1], 'standard'],
  ['hybrid', 'far', true, [null, 1], 'terrain'],
  ['terrain', 'close', true, [1, 2], 'hybrid'],
  ['terrain', 'close', false, [1, 1], 'hybrid'],
  ['standard', 'close', true, [1, 1], 'standard'],
] as const)(
  'stored %s for %s views (tiles: %s, countries %j) shows as %s',
  (stored, band, hasTiles, countries, shown) => {
    expect(convertMapType(stored, band, satelliteTypeFor(hasTiles, [...countries]))).toBe(shown);
  },
);
