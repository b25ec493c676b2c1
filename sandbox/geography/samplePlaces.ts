import { placeAt } from './lookUp';
import { Level, type Place } from './place';
import type { Point } from './shapes';

export const samplePoints = {
  /** İstanbul, Kadıköy, Caferağa: where the simulated device stands. */
  kadikoy: { latitude: 40.9875, longitude: 29.0365 },
  /** İstanbul, Beşiktaş. */
  besiktas: { latitude: 41.065, longitude: 29.018 },
  /** Ankara, Çankaya. */
  cankaya: { latitude: 39.9, longitude: 32.86 },
  /** İzmir, Konak. */
  konak: { latitude: 38.415, longitude: 27.145 },
  /** Farmland in Ankara, Polatlı. */
  polatli: { latitude: 39.52, longitude: 32.2 },
  /** Madrid, Madrid, Centro. */
  madrid: { latitude: 40.4168, longitude: -3.7038 },
  /** Lisboa, Lisboa, Santo António. */
  lisboa: { latitude: 38.7223, longitude: -9.148 },
} satisfies Record<string, Point>;

/** Points that resolve to no city. */
export const unservedPoints = {
  blackSea: { latitude: 43, longitude: 34 },
  berlin: { latitude: 52.52, longitude: 13.405 },
} satisfies Record<string, Point>;

/** `samplePlace('kadikoy', Level.County)`. Its ids and names come from `placeFields`. */
export function samplePlace(name: keyof typeof samplePoints, level: number = Level.District): Place {
  const place = placeAt(samplePoints[name], level);
  if (!place) throw new Error(`There is no place of level ${level} at ${name}.`);
  return place;
}
