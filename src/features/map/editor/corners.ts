import type { Coordinate } from '@/core/geometry';
import { FEWEST_CORNERS } from './wkt';

export interface EditorPoint extends Coordinate {
  id: string;
}

/** A tap within this distance of an edge, in degrees, splits the edge. */
const EDGE_REACH = 0.015;

let lastId = 0;

export function editorPoint({ latitude, longitude }: Coordinate): EditorPoint {
  lastId += 1;
  return { id: `point_${lastId}`, latitude, longitude };
}

/** The distance in degrees, calculated as if the earth were flat. */
function distanceToSegment(point: Coordinate, from: Coordinate, to: Coordinate): number {
  const [edgeX, edgeY] = [to.longitude - from.longitude, to.latitude - from.latitude];
  const [x, y] = [point.longitude - from.longitude, point.latitude - from.latitude];
  const squaredLength = edgeX ** 2 + edgeY ** 2;
  const along = squaredLength === 0 ? 0 : Math.min(Math.max((x * edgeX + y * edgeY) / squaredLength, 0), 1);
  return Math.hypot(x - along * edgeX, y - along * edgeY);
}

/**
 * Adds a corner to a polygon. A new corner near an edge splits that edge. Any other is appended to the list. The first
 * three corners are always appended.
 */
export function withCorner<Corner extends Coordinate>(corners: readonly Corner[], added: Corner): Corner[] {
  if (corners.length < FEWEST_CORNERS) return [...corners, added];

  const distances = corners.map((from, at) =>
    distanceToSegment(added, from, corners[(at + 1) % corners.length] ?? from),
  );
  const nearest = Math.min(...distances);
  const position = nearest < EDGE_REACH ? distances.indexOf(nearest) + 1 : corners.length;
  return [...corners.slice(0, position), added, ...corners.slice(position)];
}

/** Two taps within 50 ms are a single one that the map has reported twice. */
export const isDoubleTap = (millisecondsApart: number) => millisecondsApart > 50 && millisecondsApart < 500;
