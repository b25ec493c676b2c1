import { endpoints } from '@/core/endpoints';
import { get, getCaptcha, withQuery } from '@/core/http';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type Display, type FavoriteItemCard, toFavoriteItemCard } from './cards/favoriteItemCard';

const addressOf = (TavorinId: string) => withQuery(endpoints.listingDetail, { TavorinId });

/** Returns `null` if the listing could not be read. */
export async function fetchListing(id: string): Promise<ComparableDetailRecord | 'gone' | null> {
  const listing = await get<ComparableDetailRecord | 'gone'>(addressOf(id), { silent: true, whenMissing: 'gone' });
  return listing !== 'gone' && listing?.ListingActive === false ? 'gone' : listing;
}

/** Returns `undefined` for a listing that could not be read or is no longer on offer. */
export async function fetchFavoriteItemCard(id: string, display: Display): Promise<FavoriteItemCard | undefined> {
  const listing = await fetchListing(id);
  return listing && listing !== 'gone' ? toFavoriteItemCard({ ...listing, TavorinId: id }, display) : undefined;
}

export async function fetchListingToShare(id: string) {
  return get<ComparableDetailRecord>(addressOf(id), {
    silent: true,
    extraHeaders: { 'Captcha-token': await getCaptcha() },
  });
}
