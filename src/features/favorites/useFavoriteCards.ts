import { useEffect, useRef, useState } from 'react';
import { useDataContext, useLanguageContext, useUserContext } from '@/contexts';
import { getLocaleForLanguage } from '@/core/format';
import type { FavoriteListSummaryEntry } from '@/core/records/favorite';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { fetchListing } from './api';
import { type FavoriteItemCard, toFavoriteItemCard } from './cards/favoriteItemCard';

/** By listing id; `null` for one that could not be read or is no longer on offer. */
export type Listings = Readonly<Record<string, ComparableDetailRecord | null>>;

export interface FavoriteListCards {
  status: 'loading' | 'success' | 'empty' | 'error';
  items: FavoriteItemCard[];
}

/** Reads each listing of the lists once, side by side. A list arrives as soon as its own listings have. */
export function useListings(lists: readonly FavoriteListSummaryEntry[] | undefined): Listings {
  const [listings, setListings] = useState<Listings>({});
  const requests = useRef(new Map<string, Promise<ComparableDetailRecord | null>>());

  useEffect(() => {
    async function entryOf(id: string) {
      const request = requests.current.get(id) ?? fetchListing(id);
      requests.current.set(id, request);
      const listing = await request;
      return [id, listing?.ListingActive === false ? null : listing] as const;
    }

    for (const { comparables } of lists ?? []) {
      void Promise.all(comparables.map(entryOf)).then((entries) =>
        setListings((held) => ({ ...held, ...Object.fromEntries(entries) })),
      );
    }
  }, [lists]);

  return listings;
}

/** A list's cards, in the user's currency and notation of the moment. */
export function useFavoriteCards(list: FavoriteListSummaryEntry | undefined, listings: Listings): FavoriteListCards {
  const { currency } = useUserContext();
  const { currencies } = useDataContext();
  const { language } = useLanguageContext();

  if (!list?.comparables.length) return { status: 'empty', items: [] };
  if (isListLoading(list, listings)) return { status: 'loading', items: [] };

  const display = { currency, rates: currencies, locale: getLocaleForLanguage(language) };
  const items = [...new Set(list.comparables)].flatMap((id) => {
    const listing = listings[id];
    return (listing && toFavoriteItemCard({ ...listing, TavorinId: id }, display)) ?? [];
  });
  return { status: items.length > 0 ? 'success' : 'error', items };
}

export const isListLoading = ({ comparables }: FavoriteListSummaryEntry, listings: Listings) =>
  comparables.some((id) => listings[id] === undefined);
