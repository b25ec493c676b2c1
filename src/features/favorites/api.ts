import { endpoints } from '@/core/endpoints';
import { get, getCaptcha, withQuery } from '@/core/http';
import type { ComparableDetailRecord } from '@/core/records/listing';

const addressOf = (TavorinId: string) => withQuery(endpoints.listingDetail, { TavorinId });

export const fetchListing = (id: string) => get<ComparableDetailRecord>(addressOf(id), { silent: true });

export async function fetchListingToShare(id: string) {
  return get<ComparableDetailRecord>(addressOf(id), {
    silent: true,
    extraHeaders: { 'Captcha-token': await getCaptcha() },
  });
}
