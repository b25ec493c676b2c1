import type { BreadcrumbRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';
import { placeIdsOf } from '@/services/geography';

/** The place whose records a tab lists: the map's place, or the district around a place smaller than a district. */
export interface ListedPlace {
  level: Levels;
  countryId: number | undefined;
  cityId: number | undefined;
  countyId: number | undefined;
  districtId: number | undefined;
}

const ABOVE_DISTRICT: readonly Levels[] = [Levels.World, Levels.Country, Levels.City, Levels.County];

/**
 * Returns the place to list, with its ids from the breadcrumbs. The map context's `district` would not do: it may be
 * undefined after a sign-out, because a breadcrumb at the level `BlockDistrict` then no longer counts as the district.
 */
export function listedPlace(breadcrumbs: readonly BreadcrumbRecord[]): ListedPlace {
  const level = breadcrumbs.at(-1)?.level ?? Levels.World;
  const { countryId, cityId, countyId, districtId } = placeIdsOf(breadcrumbs);
  return { level: ABOVE_DISTRICT.includes(level) ? level : Levels.District, countryId, cityId, countyId, districtId };
}
