import { endpoints } from '@/core/endpoints';
import { addParameters } from '@/core/http';
import type { InvestmentQuery } from '@/core/records/investmentQuery';
import type { ValuationListFilter } from '@/core/records/valuationListFilter';
import { Levels } from '@/core/reference';
import type { TextKey } from '@/locales';
import type { PlaceIds } from '@/services/geography';

/**
 * The inputs of the requests that count listings, valuations and agents. A request names a place down to its county,
 * but never a district.
 */
export interface CountInputs {
  level: Levels;
  ids: PlaceIds;
  userId: string | undefined;
  investmentData: InvestmentQuery | null;
  valuationData: ValuationListFilter | null;
}

/** Colours the regions by how many listings, valuations or agents they have. The map requests these counts itself. */
export interface CountThematic {
  /** The name in the log. */
  name: string;
  /**
   * Listings and valuations are counted with the filter of the tab's list. Returns `undefined` until that filter is in
   * the data context.
   */
  urlOf(inputs: CountInputs): string | undefined;
  field: string;
  header: TextKey;
  unit: TextKey;
}

const placeQuery = ({ countryId, cityId, countyId }: PlaceIds) => ({
  CountryId: countryId,
  CityId: cityId,
  CountyId: countyId,
});

const investment: CountThematic = {
  name: 'getInvestmentThematic',
  urlOf: ({ level, ids, investmentData }) =>
    investmentData
      ? addParameters(endpoints.investment.thematic, {
          ...investmentData,
          ...placeQuery(ids),
          DistrictId: undefined,
          Level: level,
        })
      : undefined,
  field: 'ComparableCount',
  header: 'listing_thematic',
  unit: 'demographics_piece',
};

const valuations: CountThematic = {
  name: 'getValuationThematic',
  urlOf: ({ level, ids, userId, valuationData: filter }) =>
    filter
      ? addParameters(endpoints.immovable.thematic, {
          ActivePageNumber: 1,
          DataLevel: level,
          ItemSize: 1000,
          OrderBy: 1,
          PropertyCategory: filter.PropertyCategory ?? 0,
          PropertyPriceType: filter.PropertyPriceType ?? 1,
          PropertyType: filter.PropertyType ?? 4,
          Rooms: filter.Rooms ?? 5,
          HasContact: filter.HasContact,
          ContactId: filter.ContactId,
          Sort: 2,
          UserId: userId,
          ...placeQuery(ids),
          // The service requires an id for the level that it groups by, but ignores the value.
          ...(level === Levels.Country && { CityId: 1 }),
          ...(level === Levels.City && { CountyId: 1 }),
        })
      : undefined,
  field: 'PropertyCount',
  header: 'valuation_s',
  unit: 'demographics_piece',
};

const agents: CountThematic = {
  name: 'getAgentThematic',
  urlOf: ({ level, ids }) => addParameters(endpoints.agents.thematic, { Level: level, ...placeQuery(ids) }),
  field: 'RealtorCount',
  header: 'agent_s',
  unit: 'demographics_population_title',
};

/** The keys are the tabs that the counts belong to. */
export const countThematics: Readonly<Record<string, CountThematic>> = {
  home: investment,
  investment,
  valuations,
  agents,
};
