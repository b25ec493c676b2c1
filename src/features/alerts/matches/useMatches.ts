import { useEffect, useEffectEvent, useState } from 'react';
import { useLingering, usePagedRequest } from '@/core/requests';
import { type AlertId, dropMatches, fetchMatches, onMatchesDropped } from '../api';
import { MatchOrder, shownMatches } from './matchRows';

/**
 * An alert's matches. The search and the sort work on the rows loaded so far, and no further page loads while either
 * applies. A refresh keeps the search but ends the sort: the rows are then in the service's order, which counts as the
 * newest first.
 */
export function useMatches(id: AlertId) {
  const [searchText, setSearchText] = useState('');
  const [sorting, setSorting] = useState<MatchOrder>();
  const order = sorting ?? MatchOrder.Newest;

  const paged = usePagedRequest((page, signal) => fetchMatches(id, page, signal), {
    idOf: ({ TavorinId }) => TavorinId,
  });
  const loaded = paged.isRefreshing ? [] : paged.rows;

  function reload() {
    setSorting(undefined);
    void paged.reload();
  }

  const onDropped = useEffectEvent((droppedId: AlertId) => String(droppedId) === String(id) && reload());
  useEffect(() => onMatchesDropped((droppedId) => onDropped(droppedId)), []);

  return {
    rows: shownMatches(loaded, searchText, sorting),
    isLoading: useLingering(paged.isLoading || paged.isRefreshing || paged.isLoadingMore),
    isRefreshing: paged.isRefreshing,
    loadMore: searchText || sorting ? undefined : paged.loadMore,
    hasFailed: paged.hasFailed,
    hasNextPageFailed: paged.hasNextPageFailed,
    /** Starts again at the first page, which may come from the day's cache. */
    reload,
    /** Asks the service for every page anew. */
    refresh: () => dropMatches(id),
    searchText,
    search: setSearchText,
    order,
    sort(picked: MatchOrder) {
      if (picked !== order) setSorting(picked);
    },
  };
}
