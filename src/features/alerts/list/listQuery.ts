import type { BreadcrumbRecord } from '@/core/geometry';
import { Countries, Levels } from '@/core/reference';
import type { AlertFilterQuery } from './listFilter';

export interface AlertListQuery extends AlertFilterQuery {
  Level: number | undefined;
  UserId: string | undefined;
  CityId: number | undefined;
  CountryId: number | undefined;
  CountyId: number | undefined;
  DistrictId: number | undefined;
  Radius: number | undefined;
  /** Only the alerts that are switched on. */
  IsActive?: boolean;
}

/** The part of the map's state that the alerts need. */
export interface MapRegion extends Partial<Record<'country' | 'city' | 'county' | 'district', BreadcrumbRecord>> {
  activeLevel?: Levels;
  radius?: number;
}

const LEVELS_WITHIN_DISTRICT: readonly (Levels | undefined)[] = [
  Levels.BlockDistrict,
  Levels.Block,
  Levels.Parcel,
  Levels.Point,
];

/**
 * The service assigns an alert to a district or to a larger region, never to a smaller one. So every level within a
 * district counts as the district.
 */
const decideQueryLevel = (level: Levels | undefined) =>
  LEVELS_WITHIN_DISTRICT.includes(level) ? Levels.District : level;

function idsAt(level: Levels | undefined, { country, city, county, district }: MapRegion) {
  const ofCountry = { CityId: 0, CountryId: country?.id, CountyId: 0, DistrictId: 0 };
  switch (level) {
    case Levels.Country:
      return ofCountry;
    case Levels.City:
      return { ...ofCountry, CityId: city?.id };
    case Levels.County:
      return { ...ofCountry, CityId: city?.id, CountyId: county?.id };
    case Levels.District:
      return { ...ofCountry, CityId: city?.id, CountyId: county?.id, DistrictId: district?.id };
    default:
      return { ...ofCountry, CityId: 1, CountryId: country?.id ?? Countries.Turkey };
  }
}

/** The query for a user's alerts in the region that the map shows. */
export function alertRegionQuery(map: MapRegion, UserId: string | undefined): AlertListQuery {
  const Level = decideQueryLevel(map.activeLevel);
  return { Level, UserId, ...idsAt(Level, map), Radius: map.radius ?? 0 };
}
