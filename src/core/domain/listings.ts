import type { LanguageFile } from '@/locales';
import { getDaysCount, serviceMilliseconds } from '../format';
import type { Coordinate } from '../geometry';
import { getLanguageCodeForShare, url } from '../links';
import type { LanguageOption } from '../options';
import type { ListingSummary } from '../records/listing';
import { defineLandVsPlot, LandValuationType, ValuationType } from '../reference';

/** A listing's `PropertyPriceTypeId`. */
export const PriceType = { Sale: 1, Rent: 2 } as const;

export const listingPrice = (listing: ListingSummary) => listing.RealtyPrice || listing.Price;

export const listingArea = (listing: ListingSummary) => listing.ComparableArea || listing.Area;

/** The price of a square metre; `undefined` when the price or the area is missing. */
export function listingUnitPrice(listing: ListingSummary): number | undefined {
  const [price, area] = [listingPrice(listing), listingArea(listing)];
  return price && area ? price / area : undefined;
}

/**
 * The days from the listing's first to its last day online, or until now while it is published. `undefined` without
 * dates.
 */
export function daysOnMarket({ CreateDate, ListingActive, LastActivityDate }: ListingSummary): number | undefined {
  const start = serviceMilliseconds(CreateDate);
  const end = ListingActive ? Date.now() : serviceMilliseconds(LastActivityDate);
  return start && end ? getDaysCount(start, end) : undefined;
}

/** The listing's place, such as "Caferağa, Kadıköy, İstanbul". Names that the listing lacks are left out. */
export function listingPlace({ DistrictName, CountyName, CityName }: ListingSummary): string {
  return [DistrictName, CountyName, CityName].filter(Boolean).join(', ');
}

type Position = Partial<Record<'Latitude' | 'Longitude' | 'Longtitude', number | string | null>>;

/** The listing's position; `undefined` when it cannot be read. */
export function listingCoordinate(listing: Position): Coordinate | undefined {
  const degrees = (value: Position['Latitude']) => Number.parseFloat(String(value).replace(',', '.'));
  const [latitude, longitude] = [degrees(listing.Latitude), degrees(listing.Longtitude || listing.Longitude)];
  return Number.isNaN(latitude) || Number.isNaN(longitude) ? undefined : { latitude, longitude };
}

/** One marker for each record that has a readable position. */
export function listingMarkers<Item extends Position>(
  items: readonly Item[],
): { coordinate: Coordinate; item: Item }[] {
  return items.flatMap((item) => {
    const coordinate = listingCoordinate(item);
    return coordinate ? [{ coordinate, item }] : [];
  });
}

export type ListingKind = 'housing' | 'commercial' | 'land' | 'plot';

/** A listing of no known category counts as a plot. */
export function listingKind(listing: ListingSummary): ListingKind {
  if (listing.PropertyCategory === ValuationType.Housing) return 'housing';
  if (listing.PropertyCategory === ValuationType.Commercial) return 'commercial';
  const isLand =
    listing.PropertyCategory === ValuationType.LandPlot && defineLandVsPlot(listing) === LandValuationType.Land;
  return isLand ? 'land' : 'plot';
}

const kindNames = {
  housing: 'valuation_res',
  commercial: 'proCommercial',
  land: 'valuation_land',
  plot: 'valuation_plot',
} as const;

export const listingKindName = (t: LanguageFile, listing: ListingSummary) => t.locale[kindNames[listingKind(listing)]];

/** "For Sale" or "For Rent"; `undefined` when the listing has neither. */
export function listingOfferName(t: LanguageFile, { PropertyPriceTypeId }: ListingSummary): string | undefined {
  if (!PropertyPriceTypeId) return undefined;
  return PropertyPriceTypeId === PriceType.Sale ? t.locale.for_sale : t.locale.for_rent;
}

/** The listing's page on the public web site. */
export function listingLink(t: LanguageFile, language: Pick<LanguageOption, 'value'>, listing: ListingSummary): string {
  return `${url}${getLanguageCodeForShare(language.value)}/${t.locale.ilan}${listing.URL ?? ''}`;
}
