import { PriceType } from '@/core/domain/listings';
import { endpoints } from '@/core/endpoints';
import { serviceMilliseconds } from '@/core/format';
import type { Coordinate, GeoProperties } from '@/core/geometry';
import { get, rowsWith, sortByKeys, withQuery } from '@/core/http';
import { dayMonthsBefore } from '@/core/options';
import type { AgentListAnswer, AgentRecord } from '@/core/records/agent';
import type { AlertListItem } from '@/core/records/alert';
import type { InvestmentQuery } from '@/core/records/investmentQuery';
import type { ComparableRecord, ComparableSearchResult } from '@/core/records/listing';
import type { TrendRecord, TrendRegionRow } from '@/core/records/trend';
import { FromWho, Levels, ValuationType } from '@/core/reference';
import { logRequestFailure } from '@/core/requests';
import { alertRegionQuery, fetchAlerts } from '@/features/alerts';
import { fetchValuationList } from '@/services/valuationList';
import { ALL_HOMES, BY_INVESTMENT_SCORE } from '../investment/investmentFilter';
import type { Reading } from './useSection';
import { type Area, type Found, widen } from './widening';

/** The most rows that a section shows. */
export const SECTION_SIZE = 4;

const HOMES_FOR_SALE = {
  PropertyCategory: ValuationType.Housing,
  PropertyPriceType: PriceType.Sale,
  PropertyType: ALL_HOMES,
};

const idsOf = ({ CountryId, CityId, CountyId, DistrictId }: GeoProperties) => ({
  CountryId,
  CityId,
  CountyId,
  DistrictId,
});

export function getValuations(UserId: string, reading: Reading) {
  return fetchValuationList({ UserId, ItemSize: SECTION_SIZE, PropertyPriceType: PriceType.Sale }, reading);
}

/**
 * The user's active alerts. A failure shows no message, since the alerts are read whenever the user returns to the app,
 * and the network may not be back yet.
 */
export function getAlarms(userId: string, { signal }: Reading): Promise<AlertListItem[] | null> {
  const query = { ...alertRegionQuery({ activeLevel: Levels.World }, userId), IsActive: true };
  return fetchAlerts(query, { signal, silent: true });
}

export function investmentQuery(area: Area, adminId: string | undefined): InvestmentQuery {
  return sortByKeys({
    ...HOMES_FOR_SALE,
    ...area,
    ActivePageNumber: 1,
    ItemSize: SECTION_SIZE,
    Sort: BY_INVESTMENT_SCORE,
    UserId: adminId,
  });
}

export function getAgents(
  place: GeoProperties | undefined,
  language: number,
  reading: Reading,
): Promise<Found<AgentRecord> | null> {
  async function ask(area: Area) {
    const address = withQuery(endpoints.agents.list, {
      Language: language,
      OrderByPhoto: true,
      Sort: 2,
      activePageNumber: 1,
      categoryId: 0,
      cityId: area.CityId,
      countryId: area.CountryId,
      countyId: area.CountyId,
      districtId: area.DistrictId,
      itemSize: SECTION_SIZE,
      Level: area.Level,
    });
    const options = { ...reading, useCache: true, clearCache: reading.silent, whenEmpty: {} };
    const answer = await get<Partial<AgentListAnswer>>(address, options);
    return answer && rowsWith('Id', answer.Results);
  }
  return widen(place, ask, { enough: SECTION_SIZE, signal: reading.signal });
}

/** If the month four months ago is too short, the date runs over into the next one: 31 October leads to 1 July. */
function fourMonthsBefore(today: Date): string {
  const start = new Date(today);
  start.setMonth(start.getMonth() - 4);
  return dayMonthsBefore(start, 0);
}

/** Which listings count as near and recent. These are also parameters of the analysis screen. */
export const nearbyListings = (today = new Date()) => ({
  homeRadius: 500,
  homeListingActive: true,
  homeStartDate: fourMonthsBefore(today),
});

export function latestByOwners(rows: readonly ComparableRecord[]): ComparableRecord[] {
  const updated = ({ UpdateDate }: ComparableRecord) => serviceMilliseconds(UpdateDate);
  return rows
    .filter(({ FromWhoInt }) => FromWhoInt === FromWho.Owner)
    .sort((a, b) => updated(b) - updated(a))
    .slice(0, SECTION_SIZE);
}

export async function getComparable(
  { place, position, currency }: { place: GeoProperties; position: Coordinate | null; currency: number | undefined },
  reading: Reading,
): Promise<ComparableRecord[] | null> {
  const { homeRadius, homeListingActive, homeStartDate } = nearbyListings();
  const address = withQuery(endpoints.comparable.search, {
    ActivePageNumber: 1,
    ...idsOf(place),
    EndDate: dayMonthsBefore(new Date(), 0),
    ItemSize: SECTION_SIZE,
    Lat: position?.latitude,
    Level: Levels.Point,
    PropertyPriceType: HOMES_FOR_SALE.PropertyPriceType,
    CurrencyId: currency,
    Lon: position?.longitude,
    PropertyCategory: HOMES_FOR_SALE.PropertyCategory,
    PropertyType: HOMES_FOR_SALE.PropertyType,
    Radius: homeRadius,
    ListingActive: homeListingActive,
    FromWhoInt: FromWho.Owner,
    StartDate: homeStartDate,
  });
  const answer = await get<ComparableSearchResult>(address, { ...reading, useCache: true, whenEmpty: {} });
  return answer && latestByOwners(answer.Data?.filter((listing) => listing?.TavorinId) ?? []);
}

const trendKinds = [
  { kind: 'house', PropertyType: ALL_HOMES, PropertyCategory: ValuationType.Housing, Rooms: 5 },
  { kind: 'plot', PropertyType: 1, PropertyCategory: ValuationType.LandPlot, Rooms: 5 },
  { kind: 'land', PropertyType: 2, PropertyCategory: ValuationType.LandPlot, Rooms: 5 },
  { kind: 'commercial', PropertyType: 5, PropertyCategory: ValuationType.Commercial, Rooms: 4 },
] as const;

/** A district's figures for one kind of property. */
export interface AreaAverage extends TrendRegionRow {
  kind: (typeof trendKinds)[number]['kind'];
}

async function getLocationTrend(
  { kind, ...codes }: (typeof trendKinds)[number],
  place: GeoProperties,
  reading: Reading,
): Promise<AreaAverage[] | undefined> {
  const parts = { Details: true, Static: true, Trend: true, Types: true };
  const unfiltered = { BuildYear: 5, FloorNumber: 5, HeatType: 3, Wkt: '' };
  const query = sortByKeys({ ...codes, ...parts, ...unfiltered, ...idsOf(place), Level: Levels.District });
  const address = withQuery(endpoints.trend.dynamicTrend, query);
  const answer = await get<Partial<TrendRecord>>(address, { ...reading, useCache: true, whenEmpty: {} }).catch(
    logRequestFailure,
  );
  if (!answer) return undefined;
  const row = answer.General?.[0];
  return typeof row?.PriceForSale === 'number' ? [{ ...row, kind }] : [];
}

/**
 * The district's prices. A kind of property is missing if it has no price or its request fails. Returns `null` if all
 * requests fail. In a silent reload one failure is enough for `null`, so that the prices already shown all stay.
 */
export async function getLocationAllPropertyType(place: GeoProperties, reading: Reading) {
  const answers = await Promise.all(trendKinds.map((kind) => getLocationTrend(kind, place, reading)));
  const read = answers.filter((answer) => answer !== undefined);
  const isPartial = read.length < answers.length;
  return read.length === 0 || (isPartial && reading.silent) ? null : { averages: read.flat(), isPartial };
}
