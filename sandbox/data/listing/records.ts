/*
 * Turns a drawn listing into search rows, a detail record and a price history. `summaryOf` builds
 * the shared fields, and `listingRow` and `listingDetail` spread it first, so a key they repeat
 * afterwards wins. Investment figures come from `analysisOf` and `valuationOf`, which need only
 * the listing. No state is kept here between calls.
 */
import type {
  ComparableDetailRecord,
  ComparableRecord,
  ComparableSearchResult,
  ListingSummary,
  PriceHistoryPoint,
} from '../../../src/core/records/listing';
import { placeFields, slugOf } from '../../geography';
import { logoUrl, photoUrl } from '../../media/pictureUrls';
import type { AppSettings } from '../../server/bases';
import { askingPrice } from '../prices';
import { seeded } from '../random';
import { serverTime } from '../time';
import { type Listing, Source } from './draw';
import { analysisOf, valuationOf } from './scores';
import { flagCodes } from './types';

type Host = Pick<AppSettings, 'imagesUrl'>;

/**
 * With a building there are 3 to 6 photos, without one 1 or 2. Id 4021 with a building gives 3 + 1
 * = 4: the type's own photo first, then three interiors.
 */
function photosOf(host: Host, { id, type, building }: Listing): string[] {
  const count = building ? 3 + (id % 4) : 1 + (id % 2);
  return Array.from({ length: count }, (_, i) =>
    photoUrl(host, i > 0 && building ? 'interior' : type.photo, `${id}-${i}`),
  );
}

/** A page's address ends in the id, written in two parts. */
const pathOf = ({ title, id }: Listing) => `/${slugOf(title)}-${Math.floor(id / 1000)}-${String(id).slice(-3)}`;

function summaryOf(host: Host, listing: Listing) {
  const { type, building, lister, point } = listing;
  const isCompany = lister.source !== Source.Owner && lister.source !== Source.Other;
  // Housing reports its rooms in three fields, other kinds as one total, which is undefined where
  // there is no building.
  const rooms =
    type.kind === 'housing'
      ? { Room: building?.rooms, LivingRoom: building?.livingRooms, Bahtroom: building?.bathrooms }
      : { TotalRooms: building?.rooms };

  // `AdjustedPrice` starts from 5% below the price, so 200,000 goes into `askingPrice` as 190,000.
  // Only plots get `Gabari` and `Kaks`, in four steps by id: a remainder of 2 gives 12.5 and 1.25.
  const summary: ListingSummary = {
    ...placeFields(listing.district),
    Title: listing.title,
    URL: pathOf(listing),
    OwnerLogo: isCompany ? logoUrl(host, lister.name) : null,
    FromWhoInt: lister.source,
    Price: listing.price,
    RealtyPrice: listing.price,
    AdjustedPrice: askingPrice(listing.price * 0.95),
    CurrencyId: listing.currency,
    PropertyPriceTypeId: listing.isForRent ? 2 : 1,
    PropertyCategory: type.category,
    PropertyTypeId: type.id,
    Area: listing.area,
    ComparableArea: listing.area,
    ...(type.kind === 'plot' && { Gabari: 6.5 + (listing.id % 4) * 3, Kaks: 0.75 + (listing.id % 4) * 0.25 }),
    CreateDate: listing.createdAt,
    UpdateDate: listing.updatedAt,
    LastActivityDate: listing.lastSeenAt,
    ListingActive: listing.isActive,
    Latitude: point.latitude,
    Longitude: point.longitude,
  };
  return { TavorinId: listing.id, ...summary, ...rooms };
}

/** A row of the comparable search. */
export function listingRow(host: Host, listing: Listing): ComparableRecord {
  // `PropertyType` is the filter code here, but a name in the detail record. Codes repeat between
  // categories (a flat and an office are both 1), so it needs `PropertyCategory` beside it.
  return {
    ...summaryOf(host, listing),
    Image: photosOf(host, listing)[0],
    PropertyType: listing.type.filterCode,
    Longtitude: listing.point.longitude,
  };
}

/** A row of the investment search: the same, with its score. */
export function investmentRow(host: Host, listing: Listing): ComparableRecord {
  // The score is worked out whether or not `isInvestment` is set, so the caller has to choose the
  // listings.
  return { ...listingRow(host, listing), InvestmentTotalPoint: analysisOf(listing).InvestmentTotalPoint };
}

/** One page of a search's matches, counted from 1. */
export function searchResult(
  matches: readonly Listing[],
  page: { number: number; size: number },
  toRow: (listing: Listing) => ComparableRecord,
): ComparableSearchResult {
  // Page 2 of size 20 takes indexes 20 to 39, and only those become rows. A page past the end has
  // no rows, but both counts still cover all the matches. The currency is the first match's,
  // undefined when there is none.
  return {
    Data: matches.slice((page.number - 1) * page.size, page.number * page.size).map(toRow),
    TotalCount: matches.length,
    ItemCount: matches.length,
    DefaultCurrencyId: matches[0]?.currency,
  };
}

/**
 * Each flag in the table gets a value, false when its code is absent. With [80] present, `ViewSea`
 * is true and `ViewCity` false.
 */
const flagsOf = (codes: Record<string, number>, present: readonly number[]) =>
  Object.fromEntries(Object.entries(codes).map(([flag, code]) => [flag, present.includes(code)]));

export function listingDetail(host: Host, listing: Listing): ComparableDetailRecord {
  const { id, type, building, lister } = listing;
  // For other listings this null also becomes `Valuation` and `InvestmentAnalysis`, while
  // `InvestmentScore` is undefined.
  const analysis = listing.isInvestment ? analysisOf(listing) : null;
  const unitPrice = Math.round(listing.price / listing.area);

  // Without a building the whole last group of keys is left out, facade flags included, rather
  // than sent as false. `BuildYear` counts back from the current UTC year, so it moves on each
  // January while the age stays.
  return {
    ...summaryOf(host, listing),
    Description: listing.description,
    ListingUrl: `https://${id % 3 === 0 ? 'kelvorna' : 'portal'}.example/ilan/${slugOf(listing.title)}-${id}`,
    Images: photosOf(host, listing),
    UnitPrice: unitPrice,
    RealityPrice: listing.price,
    Lat: listing.point.latitude,
    Lon: listing.point.longitude,
    Owner: lister.name,
    OwnerName: lister.person ?? null,
    OwnerTel: lister.phones,
    OwnerTelMain: lister.phones[0] ?? null,
    PropertyType: type.names[0],
    Type: type.wizardCode,
    Attributes: listing.attributes,
    Views: listing.views,
    AttributeBankCredit: listing.allowsLoan,
    ...flagsOf(flagCodes.attributes, listing.attributes),
    ...flagsOf(flagCodes.views, listing.views),
    ...(building && {
      ...flagsOf(flagCodes.facades, building.facades),
      Bathroom: building.bathrooms,
      BathRoom: building.bathrooms,
      FloorNumber: building.floor,
      Floor: building.floor,
      FloorCount: building.floorCount,
      TotalFloors: building.floorCount,
      Age: building.age,
      BuildYear: new Date().getUTCFullYear() - building.age,
      BuildYearType: building.age > 30 ? 2 : 1,
      AttributeDuplex: building.isDuplex,
      HeatType: building.heating,
      UsageStatus: building.usage,
    }),
    Valuation: analysis && valuationOf(listing),
    InvestmentAnalysis: analysis,
    InvestmentScore: analysis?.InvestmentTotalPoint,
  };
}

/** Newest first: today's price, back to the one that the listing was published with. */
export function priceHistoryOf({ id, price, createdAt, updatedAt }: Listing): PriceHistoryPoint[] {
  const random = seeded('price history', id);
  // The added `Z` makes the times parse as UTC; without it they would be read in the machine's own
  // time zone.
  const [first, last] = [Date.parse(`${createdAt}Z`), Date.parse(`${updatedAt}Z`)];
  const changes = random.integer(2, 5);
  // One step serves the whole history. A negative one makes older prices lower, so the price has
  // risen since; a positive one means it has fallen.
  const step = random.pick([-0.03, 0.02, 0.035]);

  // `back` 0 is the last update and `back` equal to `changes` the creation, with even gaps
  // between. At `back` 3 and a step of -0.03, a draw of 1 gives 91% of today's price.
  return Array.from({ length: changes + 1 }, (_, back) => ({
    Date: serverTime(last - ((last - first) * back) / changes),
    Price: askingPrice(price * (1 + step * back * random.between(0.8, 1.2))),
  }));
}
