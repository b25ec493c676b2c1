/*
 * Checks how `placeBlocks` shares the width among events, with each result written as
 * column/columnCount.
 */
import { placeBlocks } from './blockLayout';

// The minutes are a flat list of start and end pairs. In the last case 600 to 605 is drawn until
// 624 and so overlaps 610.
test.each([
  ['that only touch', [600, 660, 660, 720], ['0/1', '0/1']],
  ['given out of order', [630, 690, 600, 660], ['1/2', '0/2']],
  ['in a chain, which reuses a free column', [600, 660, 630, 720, 660, 700, 800, 860], ['0/2', '1/2', '0/2', '0/1']],
  ['too short to be drawn apart', [600, 605, 610, 615], ['0/2', '1/2']],
])('the columns of events %s', (_, minutes, expected) => {
  const spans = expected.map((_, i) => ({ start: minutes[2 * i] ?? 0, end: minutes[2 * i + 1] ?? 0 }));
  expect(placeBlocks(spans).map(({ column, columnCount }) => `${column}/${columnCount}`)).toEqual(expected);
});
