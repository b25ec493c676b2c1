/*
 * Fetches the listing behind a web address and accepts it only with a position that the map can go
 * to. Failures pass through `nothingIfUnknown`, which decides what becomes an answer.
 */
import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { get, withQuery } from '@/core/http';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type LookUpAnswer, nothingIfUnknown } from '../lookUpAnswer';
import { readPosition } from '../position';

export interface PlacedListing {
  listing: ComparableDetailRecord;
  position: Coordinate;
}

/** The listing at a portal's web address. A listing without a position counts as not found. */
export async function findListingByUrl(ListingURL: string, signal: AbortSignal): Promise<LookUpAnswer<PlacedListing>> {
  const url = withQuery(endpoints.comparable.search, { ListingURL });
  const listing = await get<ComparableDetailRecord>(url, { signal }).catch(nothingIfUnknown);
  // Returned unchanged, so that `null` and `undefined` stay distinct for the caller.
  if (!listing) return listing;

  const position = readPosition(listing.Lat, listing.Lon);
  // The test for truth also rejects 0, so a listing at latitude 0 or longitude 0 counts as having
  // no position.
  return position?.latitude && position.longitude ? { listing, position } : undefined;
}
