import { barScale } from './barScale';

test.each([
  [[], 0],
  [[0, 0], 0],
  [[3, 45.6], 50],
  [[10_000], 10_000],
  [[10_001], 11_000],
])('%j reaches up to %i', (values, top) => {
  expect(barScale(values).top).toBe(top);
});

test.each([
  [95, [100, 90, 80, 70, 60, 40, 30, 20, 10, 0]],
  [101, [150, 150, 100, 100, 100, 50, 50, 50, 0, 0]],
])('the labels for %i are rounded to its step', (largest, labels) => {
  expect(barScale([largest]).labels).toEqual(labels);
});
