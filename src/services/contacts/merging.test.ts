import { mergeTypes } from './merging';

test.each([
  [[10], [10], [20], [20]],
  [[10, 40], [10], [10, 20], [10, 20, 40]],
  [[10, 40], [10], [], [40]],
  [[], [10], [10, 20], [20]],
])('on the types %j, a choice that made %j into %j leaves %j', (latest, opened, chosen, result) => {
  expect(mergeTypes(latest, opened, chosen)).toEqual(result);
});
