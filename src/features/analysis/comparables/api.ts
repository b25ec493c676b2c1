import { endpoints } from '@/core/endpoints';
import { allSelectBind, listingSetsQuery } from '@/core/filters';
import { get, sortByKeys, withQuery } from '@/core/http';
import { ALL_SOURCES } from '@/core/options';
import type { ComparableSearchResult } from '@/core/records/listing';
import { DRAWN_POLYGON_LEVEL, Levels } from '@/core/reference';
import type { MapPlace } from '../query/mapPlace';
import type { ComparableFilter } from './comparableFilter';
import { PAGE_SIZE } from './comparablePages';

interface Search {
  place: MapPlace;
  filter: ComparableFilter;
  /** In metres. */
  radius: number;
  /** `ALL_SOURCES` or a `FromWho` code. */
  source: number;
  currencyId: number | undefined;
}

export type ComparableQuery = NonNullable<ReturnType<typeof comparableQuery>>;

/** Returns `undefined` unless the map has a point in a city. A search within a drawn polygon needs this point too. */
export function comparableQuery({ place, filter, radius, source, currencyId }: Search) {
  const { country, city, county, district, districtBlock, polygonWKT } = place;
  const point = place.point?.coordinate;
  if (!country?.id || !city?.id || !point?.latitude || !point.longitude) return undefined;

  return {
    CountryId: country.id,
    CityId: city.id,
    CountyId: county?.id,
    DistrictId: districtBlock?.id ?? district?.id,
    Lat: point.latitude,
    Lon: point.longitude,
    Radius: Math.round(radius),
    Level: polygonWKT ? DRAWN_POLYGON_LEVEL : Levels.Point,
    Wkt: polygonWKT ?? '',
    FromWhoInt: source === ALL_SOURCES ? '' : source,
    CurrencyId: currencyId,

    StartDate: filter.date.selected?.startDate,
    EndDate: filter.date.selected?.endDate,
    PropertyPriceType: allSelectBind(filter.type),
    PropertyCategory: allSelectBind(filter.realEstate),
    PropertyType: allSelectBind(filter.category),
    ...listingSetsQuery(filter),
    ListingActive: allSelectBind(filter.control),
    isActive: allSelectBind(filter.verification),
  };
}

/** Reads from the day's cache unless `clearCache` is set. Returns `null` for a failure. */
export async function fetchComparables(
  query: ComparableQuery,
  page: number,
  options: { signal: AbortSignal; clearCache: boolean },
): Promise<ComparableSearchResult | null> {
  const parameters = sortByKeys({ ...query, ActivePageNumber: page, ItemSize: PAGE_SIZE });
  try {
    return await get<ComparableSearchResult>(withQuery(endpoints.comparable.search, parameters), {
      ...options,
      useCache: true,
      whenEmpty: {},
    });
  } catch (error) {
    console.error('Error fetching comparable:', error);
    return null;
  }
}
