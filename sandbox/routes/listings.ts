/*
 * Answers searches for comparable listings and requests for a single one. A search first gathers
 * candidates by place, then applies the filters, and applies the source filter last so that the
 * counts can be taken before it. Addresses and phone numbers lead to sample homes through a seeded
 * choice, which gives the same input the same homes each time.
 */
import {
  type Listing,
  listingById,
  listingDetail,
  listingFilter,
  listingRow,
  listingsAround,
  listingsInPolygon,
  Source,
  sampleListings,
  searchResult,
  sourceFilter,
} from '../data/listings';
import { seeded } from '../data/random';
import { Level, requestedPlace } from '../geography';
import { type Fields, get, refuse } from '../server';

/**
 * The polygon is tried first because it needs neither a centre nor a radius. Otherwise a point in
 * the query wins over place ids, whose place gives its centre. Without any centre the result is
 * empty.
 */
function listingsAskedFor(query: Fields): Listing[] {
  if (query.number('Level') === Level.DrawnPolygon) return listingsInPolygon(query.text('Wkt'));

  const center = query.has('Lat')
    ? { latitude: query.number('Lat'), longitude: query.number('Lon') }
    : requestedPlace(query)?.center;
  return center ? listingsAround(center, query.number('Radius')) : [];
}

const isHomeForSale = ({ type, isActive, isForRent }: Listing) => type.kind === 'housing' && isActive && !isForRent;

/** An address that holds a listing's id gives that listing; one with any other long number, a home in Kadıköy. */
function listingAtAddress(address: string): Listing | undefined {
  const number = address.match(/^https?:\/\/.*?(\d{6,})/)?.[1];
  if (!number) return undefined;
  return listingById(Number(number)) ?? seeded('listing address', number).pick(sampleListings(12, isHomeForSale));
}

export const listingRoutes = [
  get('apiUrl', '/comparablesearch', ({ query, settings }) => {
    // A query with an address is answered with a full detail, not a page of rows, and needs none
    // of the fields required below.
    if (query.has('ListingURL')) {
      const listing = listingAtAddress(query.text('ListingURL'));
      return listing ? listingDetail(settings, listing) : {};
    }

    query.require('CountryId', 'CityId', 'PropertyCategory', 'PropertyType', 'PropertyPriceType');
    const page = { number: query.number('ActivePageNumber'), size: query.number('ItemSize') };
    // Keep the source filter out of this step: TotalCount and FromWhos are counted from these
    // matches.
    const matches = listingsAskedFor(query).filter(listingFilter(query));

    return {
      ...searchResult(matches.filter(sourceFilter(query)), page, (listing) => listingRow(settings, listing)),
      // The counts cover every source, whichever one the rows are from.
      TotalCount: matches.length,
      FromWhos: Object.values(Source)
        .map((source) => ({
          FromWhoInt: source,
          Count: matches.filter(({ lister }) => lister.source === source).length,
        }))
        .filter(({ Count }) => Count > 0),
    };
  }),

  // A number's last digit says how many listings it has: 0, 4 and 8 have none.
  get('apiUrl', '/comparablesearchByphone', ({ query, settings, user }) => {
    user();
    const phone = query.text('phone').replaceAll(' ', '');
    if (!/^\d+$/.test(phone)) refuse(400, 'The phone must be digits only.');

    const listings = seeded('listings of', phone).shuffle(sampleListings(12, isHomeForSale));
    const page = { number: 1, size: 40 };
    // The remainder gives at most three listings: a phone ending in 7 has 3, one ending in 9 has
    // 1.
    return searchResult(listings.slice(0, Number(phone.at(-1)) % 4), page, (listing) => listingRow(settings, listing));
  }),

  // The sandbox's comparables use their listing's id as `ComparableId`.
  get('appUrl', '/ComparableSearch/SearchDetail', ({ query, request, requireCaptcha, settings }) => {
    // The captcha is checked only when the request brings a token; a request without one goes on.
    if ('captcha-token' in request.headers) requireCaptcha();
    // A dash is dropped from the id before it is read as a number, so "-123" finds listing 123.
    const id = query.has('TavorinId')
      ? Number(query.text('TavorinId').replace('-', ''))
      : query.require('PropertyId', 'Category').number('ComparableId');
    return listingDetail(settings, listingById(id) ?? refuse(404, 'There is no such listing.'));
  }),
];
