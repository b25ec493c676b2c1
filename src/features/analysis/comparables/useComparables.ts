import { useEffect } from 'react';
import { useMapContext } from '@/contexts';
import { listingMarkers } from '@/core/domain/listings';
import { Levels } from '@/core/reference';
import { usePagedRequest } from '@/core/requests';
import { progressOf } from '../query/useAnalysisQuery';
import { useAnalysisTrigger, useMapProgress } from '../query/useAnalysisTrigger';
import { useTabEvent } from '../query/useTabEvent';
import { type ComparableQuery, fetchComparables } from './api';
import { type ComparablePage, type ComparableRow, comparablePage, rowLimit } from './comparablePages';
import { type ComparableChoices, NO_COUNTS } from './useComparableChoices';

const NO_ROWS: readonly ComparableRow[] = [];

/** The listings around the map's point or in the drawn polygon, page by page. Their counts go to the header. */
export function useComparables(query: ComparableQuery | undefined, { source, counts, setCounts }: ComparableChoices) {
  const { activeLevel, updateMarkers } = useMapContext();
  const trigger = useAnalysisTrigger(query);
  const reportTab = useTabEvent('comparable');

  async function getComparable(page: number, signal: AbortSignal) {
    if (!query) return null;
    const answer = await fetchComparables(query, page, { signal, clearCache: page === 1 && trigger.isRefresh });
    return answer && comparablePage(answer, page);
  }

  function publish(loaded: ComparablePage, page: number) {
    // A refresh keeps the counts, unless the load before it brought none.
    if (page === 1 && (!trigger.isRefresh || counts.all === 0)) setCounts(loaded.counts);

    const isAtPoint = activeLevel === Levels.Point || activeLevel === Levels.Parcel;
    if (isAtPoint && (page === 1 || loaded.rows.length > 0)) {
      // The map shows the markers of the latest page only.
      const markers = listingMarkers(loaded.rows);
      updateMarkers({ group: 'comparable', markers }, { replace: true });
    }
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
  return {
    progress,
    rows: progress.isLoading ? NO_ROWS : request.rows,
    hasNextPageFailed: request.hasNextPageFailed,
    hasMore: request.hasMore && request.rows.length < rowLimit(counts, source),
    loadMore: request.loadMore,
  };
}
