import { bridgedValues, cleanValues, indexAt, plotOf } from './lineGeometry';

test('past and forecast meet at today, on one scale and at their real values', () => {
  const series = [50, 100, 75, 0];
  const plot = plotOf([series], 320);
  expect(plot.path(series, 0, 2)).toBe('M10,100L110,10L210,55');
  expect(plot.path(series, 2)).toBe('M210,55L310,190');
});

test('a single line breaks where a value is missing; one of several takes a neighbour', () => {
  const series = cleanValues([0, 1, Number.NaN, 1, 0]);
  expect(plotOf([series], 420).path(series)).toBe('M10,190L110,10M310,10L410,190');
  expect(bridgedValues([5, null, undefined, 7])).toEqual([5, 5, 7, 7]);
  expect(bridgedValues([null, null, 5, null, null, null, 7])).toEqual([5, 5, 5, 5, 5, 7, 7]);
  expect(bridgedValues([null, null])).toEqual([0, 0]);
});

test('a flat line stands in the middle', () => {
  expect(plotOf([[3, 3]], 120).path([3, 3])).toBe('M10,100L110,100');
});

test.each([
  [-30, 11, 0],
  [44, 11, 1],
  [45, 11, 2],
  [300, 11, 10],
  [900, 11, 10],
  [150, 0, 0],
])('a touch at %d of 320 among %d points chooses %d', (offset, count, index) => {
  expect(indexAt(offset, 320, count)).toBe(index);
});
