import { endpoints } from '@/core/endpoints';
import { get, getCaptcha, withQuery } from '@/core/http';
import type { ComparableDetailRecord } from '@/core/records/listing';

const addressOf = (TavorinId: string) => withQuery(endpoints.listingDetail, { TavorinId });

/** `null` when it could not be read. */
export async function fetchListing(id: string): Promise<ComparableDetailRecord | 'gone' | null> {
  const listing = await get<ComparableDetailRecord | 'gone'>(addressOf(id), { silent: true, whenMissing: 'gone' });
  return listing !== 'gone' && listing?.ListingActive === false ? 'gone' : listing;
}

export async function fetchListingToShare(id: string) {
  return get<ComparableDetailRecord>(addressOf(id), {
    silent: true,
    extraHeaders: { 'Captcha-token': await getCaptcha() },
  });
}
