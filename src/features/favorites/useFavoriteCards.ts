import { useEffect, useRef, useState } from 'react';
import { useDataContext, useLanguageContext, useUserContext } from '@/contexts';
import { useToday } from '@/core/device';
import { getLocaleForLanguage } from '@/core/format';
import type { FavoriteListSummaryEntry } from '@/core/records/favorite';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { useRetryOnReconnect, useStableHandler } from '@/core/requests';
import { fetchListing } from './api';
import { type FavoriteItemCard, toFavoriteItemCard } from './cards/favoriteItemCard';

/** The keys are listing ids. A listing that could not be read or is no longer on offer is `null`. */
export type Listings = Readonly<Record<string, ComparableDetailRecord | null>>;

export interface FavoriteListCards {
  status: 'loading' | 'success' | 'empty' | 'error';
  items: FavoriteItemCard[];
}

/**
 * Reads each listing of the lists once a day. The requests run side by side. A list's listings are returned together,
 * once the last of them has arrived. A failure does not replace what was read the day before.
 */
export function useListings(lists: readonly FavoriteListSummaryEntry[] | undefined) {
  const [answers, setAnswers] = useState<Record<string, Awaited<ReturnType<typeof fetchListing>>>>({});
  const today = useToday();
  const requests = useRef(new Map<string, ReturnType<typeof fetchListing>>());

  const readMissing = useStableHandler(() => {
    async function entryOf(id: string) {
      const key = `${today} ${id}`;
      const request = requests.current.get(key) ?? fetchListing(id);
      requests.current.set(key, request);
      const answer = await request;
      // After a failure, the next call asks again.
      if (!answer) requests.current.delete(key);
      return [id, answer] as const;
    }

    for (const { comparables } of lists ?? []) {
      void Promise.all(comparables.map(entryOf)).then((entries) =>
        setAnswers((held) => ({
          ...held,
          ...Object.fromEntries(entries.map(([id, answer]) => [id, answer ?? held[id] ?? null])),
        })),
      );
    }
  });
  useEffect(() => readMissing(), [readMissing, lists, today]);

  const entries = Object.entries(answers);
  const failedIds = entries.flatMap(([id, answer]) => (answer ? [] : id));
  const listings: Listings = Object.fromEntries(entries.map(([id, answer]) => [id, answer === 'gone' ? null : answer]));

  function retry() {
    setAnswers((held) => Object.fromEntries(Object.entries(held).filter(([id]) => !failedIds.includes(id))));
    readMissing();
  }
  useRetryOnReconnect(failedIds.length > 0, retry);

  const hasFailedIn = (list: FavoriteListSummaryEntry | undefined) =>
    !!list?.comparables.some((id) => failedIds.includes(id));
  /** How many listings a list has, without those that are no longer on offer and therefore have no card. */
  const countIn = ({ comparables }: FavoriteListSummaryEntry) =>
    comparables.filter((id) => answers[id] !== 'gone').length;
  return { listings, hasFailedIn, countIn, retry };
}

/** A list's cards, in the user's current currency and language. */
export function useFavoriteCards(list: FavoriteListSummaryEntry | undefined, listings: Listings): FavoriteListCards {
  const { currency } = useUserContext();
  const { currencies } = useDataContext();
  const { language } = useLanguageContext();
  const [shownId, setShownId] = useState<number>();

  if (!list?.comparables.length) return { status: 'empty', items: [] };
  const isLoading = isListLoading(list, listings);
  if (!isLoading && shownId !== list.id) setShownId(list.id);
  // If a listing is added to the list on show, the other cards stay while it is read.
  if (isLoading && shownId !== list.id) return { status: 'loading', items: [] };

  const display = { currency, rates: currencies, locale: getLocaleForLanguage(language) };
  const items = [...new Set(list.comparables)].flatMap((id) => {
    const listing = listings[id];
    return (listing && toFavoriteItemCard({ ...listing, TavorinId: id }, display)) ?? [];
  });
  if (items.length > 0) return { status: 'success', items };
  return { status: isLoading ? 'loading' : 'error', items };
}

export const isListLoading = ({ comparables }: FavoriteListSummaryEntry, listings: Listings) =>
  comparables.some((id) => listings[id] === undefined);
