/*
 * Holds the countries to choose from and turns a path of choices into the ids and the level that
 * requests and the map need. The position in the path carries the meaning, with the country at
 * index 0 and the district at index 3, so a path must not skip a region.
 */
import { Countries, Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { PlaceIds } from '@/services/geography';
import type { RegionOption } from '../cascade/region';

/** A country, and as many of its city, county and district as are chosen. */
export type CityPath = readonly RegionOption[];

export function countryList({ locale }: LanguageFile): (RegionOption & { slug: string })[] {
  return [
    { label: locale.Spain, value: Countries.Spain, slug: 'espana' },
    { label: locale.Portugal, value: Countries.Portugal, slug: 'portugal' },
    { label: locale.Turkiye, value: Countries.Turkey, slug: 'turkiye' },
  ];
}

export function placeIdsOfPath([country, city, county, district]: CityPath): PlaceIds {
  return { countryId: country?.value, cityId: city?.value, countyId: county?.value, districtId: district?.value };
}

/**
 * The length gives the level of the last region: two regions read index 1, `Levels.City`. An empty
 * path reads index -1 and gives `undefined`.
 */
export function levelOfPath(path: CityPath): Levels | undefined {
  return [Levels.Country, Levels.City, Levels.County, Levels.District][path.length - 1];
}
