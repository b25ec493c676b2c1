import type { PlacePageRequest } from '@/components';
import { PriceType } from '@/core/domain/listings';
import { allSelectBind, boundBind, listingSetsQuery, multiSelectBind } from '@/core/filters';
import { sortByKeys } from '@/core/http';
import type { InvestmentQuery } from '@/core/records/investmentQuery';
import { ValuationType } from '@/core/reference';
import type { InvestmentFilter } from './investmentFilter';

interface Search {
  filter: InvestmentFilter;
  sort: number;
  /** The user's id if they are an administrator. The searches of other users do not send an id. */
  adminId: string | undefined;
  /** Converts an amount from the user's currency into the one in which the service compares prices. */
  toSearchCurrency(amount: number): number;
}

export const hasPriceBound = ({ PriceMin, PriceMax, RentPriceMin, RentPriceMax }: InvestmentQuery) =>
  Boolean(PriceMin || PriceMax || RentPriceMin || RentPriceMax);

export function investmentQuery(
  { filter, sort, adminId, toSearchCurrency }: Search,
  { place, page, pageSize }: Pick<PlacePageRequest, 'place' | 'page' | 'pageSize'>,
): InvestmentQuery {
  const converted = (amount: number | undefined) => (amount && toSearchCurrency(amount)) || undefined;
  const narrowing = listingSetsQuery(filter);

  return sortByKeys({
    ...narrowing,
    PriceMin: converted(narrowing.PriceMin),
    PriceMax: converted(narrowing.PriceMax),
    RentPriceMin: converted(boundBind(filter.rent, 'minimum')),
    RentPriceMax: converted(boundBind(filter.rent, 'maximum')),
    PropertyCategory: ValuationType.Housing,
    PropertyType: allSelectBind(filter.category),
    PropertyPriceType: PriceType.Sale,
    FromWhoInt: multiSelectBind(filter.source),
    UserId: adminId,

    Level: place.level,
    CountryId: place.countryId,
    CityId: place.cityId,
    CountyId: place.countyId,
    DistrictId: place.districtId,

    Sort: sort,
    ActivePageNumber: page,
    ItemSize: pageSize,
  });
}
