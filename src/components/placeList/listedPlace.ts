import type { MapContextValue } from '@/contexts/map/mapStore';
import { Levels } from '@/core/reference';

/** The place that a tab lists: the map's own, or the district around anything smaller. */
export interface ListedPlace {
  level: Levels;
  countryId: number | undefined;
  cityId: number | undefined;
  countyId: number | undefined;
  districtId: number | undefined;
}

type Position = Pick<MapContextValue, 'activeLevel' | 'country' | 'city' | 'county' | 'district' | 'districtBlock'>;

const ABOVE_DISTRICT: readonly Levels[] = [Levels.World, Levels.Country, Levels.City, Levels.County];

export function listedPlace({ activeLevel = Levels.World, ...crumbs }: Position): ListedPlace {
  return {
    level: ABOVE_DISTRICT.includes(activeLevel) ? activeLevel : Levels.District,
    countryId: crumbs.country?.id,
    cityId: crumbs.city?.id,
    countyId: crumbs.county?.id,
    districtId: (crumbs.districtBlock ?? crumbs.district)?.id,
  };
}
