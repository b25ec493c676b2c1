import { useEffect, useRef } from 'react';
import { type ListProps, type ListRef, OptimizedAnimatedFlatList } from '@/components';
import type { AnalysisProgress } from '../query/useAnalysisQuery';
import { useAnalysisScroll } from './useAnalysisScroll';

/** As `AnalysisPage`, for a tab whose cards are too many to mount at once. */
export function AnalysisList<Item>({ progress, ...props }: ListProps<Item> & { progress: AnalysisProgress }) {
  const { isLoading, isRefreshing, refresh } = progress;
  const { headerHeight, footRoom, listProps } = useAnalysisScroll();
  const list = useRef<ListRef<Item>>(null);

  useEffect(() => {
    if (isLoading) list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [isLoading]);

  return (
    <OptimizedAnimatedFlatList
      {...listProps}
      innerRef={list}
      isLoading={isLoading}
      refreshing={isRefreshing}
      onRefresh={refresh}
      refreshProgressViewOffset={headerHeight}
      contentContainerStyle={{ paddingHorizontal: 10, paddingTop: headerHeight + 5, paddingBottom: footRoom }}
      {...props}
    />
  );
}
