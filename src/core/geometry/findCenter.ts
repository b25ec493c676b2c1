import { type Bounds, boundsOfPolygons } from './bounds';
import { getCenter, isValidCoordinate } from './geodesy';
import { distanceToOutline, isInside, type Outline, outlineOf } from './outline';
import type { Coordinate } from './types';

const CELLS_ACROSS = 50;
/**
 * The most grid cells along the longer side. In a long and narrow polygon the cells are stretched to keep to this, or a
 * strip of land would need millions.
 */
const MOST_CELLS_ALONG = 500;
const REFINED_CELLS = 10;
/** A promising cell is measured again at points this far from its centre, as fractions of the cell's size. */
const PROBE_OFFSETS = [-1 / 4, -1 / 8, 0, 1 / 8, 1 / 4];

interface Candidate {
  point: Coordinate;
  /** The distance to the outline, in metres. */
  distance: number;
}

/**
 * Searches a coarse grid for the inner point that is farthest from the outline. Returns `undefined` when no cell's
 * centre lies inside.
 */
function getPoleOfInaccessibility(outline: Outline, { north, south, east, west }: Bounds): Coordinate | undefined {
  const [width, height] = [east - west, north - south];
  const size = Math.min(width, height) / CELLS_ACROSS;
  if (size === 0) return undefined;

  const cellWidth = Math.max(size, width / MOST_CELLS_ALONG);
  const cellHeight = Math.max(size, height / MOST_CELLS_ALONG);
  let best: Candidate | undefined;

  function measure(point: Coordinate): number {
    const distance = isInside(outline, point) ? distanceToOutline(outline, point) : -1;
    if (distance > (best?.distance ?? 0)) best = { point, distance };
    return distance;
  }

  const cells: { point: Coordinate; potential: number }[] = [];
  for (let row = 0; row * cellHeight < height; row++) {
    const y = south + row * cellHeight;
    for (let column = 0; column * cellWidth < width; column++) {
      const x = west + column * cellWidth;
      const point = { latitude: y + cellHeight / 2, longitude: x + cellWidth / 2 };
      const distance = measure(point);
      if (distance <= 0) continue;
      cells.push({ point, potential: distance + Math.min(size, east - x, north - y, x - west, y - south) });
    }
  }

  cells.sort((a, b) => b.potential - a.potential);
  for (const { point, potential } of cells.slice(0, REFINED_CELLS)) {
    if (potential <= (best?.distance ?? 0)) break;
    for (const up of PROBE_OFFSETS) {
      for (const right of PROBE_OFFSETS) {
        measure({ latitude: point.latitude + up * cellHeight, longitude: point.longitude + right * cellWidth });
      }
    }
  }
  return best?.point;
}

/** The centre of the bounding box, or the polygon's nearest corner if that centre lies outside the polygon. */
function pointOnSurface(outline: Outline, { north, south, east, west }: Bounds): Coordinate {
  const center = { latitude: (north + south) / 2, longitude: (east + west) / 2 };
  if (isInside(outline, center)) return center;

  const origin = outlineOf([center]);
  return outline
    .map(({ from }): Candidate => ({ point: from, distance: distanceToOutline(origin, from) }))
    .reduce((nearest, corner) => (corner.distance < nearest.distance ? corner : nearest)).point;
}

/** A point well inside a polygon. In an L or a crescent, the average of the corners could lie outside the polygon. */
export function findCenter(points: readonly Coordinate[] | null | undefined): Coordinate | undefined {
  const coordinates = points?.filter(isValidCoordinate) ?? [];
  const bounds = boundsOfPolygons([{ coordinates }]);
  const [first, last] = [coordinates[0], coordinates.at(-1)];
  if (!bounds || !first || !last) return undefined;

  const isClosed = first.latitude === last.latitude && first.longitude === last.longitude;
  const ring = isClosed ? coordinates : [...coordinates, first];
  if (ring.length < 4) return getCenter(coordinates);

  const outline = outlineOf(ring);
  return getPoleOfInaccessibility(outline, bounds) ?? pointOnSurface(outline, bounds);
}
