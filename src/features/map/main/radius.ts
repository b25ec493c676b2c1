import { getDistance, type MapRegion } from '@/core/geometry';

const LARGEST_RADIUS = { signedIn: 15_000, signedOut: 1500 };

/** Returns half the visible width in metres, or `undefined` if that is more than the user may search in. */
export function radiusOfRegion(region: MapRegion, isLogin: boolean): number | undefined {
  const east = { latitude: region.latitude, longitude: region.longitude + region.longitudeDelta };
  const radius = getDistance(region, east) / 2;
  return radius <= (isLogin ? LARGEST_RADIUS.signedIn : LARGEST_RADIUS.signedOut) ? radius : undefined;
}
