import { createContext, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { ReadFailure, RefreshControl } from '@/components';
import type { AnalysisProgress } from '../query/useAnalysisQuery';
import { useAnalysisScroll } from './useAnalysisScroll';

/** Holds the page still, so that a drag across a chart isn't taken for a scroll. */
export const HoldScrollContext = createContext<((isHeld: boolean) => void) | undefined>(undefined);

interface AnalysisPageProps extends PropsWithChildren {
  progress: AnalysisProgress;
  /** Whether there is an answer to show. If so, a failure appears above the cards, and otherwise in their place. */
  hasAnswer: boolean;
  /** Changes when the page shows other content without loading. */
  layoutKey?: string;
}

/** A tab's cards, scrolling under the header. It goes back to its top whenever the tab loads. */
export function AnalysisPage({ progress, hasAnswer, layoutKey, children }: AnalysisPageProps) {
  const { isLoading, isRefreshing, hasFailed, refresh } = progress;
  const { headerHeight, footRoom, listProps } = useAnalysisScroll(layoutKey);
  const page = useRef<Animated.ScrollView>(null);
  const [isHeld, setIsHeld] = useState(false);

  useEffect(() => {
    if (!isLoading) return;
    page.current?.scrollTo({ y: 0 });
    // The loader may replace the chart during a drag. The chart then never reports the drag's end, so the page is
    // released here.
    setIsHeld(false);
  }, [isLoading]);

  return (
    <Animated.ScrollView
      {...listProps}
      ref={page}
      scrollEnabled={!isHeld}
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={refresh} progressViewOffset={headerHeight} />
      }
      contentContainerStyle={[styles.content, { paddingTop: headerHeight + 5, paddingBottom: footRoom }]}
    >
      {hasFailed && <ReadFailure isCompact={hasAnswer} onRetry={refresh} style={styles.failure} />}
      {(hasAnswer || !hasFailed) && <HoldScrollContext value={setIsHeld}>{children}</HoldScrollContext>}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 10, gap: 10 }, failure: { marginVertical: 0 } });
