import fc from 'fast-check';
import { findCenter } from './findCenter';

/** About a metre. */
const UNIT = 1e-5;

/** Returns the centre of a shape. The corners and the centre are given in `UNIT`s from a point in İstanbul. */
function centerOf(...corners: [x: number, y: number][]) {
  const center = findCenter(corners.map(([x, y]) => ({ longitude: 29 + x * UNIT, latitude: 41 + y * UNIT })));
  return { x: ((center?.longitude ?? Number.NaN) - 29) / UNIT, y: ((center?.latitude ?? Number.NaN) - 41) / UNIT };
}

const near = (x: number, y: number, digits = 3) => ({ x: expect.closeTo(x, digits), y: expect.closeTo(y, digits) });

test('what is no polygon gives the middle of its points, or nothing', () => {
  expect([findCenter(undefined), findCenter([])]).toEqual([undefined, undefined]);
  expect(centerOf([3, 4])).toEqual(near(3, 4));
  expect(centerOf([0, 0], [10, 0])).toEqual(near(5, 0));
});

test('an open triangle gives the centre of its incircle, measured on the ground', () => {
  // A degree of longitude is shorter here: on the ground this is the triangle 30, 40, 50, whose incircle has radius 10.
  const stretch = 1 / Math.cos((41 * Math.PI) / 180);
  expect(centerOf([0, 0], [30 * stretch, 0], [0, 40])).toEqual(near(10 * stretch, 10, 0));
});

test('an L gives a point in one of its arms, whatever their size', () => {
  const side = fc.integer({ min: 40, max: 200 });
  const arm = fc.integer({ min: 5, max: 15 });
  fc.assert(
    fc.property(side, side, arm, (width, height, thick) => {
      const { x, y } = centerOf([0, 0], [width, 0], [width, thick], [thick, thick], [thick, height], [0, height]);
      return x > 0 && y > 0 && x < width && y < height && Math.min(x, y) < thick;
    }),
    { numRuns: 25 },
  );
});

test('a strip a million times as long as it is wide gives a point inside it', () => {
  const { x, y } = centerOf([0, 0], [10_000, 0], [10_000, 0.01], [0, 0.01]);
  expect([x > 0 && x < 10_000, y > 0 && y < 0.01]).toEqual([true, true]);
});

test('a shape that the grid misses gives the middle of its box, or else the nearest corner', () => {
  expect(centerOf([0, 0], [4, 0], [10, 0])).toEqual(near(5, 0));
  expect(centerOf([0, 0], [100, 0], [100, 0.2], [40, 0.2], [0.2, 0.2], [0.2, 100], [0, 100])).toEqual(near(40, 0.2));
});
