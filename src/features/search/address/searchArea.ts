import { getBbox, type PolygonRecord } from '@/core/geometry';
import { Countries } from '@/core/reference';

/** The south-west and the north-east corner, longitude first. */
export const countryBbox = {
  [Countries.Turkey]: '25.665499540000535,35.80871554000039~44.81739010600066,42.09907400000048',
  [Countries.Spain]: '-18.160417556762525,27.638471603393533~4.328195095062256,43.79152679443357',
  [Countries.Portugal]: '-31.26818275399981,32.403591000000226~-6.189142225999891,42.15431594800009',
} as const;

/** The box that the geocoder for Turkey searches first: that of the city shown, else the country's. */
export function searchBbox(cityPolygon: readonly PolygonRecord[]): string {
  return getBbox(cityPolygon) ?? countryBbox[Countries.Turkey];
}
