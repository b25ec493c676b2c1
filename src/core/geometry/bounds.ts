import type { Coordinate, PolygonRecord } from './types';

export interface Bounds {
  north: number;
  south: number;
  east: number;
  west: number;
}

/** The box around all points of the polygons; `undefined` if they have no points. */
export function boundsOfPolygons(polygons: readonly Pick<PolygonRecord, 'coordinates'>[]): Bounds | undefined {
  const bounds = { north: -Infinity, south: Infinity, east: -Infinity, west: Infinity };
  // A loop, because the regions of a city have too many points to spread into `Math.max` without overflowing the stack.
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

/** The box around the polygons, written as the geocoder expects it: "26.04,35.81~44.79,42.1". */
export function getBbox(polygons: readonly Pick<PolygonRecord, 'coordinates'>[]): string | undefined {
  const box = boundsOfPolygons(polygons);
  return box && `${box.west},${box.south}~${box.east},${box.north}`;
}
