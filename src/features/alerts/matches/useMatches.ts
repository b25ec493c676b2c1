import { useEffect, useEffectEvent, useState } from 'react';
import { useDataContext, useUserContext } from '@/contexts';
import { useToday } from '@/core/device';
import { convertCurrency } from '@/core/format';
import { useLingering, usePagedRequest } from '@/core/requests';
import { type AlertId, dropMatches, fetchMatches, onMatchesDropped, removeCachedMatches } from '../api';
import { MatchOrder, shownMatches } from './matchRows';

const MOST_PAGES = 10;

/**
 * An alert's matches. A search or a sort loads the remaining pages, up to ten in all, and none after that. The rows are
 * sorted only when the last of these has arrived or a page has failed, so that they don't move under the finger with
 * each page. A refresh keeps the search but ends the sort: the rows are then in the service's order, which the sort menu
 * shows as "Newest". On a new day the first page is read again, and the list stays as it is meanwhile.
 */
export function useMatches(id: AlertId) {
  const { currency } = useUserContext();
  const { currencies } = useDataContext();
  const [searchText, setSearchText] = useState('');
  const [sorting, setSorting] = useState<MatchOrder>();
  const order = sorting ?? MatchOrder.Newest;

  const today = useToday();
  // The cache may still hold the answers of the day before. It has to be emptied before `usePagedRequest` asks again.
  useEffect(() => removeCachedMatches(id), [id, today]);
  const paged = usePagedRequest((page, signal) => fetchMatches(id, page, signal), {
    idOf: ({ TavorinId }) => TavorinId,
    revision: today,
  });
  const loaded = paged.isRefreshing ? [] : paged.rows;

  const { lastPage, isLoadingMore, hasNextPageFailed, loadMore } = paged;
  const isReadingFirst = paged.isLoading || paged.isRefreshing;
  const isNarrowed = searchText !== '' || sorting !== undefined;
  const lacksRows = isNarrowed && paged.hasMore && (lastPage?.page ?? 0) < MOST_PAGES && !hasNextPageFailed;
  const isSorting = sorting !== undefined && lacksRows;
  useEffect(() => {
    if (lacksRows && !isReadingFirst && !isLoadingMore) void loadMore();
  }, [lacksRows, isReadingFirst, isLoadingMore, lastPage, loadMore]);

  function reload() {
    setSorting(undefined);
    void paged.reload();
  }

  const onDropped = useEffectEvent((droppedId: AlertId) => String(droppedId) === String(id) && reload());
  useEffect(() => onMatchesDropped((droppedId) => onDropped(droppedId)), []);

  return {
    rows: shownMatches(loaded, searchText, isSorting ? undefined : sorting, (amount, from) =>
      convertCurrency(amount, from, currency?.value, currencies),
    ),
    isLoading: useLingering(isReadingFirst || isLoadingMore || lacksRows),
    isRefreshing: paged.isRefreshing,
    loadMore: isNarrowed && !hasNextPageFailed ? undefined : loadMore,
    hasFailed: paged.hasFailed,
    isGone: lastPage?.isGone,
    hasNextPageFailed,
    /** Starts again at the first page, which may come from the day's cache. */
    reload,
    /** Asks the service for every page anew. */
    refresh: () => dropMatches(id),
    searchText,
    search: setSearchText,
    order,
    /** The chosen sort still waits for the remaining pages. */
    isSorting,
    sort(picked: MatchOrder) {
      if (picked !== order) setSorting(picked);
    },
  };
}
