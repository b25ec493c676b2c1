import { useEffect, useState } from 'react';
import { useMapContext } from '@/contexts';
import { listingMarkers } from '@/core/domain/listings';
import { Levels } from '@/core/reference';
import { usePagedRequest } from '@/core/requests';
import { progressOf } from '../query/useAnalysisQuery';
import { useAnalysisTrigger, useMapProgress } from '../query/useAnalysisTrigger';
import { useTabEvent } from '../query/useTabEvent';
import { type ComparableQuery, fetchComparables } from './api';
import { type ComparablePage, type ComparableRow, comparablePage, rowLimit, withTitle } from './comparablePages';
import { type ComparableChoices, NO_COUNTS } from './useComparableChoices';

const NO_ROWS: readonly ComparableRow[] = [];

/**
 * The listings around the map's point or in the drawn polygon, page by page, and of these the ones that the user
 * searches for. Their counts go to the header.
 */
export function useComparables(
  query: ComparableQuery | undefined,
  { searchText, source, counts, setCounts }: ComparableChoices,
) {
  const { activeLevel, updateMarkers } = useMapContext();
  const trigger = useAnalysisTrigger(query);
  const reportTab = useTabEvent('comparable');
  const isSearched = searchText.trim() !== '';
  /** The rows of the page that was loaded last, but for those that only a search has loaded. */
  const [latest, setLatest] = useState<readonly ComparableRow[]>();

  async function getComparable(page: number, signal: AbortSignal) {
    if (!query) return null;
    const answer = await fetchComparables(query, page, { signal, clearCache: page === 1 && trigger.isRefresh });
    return answer && comparablePage(answer, page);
  }

  function publish(loaded: ComparablePage, page: number) {
    // A refresh keeps the counts, unless the load before it brought none.
    if (page === 1 && (!trigger.isRefresh || counts.all === 0)) setCounts(loaded.counts);
    if (page === 1 || (loaded.rows.length > 0 && !isSearched)) setLatest(loaded.rows);
    reportTab();
  }

  const request = usePagedRequest(getComparable, {
    ...trigger.options,
    idOf: ({ TavorinId }) => TavorinId,
    onSuccess: publish,
  });
  useMapProgress(request.isLoading || request.isLoadingMore);

  // The counts are cleared together with the rows that they belong to.
  const hasNothing = !request.lastPage;
  useEffect(() => {
    if (hasNothing) setCounts(NO_COUNTS);
  }, [hasNothing, setCounts]);

  const progress = progressOf(trigger, request, !!request.lastPage);
  const { hasNextPageFailed, loadMore } = request;
  const hasMore = request.hasMore && request.rows.length < rowLimit(counts, source);
  const rows = progress.isLoading ? NO_ROWS : withTitle(request.rows, searchText);

  // A search covers all pages, so it loads those that are missing.
  const isSearching = isSearched && hasMore && !hasNextPageFailed && !progress.isLoading;
  useEffect(() => {
    if (isSearching) void loadMore();
  }, [isSearching, request.rows, loadMore]);

  // The map shows the latest page only, or what the search has found.
  const isAtPoint = activeLevel === Levels.Point || activeLevel === Levels.Parcel;
  const found = progress.isLoading || isSearching ? undefined : rows;
  const pinned = isSearched ? found : latest;
  useEffect(() => {
    if (isAtPoint && pinned) updateMarkers({ group: 'comparable', markers: listingMarkers(pinned) }, { replace: true });
  }, [isAtPoint, pinned, updateMarkers]);

  // A search that was cut off before it found anything can't say that there is nothing.
  const isCutOff = hasNextPageFailed && rows.length === 0;
  return {
    progress: {
      ...progress,
      isLoading: progress.isLoading || (isSearching && rows.length === 0),
      hasFailed: progress.hasFailed || isCutOff,
    },
    rows,
    hasNextPageFailed: hasNextPageFailed && !isCutOff,
    hasMore,
    loadMore,
  };
}
