import type { Coordinate } from './types';

const EARTH_RADIUS = 6_378_137;

export const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
const toDegrees = (radians: number) => (radians * 180) / Math.PI;

export function isValidCoordinate(coordinate: Partial<Coordinate> | null | undefined): coordinate is Coordinate {
  return Number.isFinite(coordinate?.latitude) && Number.isFinite(coordinate?.longitude);
}

/** The angle between two points as seen from the earth's centre, in radians. */
export function centralAngle(from: Coordinate, to: Coordinate): number {
  const haversine = (degrees: number) => Math.sin(toRadians(degrees) / 2) ** 2;
  const narrowing = Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude));
  const share = haversine(to.latitude - from.latitude) + narrowing * haversine(to.longitude - from.longitude);
  return 2 * Math.asin(Math.sqrt(Math.min(share, 1)));
}

/** The distance along the surface of the earth, in whole metres. */
export function getDistance(from: Coordinate, to: Coordinate): number {
  return Math.round(EARTH_RADIUS * centralAngle(from, to));
}

/**
 * The centre of the points on the globe. It averages their directions from the earth's centre, because an average of
 * longitudes would be wrong for points on both sides of the date line.
 */
export function getCenter(coordinates: readonly Coordinate[]): Coordinate | undefined {
  if (coordinates.length === 0) return undefined;

  let [x, y, z] = [0, 0, 0];
  for (const { latitude, longitude } of coordinates) {
    const [north, east] = [toRadians(latitude), toRadians(longitude)];
    x += Math.cos(north) * Math.cos(east);
    y += Math.cos(north) * Math.sin(east);
    z += Math.sin(north);
  }
  return { latitude: toDegrees(Math.atan2(z, Math.hypot(x, y))), longitude: toDegrees(Math.atan2(y, x)) };
}

/** The south-west and north-east corners of the box around a circle whose radius is in metres. */
export function cornersOfCircle({ latitude, longitude }: Coordinate, radius: number): Coordinate[] {
  const north = toDegrees(radius / EARTH_RADIUS);
  const east = north / Math.cos(toRadians(latitude));
  return [-1, 1].map((side) => ({ latitude: latitude + side * north, longitude: longitude + side * east }));
}
