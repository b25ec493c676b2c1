import type { Coordinate } from './types';

const EARTH_RADIUS = 6_371_008.8;
const RADIANS = Math.PI / 180;

interface Vector {
  x: number;
  y: number;
  z: number;
}

function unitVectorOf({ latitude, longitude }: Coordinate): Vector {
  const parallel = Math.cos(latitude * RADIANS);
  return {
    x: parallel * Math.cos(longitude * RADIANS),
    y: parallel * Math.sin(longitude * RADIANS),
    z: Math.sin(latitude * RADIANS),
  };
}

interface Edge {
  from: Coordinate;
  to: Coordinate;
  start: Vector;
  /** From `start` to the other end. */
  along: Vector;
  squaredLength: number;
}

/** A closed ring, prepared for thousands of measurements. */
export type Outline = readonly Edge[];

export function outlineOf(ring: readonly Coordinate[]): Outline {
  return ring.map((from, index) => {
    const to = ring[index + 1] ?? from;
    const [start, end] = [unitVectorOf(from), unitVectorOf(to)];
    const along = { x: end.x - start.x, y: end.y - start.y, z: end.z - start.z };
    return { from, to, start, along, squaredLength: along.x ** 2 + along.y ** 2 + along.z ** 2 };
  });
}

/** A point on the outline counts as inside. */
export function isInside(outline: Outline, { latitude, longitude }: Coordinate): boolean {
  let inside = false;
  for (const { from, to } of outline) {
    const fromY = from.latitude - latitude;
    const toY = to.latitude - latitude;
    if (fromY * toY > 0) continue;

    const fromX = from.longitude - longitude;
    const toX = to.longitude - longitude;
    const turn = fromX * toY - toX * fromY;
    if (turn === 0 && fromX * toX <= 0) return true;
    // A ray to the east passes from inside to outside, or back, at each edge that it crosses.
    if (fromY > 0 !== toY > 0 && turn > 0 === toY > 0) inside = !inside;
  }
  return inside;
}

/**
 * The distance from a point to the outline, in metres. Edges are measured as straight lines, which is exact enough for
 * a plot.
 */
export function distanceToOutline(outline: Outline, point: Coordinate): number {
  const { x, y, z } = unitVectorOf(point);
  let least = Number.POSITIVE_INFINITY;
  for (const { start, along, squaredLength } of outline) {
    const dx = x - start.x;
    const dy = y - start.y;
    const dz = z - start.z;
    // Plain arithmetic: `findCenter` measures many points against every edge, and a phone's engine inlines no calls.
    const reach = dx * along.x + dy * along.y + dz * along.z;
    let share = 0;
    if (reach > 0) share = reach < squaredLength ? reach / squaredLength : 1;
    const offX = dx - share * along.x;
    const offY = dy - share * along.y;
    const offZ = dz - share * along.z;
    const squared = offX * offX + offY * offY + offZ * offZ;
    if (squared < least) least = squared;
  }
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(least) / 2);
}
