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
  [101, [150, 133, 117, 100, 83, 67, 50, 33, 17, 0]],
  [3, [9, 8, 7, 6, 5, 4, 3, 2, 1, 0]],
])('the labels for %i are round, but never repeat', (largest, labels) => {
  expect(barScale([largest]).labels).toEqual(labels);
});
