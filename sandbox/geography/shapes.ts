import type { MultiPolygon as GeoMultiPolygon, Polygon as GeoPolygon } from 'geojson';
import type { MultiPolygon, Pair, Polygon, Ring } from 'polygon-clipping';
import type { Random } from '../data/random';

export interface Point {
  latitude: number;
  longitude: number;
}

/** Polygons of closed rings of [longitude, latitude], as in GeoJSON. */
export type Outline = MultiPolygon;

export interface Bounds {
  west: number;
  south: number;
  east: number;
  north: number;
}

// Distances are flat-earth ones: exact enough within a province.
export const METRES_PER_DEGREE = 111_320;

/** How much shorter a degree of longitude is than one of latitude. */
export const narrowingAt = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

/** To about a centimetre. */
export const roundDegrees = (degrees: number) => Math.round(degrees * 1e7) / 1e7;

export function distance(a: Point, b: Point): number {
  const east = (a.longitude - b.longitude) * narrowingAt(a.latitude);
  return Math.hypot(east, a.latitude - b.latitude) * METRES_PER_DEGREE;
}

export function moved({ latitude, longitude }: Point, metresEast: number, metresNorth: number): Point {
  return {
    latitude: roundDegrees(latitude + metresNorth / METRES_PER_DEGREE),
    longitude: roundDegrees(longitude + metresEast / METRES_PER_DEGREE / narrowingAt(latitude)),
  };
}

/** The item with the least measure. */
export function least<Item>(items: readonly Item[], measure: (item: Item) => number): Item | undefined {
  let best: { item: Item; value: number } | undefined;
  for (const item of items) {
    const value = measure(item);
    if (!best || value < best.value) best = { item, value };
  }
  return best?.item;
}

function forEachEdge(ring: Ring, visit: (from: Pair, to: Pair) => void): void {
  ring.reduce((from, to) => {
    visit(from, to);
    return to;
  });
}

export function boundsOf(outline: Outline): Bounds {
  const bounds = { west: 180, south: 90, east: -180, north: -90 };
  for (const [x, y] of outline.flat(2)) {
    if (x < bounds.west) bounds.west = x;
    if (x > bounds.east) bounds.east = x;
    if (y < bounds.south) bounds.south = y;
    if (y > bounds.north) bounds.north = y;
  }
  return bounds;
}

function ringArea(ring: Ring): number {
  const [x0, y0] = ring[0] ?? [0, 0];
  let twice = 0;
  forEachEdge(ring, ([x1, y1], [x2, y2]) => {
    twice += (x1 - x0) * (y2 - y0) - (x2 - x0) * (y1 - y0);
  });
  return Math.abs(twice / 2) * narrowingAt(y0) * METRES_PER_DEGREE ** 2;
}

export function areaOf(outline: Outline): number {
  return outline
    .flatMap((polygon) => polygon.map((ring, index) => (index === 0 ? 1 : -1) * ringArea(ring)))
    .reduce((sum, area) => sum + area, 0);
}

/** The longitudes at which a parallel enters and leaves the polygon. */
function crossings(polygon: Polygon, latitude: number): number[] {
  const longitudes: number[] = [];
  for (const ring of polygon) {
    forEachEdge(ring, (from, to) => {
      if (from[1] > latitude === to[1] > latitude) return;
      longitudes.push(from[0] + ((latitude - from[1]) / (to[1] - from[1])) * (to[0] - from[0]));
    });
  }
  return longitudes.sort((a, b) => a - b);
}

export function contains(outline: Outline, { latitude, longitude }: Point): boolean {
  return outline.some((polygon) => crossings(polygon, latitude).filter((x) => x > longitude).length % 2 === 1);
}

/** In metres; 0 inside. */
export function distanceTo(outline: Outline, point: Point): number {
  if (contains(outline, point)) return 0;
  const narrowing = narrowingAt(point.latitude);
  let nearest = Number.POSITIVE_INFINITY;
  for (const ring of outline.flat()) {
    forEachEdge(ring, ([x1, y1], [x2, y2]) => {
      const [x, y] = [(point.longitude - x1) * narrowing, point.latitude - y1];
      const [dx, dy] = [(x2 - x1) * narrowing, y2 - y1];
      const along = Math.min(1, Math.max(0, (x * dx + y * dy) / (dx * dx + dy * dy || 1)));
      nearest = Math.min(nearest, Math.hypot(x - along * dx, y - along * dy));
    });
  }
  return nearest * METRES_PER_DEGREE;
}

const mainPolygon = (outline: Outline): Polygon => least(outline, (polygon) => -areaOf([polygon])) ?? [];

/** The middle of the widest stretch halfway up the largest polygon. A centroid could lie outside a bent shape. */
export function interiorPoint(outline: Outline): Point {
  const polygon = mainPolygon(outline);
  const { south, north } = boundsOf([polygon]);
  const latitude = roundDegrees((south + north) / 2);
  const stretches = crossings(polygon, latitude).flatMap((west, i, all) =>
    i % 2 ? [] : [{ west, east: all[i + 1] ?? west }],
  );
  const { west, east } = least(stretches, (stretch) => stretch.west - stretch.east) ?? { west: 0, east: 0 };
  return { latitude, longitude: roundDegrees((west + east) / 2) };
}

/** Draws points evenly from the largest polygon. */
export function pointSampler(outline: Outline, random: Random): () => Point {
  const land = [mainPolygon(outline)];
  const { west, south, east, north } = boundsOf(land);
  return () => {
    for (let attempt = 0; attempt < 200; attempt++) {
      const point = {
        latitude: roundDegrees(random.between(south, north)),
        longitude: roundDegrees(random.between(west, east)),
      };
      if (contains(land, point)) return point;
    }
    return interiorPoint(land);
  };
}

export function geometryOf(outline: Outline): GeoPolygon | GeoMultiPolygon {
  const [first, ...others] = outline;
  return first && others.length === 0
    ? { type: 'Polygon', coordinates: first }
    : { type: 'MultiPolygon', coordinates: outline };
}
