import type { Coordinate, PolygonRecord } from './types';

export interface Bounds {
  north: number;
  south: number;
  east: number;
  west: number;
}

/** The box around every point of the polygons; none without a point. */
export function boundsOfPolygons(polygons: readonly Pick<PolygonRecord, 'coordinates'>[]): Bounds | undefined {
  const bounds = { north: -Infinity, south: Infinity, east: -Infinity, west: Infinity };
  // A loop, because a level has too many points to spread into `Math.max` without overflowing the stack.
  for (const { coordinates } of polygons) {
    for (const { latitude, longitude } of coordinates) {
      if (latitude > bounds.north) bounds.north = latitude;
      if (latitude < bounds.south) bounds.south = latitude;
      if (longitude > bounds.east) bounds.east = longitude;
      if (longitude < bounds.west) bounds.west = longitude;
    }
  }
  return bounds.north >= bounds.south ? bounds : undefined;
}

export function findExtremeCoordinates(coordinates: Coordinate[]): Bounds | undefined {
  return boundsOfPolygons([{ coordinates }]);
}

/** The box around the polygons in the geocoder's form: "26.04,35.81~44.79,42.1". */
export function getBbox(polygons: readonly Pick<PolygonRecord, 'coordinates'>[]): string | undefined {
  const box = boundsOfPolygons(polygons);
  return box && `${box.west},${box.south}~${box.east},${box.north}`;
}
