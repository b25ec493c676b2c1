import { useMapContext } from '@/contexts';
import { listingMarkers } from '@/core/listings';
import { Levels } from '@/core/reference';
import { usePagedRequest } from '@/core/requests';
import type { AnalysisProgress } from '../query/useAnalysisQuery';
import { useAnalysisTrigger, useMapProgress } from '../query/useAnalysisTrigger';
import { useTabEvent } from '../query/useTabEvent';
import { type ComparableQuery, fetchComparables } from './api';
import { type ComparablePage, comparablePage, rowLimit } from './comparablePages';
import { type ComparableChoices, NO_COUNTS } from './useComparableChoices';

/** The listings around the map's point, page by page. It counts them for the header and marks them on the map. */
export function useComparables(query: ComparableQuery | undefined, { source, counts, setCounts }: ComparableChoices) {
  const { activeLevel, updateMarkers } = useMapContext();
  const trigger = useAnalysisTrigger(query);
  const reportTab = useTabEvent('comparable');

  async function getComparable(page: number, signal: AbortSignal) {
    if (!query) return null;
    const isFirst = page === 1;
    if (isFirst && !trigger.isRefresh) setCounts(NO_COUNTS);
    const answer = await fetchComparables(query, page, { signal, clearCache: isFirst && trigger.isRefresh });
    return comparablePage(answer, page);
  }

  function publish(loaded: ComparablePage, page: number) {
    // A refresh keeps the counts, unless the load before it brought none.
    if (page === 1 && (!trigger.isRefresh || counts.all === 0)) setCounts(loaded.counts);

    const isAtPoint = activeLevel === Levels.Point || activeLevel === Levels.Parcel;
    if (isAtPoint && (page === 1 || loaded.rows.length > 0)) {
      const markers = listingMarkers(loaded.rows);
      updateMarkers({ group: 'comparable', markers }, { replace: true });
    }
    reportTab();
  }

  const request = usePagedRequest(getComparable, {
    ...trigger.options,
    // The cards stay while the page that one of them opened slides over them.
    keepPreviousData: true,
    idOf: ({ TavorinId }) => TavorinId,
    onSuccess: publish,
  });
  useMapProgress(request.isLoading || request.isLoadingMore);

  const progress: AnalysisProgress = {
    isLoading: request.isLoading || (!trigger.isLive && !request.lastPage),
    isRefreshing: request.isLoading && trigger.isRefresh,
    refresh: trigger.refresh,
  };
  return {
    progress,
    rows: query && !progress.isLoading ? request.rows : [],
    hasMore: request.hasMore && request.rows.length < rowLimit(counts, source),
    loadMore: request.loadMore,
  };
}
