import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { get, withQuery } from '@/core/http';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { readPosition } from '../position';

export interface PlacedListing {
  listing: ComparableDetailRecord;
  position: Coordinate;
}

/** The listing at a portal's web address. One that the service cannot place counts as not found. */
export async function findListingByUrl(ListingURL: string, signal: AbortSignal): Promise<PlacedListing | undefined> {
  const listing = await get<ComparableDetailRecord>(withQuery(endpoints.comparable.search, { ListingURL }), { signal });
  const position = readPosition(listing?.Lat, listing?.Lon);
  return listing && position?.latitude && position.longitude ? { listing, position } : undefined;
}
