import type { Levels } from '@/core/reference';
import { type StoredRegion, toRegionPath, toStoredRegion } from '../cascade/region';
import { createSearchHistory } from '../history/searchHistory';
import { type CityPath, levelOfPath } from './cityPath';

const KINDS = ['city', 'county', 'district'] as const;

/** A place in the search history, named after its smallest region. */
export interface CityItem extends StoredRegion {
  type: (typeof KINDS)[number];
  level?: Levels;
  country?: StoredRegion;
  city?: StoredRegion;
  county?: StoredRegion;
  district?: StoredRegion;
}

export const cityHistory = createSearchHistory<CityItem>({
  key: 'citySearchLogs',
  typeOf: ({ type }) => type,
  // Compares all regions of the place, because many places share a name: most provinces are named like their main town.
  identityOf: (item) => pathOfItem(item).map(({ value }) => value),
  keepsPlace: true,
});

/** A country alone is not worth remembering. */
export function cityItemOf(path: CityPath): CityItem | undefined {
  const [country, city, county, district] = path.map(toStoredRegion);
  const deepest = district ?? county ?? city;
  const type = KINDS[path.length - 2];
  return type && deepest && { type, ...deepest, level: levelOfPath(path), country, city, county, district };
}

export function pathOfItem({ country, city, county, district }: CityItem): CityPath {
  return toRegionPath([country, city, county, district]);
}
