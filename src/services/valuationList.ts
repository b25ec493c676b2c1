import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { ValuationListAnswer } from '@/core/records/valuationList';
import type { ValuationListFilter } from '@/core/records/valuationListFilter';
import { Levels } from '@/core/reference';

/** The `PropertyCategory` that stands for every kind of property. */
export const ALL_KINDS = 0;

export interface ValuationListQuery extends ValuationListFilter {
  UserId: string;
  ItemSize: number;
  ActivePageNumber?: number;
  DataLevel?: Levels;
  CountryId?: number;
  CityId?: number;
  CountyId?: number;
  DistrictId?: number;
}

/** A page of the user's valued properties. Unless the query says otherwise: the first, of every kind and place. */
export function fetchValuationList(
  {
    ActivePageNumber = 1,
    DataLevel = Levels.World,
    UserId,
    ItemSize,
    PropertyCategory = ALL_KINDS,
    PropertyPriceType,
    ...narrowing
  }: ValuationListQuery,
  options?: { signal?: AbortSignal; clearCache?: boolean },
) {
  const query = { ActivePageNumber, DataLevel, UserId, ItemSize, OrderBy: 1, PropertyCategory, PropertyPriceType };
  return get<ValuationListAnswer>(withQuery(endpoints.immovable.list, { ...query, Sort: 2, ...narrowing }), {
    ...options,
    whenEmpty: {},
  });
}
