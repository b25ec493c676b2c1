/*
 * Connects the progress of a tab's request to a scrolling list of cards. Pulling down and retrying
 * after a failure both call the same `refresh`, while `paging` brings what the list needs to load
 * further pages. The caller's props are spread after those of `useAnalysisScroll`, so they win
 * where both set the same one.
 */
import { useEffect, useRef } from 'react';
import { type ListProps, type ListRef, OptimizedAnimatedFlatList } from '@/components';
import type { AnalysisProgress } from '../query/useAnalysisQuery';
import { useAnalysisScroll } from './useAnalysisScroll';

type AnalysisListProps<Item> = ListProps<Item> & {
  progress: AnalysisProgress;
  paging: { hasNextPageFailed: boolean; loadMore(): unknown };
};

/** As `AnalysisPage`, for a tab whose cards are too many to mount at once. */
export function AnalysisList<Item>({ progress, paging, ...props }: AnalysisListProps<Item>) {
  const { isLoading, isRefreshing, hasFailed, refresh } = progress;
  const { headerHeight, footRoom, listProps } = useAnalysisScroll();
  const list = useRef<ListRef<Item>>(null);

  useEffect(() => {
    // Runs when loading starts, not when it ends, so the user keeps their position once the answer
    // is in.
    if (isLoading) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [isLoading]);

  return (
    <OptimizedAnimatedFlatList
      {...listProps}
      {...props}
      innerRef={list}
      isLoading={isLoading}
      read={{ ...paging, hasFailed, reload: refresh }}
      refreshing={isRefreshing}
      onRefresh={refresh}
      refreshProgressViewOffset={headerHeight}
      contentContainerStyle={{ paddingHorizontal: 10, paddingTop: headerHeight + 5, paddingBottom: footRoom }}
    />
  );
}
