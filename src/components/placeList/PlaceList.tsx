import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import type { FilterOptions } from '@/core/filters';
import type { SelectOption } from '@/core/options';
import { Filter, type FilterProps } from '../controls/filter/Filter';
import { useScrollAnimation } from '../controls/scroll/useScrollAnimation';
import { Icon } from '../icons/Icon';
import type { ListRef } from '../lists/List';
import { OptimizedAnimatedFlatList } from '../lists/OptimizedAnimatedFlatList';
import { ShimmerPlaceholder, type ShimmerTheme } from '../skeleton/ShimmerPlaceholder';
import { StableBlurView } from '../surfaces/StableBlurView';
import { AnimatedTabBar, type AnimatedTabBarProps } from '../tabBar/AnimatedTabBar';
import type { PlaceListState } from './usePlaceList';

/** Space below the last row, which keeps it clear of the tab bar and the speed dial. */
const FOOT_ROOM = 125;
const PLACEHOLDERS = 20;

interface PlaceListProps<Row, Tab extends SelectOption, Options extends FilterOptions> {
  list: PlaceListState<Row>;
  /** The tabs of the bar that stays above the rows. The filter is beside them. */
  tabs: AnimatedTabBarProps<Tab>;
  filter: FilterProps<Options>;
  barHeight?: number;
  renderRow(row: Row, index: number): ReactNode;
  placeholder: ShimmerTheme;
  noDataText: string;
  testID?: string;
}

/** Shows the rows of `usePlaceList` as the main list of a bottom tab. */
export function PlaceList<Row, Tab extends SelectOption, Options extends FilterOptions>({
  list,
  tabs,
  filter,
  barHeight = 50,
  renderRow,
  placeholder,
  ...props
}: PlaceListProps<Row, Tab, Options>) {
  const { rows, idOf, isLoading, isRefreshing, hasMore, loadMore, refresh } = list;
  const { colors } = useThemeContext();
  const { bottom } = useSafeAreaInsets();
  const { scrollHandler } = useScrollAnimation();
  const view = useRef<ListRef<Row>>(null);

  useEffect(() => {
    if (!isLoading) return;
    const frame = requestAnimationFrame(() => view.current?.scrollToOffset({ offset: 0, animated: true }));
    return () => cancelAnimationFrame(frame);
  }, [isLoading]);

  return (
    <OptimizedAnimatedFlatList
      {...props}
      innerRef={view}
      data={rows}
      keyExtractor={(row) => String(idOf(row))}
      renderItem={({ item, index }) => <View style={styles.row}>{renderRow(item, index)}</View>}
      read={list}
      isLoading={isLoading}
      isEnd={!hasMore}
      onEndReached={loadMore}
      refreshing={isRefreshing}
      onRefresh={refresh}
      onScroll={scrollHandler}
      loadingComponent={<ShimmerPlaceholder theme={placeholder} length={PLACEHOLDERS} />}
      contentContainerStyle={{ paddingHorizontal: 12, paddingTop: 5, paddingBottom: bottom + FOOT_ROOM }}
      stickyHeader={
        <StableBlurView tintAlpha="80" style={[styles.bar, { height: barHeight }]}>
          <AnimatedTabBar {...tabs} containerStyle={styles.tabs} />
          <Filter {...filter}>
            <View style={styles.filter}>
              <Icon name="filter" size={17} color={colors.text} />
            </View>
          </Filter>
        </StableBlurView>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingBottom: 10 },
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 5 },
  tabs: { flex: 1 },
  filter: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
