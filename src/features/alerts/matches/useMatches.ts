import { useEffect, useEffectEvent, useState } from 'react';
import { useLingering, usePagedRequest } from '@/core/requests';
import { type AlertId, dropMatches, fetchMatches, onMatchesDropped } from '../api';
import { MatchOrder, shownMatches } from './matchRows';

/**
 * An alert's matches. The search and the sort work on the rows loaded so far, and no further page loads while either
 * applies. Picking an order sorts the rows that are shown. A new search or a refresh returns to the service's order.
 */
export function useMatches(id: AlertId) {
  const [searchText, setSearchText] = useState('');
  const [order, setOrder] = useState<MatchOrder>(MatchOrder.Newest);
  const [isSorted, setIsSorted] = useState(false);

  const paged = usePagedRequest((page, signal) => fetchMatches(id, page, signal), {
    idOf: ({ TavorinId }) => TavorinId,
  });
  const loaded = paged.isRefreshing ? [] : paged.rows;

  function reload() {
    setIsSorted(false);
    void paged.reload();
  }

  const onDropped = useEffectEvent((droppedId: AlertId) => String(droppedId) === String(id) && reload());
  useEffect(() => onMatchesDropped((droppedId) => onDropped(droppedId)), []);

  return {
    rows: shownMatches(loaded, searchText, isSorted ? order : undefined),
    isLoading: useLingering(paged.isLoading || paged.isRefreshing || paged.isLoadingMore),
    isRefreshing: paged.isRefreshing,
    loadMore: searchText || isSorted ? undefined : paged.loadMore,
    hasFailed: paged.hasFailed,
    hasNextPageFailed: paged.hasNextPageFailed,
    /** Starts again at the first page, which may come from the day's cache. */
    reload,
    /** Asks the service for every page anew. */
    refresh: () => dropMatches(id),
    searchText,
    order,

    search(text: string) {
      setSearchText(text);
      setIsSorted(false);
    },

    sort(picked: MatchOrder) {
      if (picked === order) return;
      setOrder(picked);
      setIsSorted(true);
    },
  };
}
