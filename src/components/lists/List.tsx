import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { createContext, type ReactElement, type ReactNode, type Ref, use, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { sharedStyles } from '../styles/sharedStyles';
import { cellPadding } from './columns';
import { Grid } from './Grid';
import { ListFooter } from './ListFooter';
import { NoData } from './NoData';
import { ReadFailure } from './ReadFailure';
import { RefreshControl } from './RefreshControl';
import type { Columns } from './useColumns';

// The animated version of the list loses the type of its items, so the type is restored here.
const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as unknown as typeof FlashList;

export type ListRef<Item> = FlashListRef<Item>;

type OwnProps =
  'style' | 'onScroll' | 'numColumns' | 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent';

/** Rows are recycled. A row that has state must reset it when its item changes. */
export interface ListProps<Item> extends Omit<FlashListProps<Item>, OwnProps> {
  innerRef?: Ref<ListRef<Item>>;
  style?: StyleProp<ViewStyle>;
  /** A plain scroll handler, or one that runs on the UI thread. */
  onScroll?: FlashListProps<Item>['onScroll'] | ScrollHandlerProcessed;
  /** A page is being fetched. */
  isLoading?: boolean;
  /** Whether the last page is loaded. Until then the footer shows a spinner. Undefined for a list without pages. */
  isEnd?: boolean;
  /** The state of the request, from `useRequest` or `usePagedRequest`. After a failure, the user can try again. */
  read?: { hasFailed: boolean; reload: () => unknown; hasNextPageFailed?: boolean; loadMore?: () => unknown };
  /** Style of the strip that reports a failure. It needs margins in a list whose rows reach the edges. */
  failureStyle?: StyleProp<ViewStyle>;
  refreshProgressViewOffset?: number;
  /** Set it to false to suspend the pull to refresh. Removing `onRefresh` instead would create the scroll view anew. */
  isRefreshEnabled?: boolean;
  noDataText?: string;
  /** What an empty list shows while it loads; a spinner by default. */
  loadingComponent?: ReactNode;
  disableBackButtonOnNoData?: boolean;
  /** Content that stays at the top, from edge to edge, while the rows scroll under it. */
  stickyHeader?: ReactNode;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  /** Shown in place of both the loading and the empty state. A failure still shows as usual. */
  ListEmptyComponent?: ReactElement | null;
}

const ColumnsContext = createContext<Columns>({ count: 1, gap: 0 });

function Cell({ index, style, ...props }: ViewProps & { index: number }) {
  const { count, gap } = use(ColumnsContext);
  return <View {...props} style={[style, cellPadding(index, count, gap)]} />;
}

/** The base of all record lists. With `scrollEnabled` off it is a plain grid, for use inside another scroll view. */
export function List<Item>({
  columns,
  innerRef,
  style,
  contentContainerStyle,
  isLoading = false,
  isEnd,
  read,
  failureStyle,
  refreshing,
  onRefresh,
  refreshProgressViewOffset,
  isRefreshEnabled = true,
  noDataText,
  loadingComponent,
  disableBackButtonOnNoData = false,
  stickyHeader,
  onEndReached,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  ...props
}: ListProps<Item> & { columns: Columns }) {
  const [stickyHeight, setStickyHeight] = useState(0);
  const items = props.data ?? [];
  const isEmpty = items.length === 0;
  const topSpace = stickyHeader ? stickyHeight : 0;

  const failure = read?.hasFailed ? (
    <ReadFailure isCompact={!isEmpty} onRetry={read.reload} style={failureStyle} />
  ) : null;
  const pageFailure =
    read?.hasNextPageFailed && read.loadMore ? (
      <ReadFailure isCompact onRetry={read.loadMore} style={failureStyle} />
    ) : null;

  const header = (
    <>
      {ListHeaderComponent}
      {!isEmpty && failure}
    </>
  );
  const footer =
    pageFailure ?? ListFooterComponent ?? (isEnd === false && !(isEmpty && failure) ? <ListFooter /> : null);
  const empty = failure ?? ListEmptyComponent ?? (
    <EmptyState
      isLoading={isLoading || !!refreshing}
      loadingComponent={loadingComponent}
      text={noDataText}
      backButton={!disableBackButtonOnNoData}
    />
  );

  if (props.scrollEnabled === false) {
    return (
      <View testID={props.testID} style={style}>
        {stickyHeader}
        <View style={contentContainerStyle}>
          {header}
          <Grid
            items={items}
            columns={columns}
            renderItem={(item, index) => props.renderItem?.({ item, index, target: 'Cell' })}
            keyOf={props.keyExtractor}
            Separator={props.ItemSeparatorComponent}
          />
          {isEmpty && empty}
          {footer}
        </View>
      </View>
    );
  }

  return (
    <View style={[sharedStyles.flex1, style]}>
      <ColumnsContext value={columns}>
        <AnimatedFlashList
          scrollEventThrottle={16}
          onEndReachedThreshold={0.4}
          keyboardShouldPersistTaps="handled"
          // Otherwise rows that a refresh adds at the start would stay hidden above the top edge.
          maintainVisibleContentPosition={{ disabled: true }}
          {...props}
          ref={innerRef}
          numColumns={columns.count}
          CellRendererComponent={Cell}
          contentContainerStyle={[isEmpty && sharedStyles.flexGrow1, contentContainerStyle]}
          onEndReached={isEmpty || pageFailure ? undefined : onEndReached}
          refreshControl={
            onRefresh ? (
              <RefreshControl
                refreshing={!!refreshing}
                enabled={isRefreshEnabled}
                onRefresh={onRefresh}
                progressViewOffset={refreshProgressViewOffset ?? topSpace}
              />
            ) : undefined
          }
          ListHeaderComponent={<View style={{ paddingTop: topSpace }}>{header}</View>}
          ListFooterComponent={footer}
          ListEmptyComponent={empty}
        />
      </ColumnsContext>
      {stickyHeader && (
        <View style={styles.sticky} onLayout={({ nativeEvent }) => setStickyHeight(nativeEvent.layout.height)}>
          {stickyHeader}
        </View>
      )}
    </View>
  );
}

interface EmptyStateProps {
  isLoading: boolean;
  loadingComponent: ReactNode;
  text?: string;
  backButton: boolean;
}

function EmptyState({ isLoading, loadingComponent, text, backButton }: EmptyStateProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  if (!isLoading) return <NoData text={text || t.locale.alarm_not_found1} backButton={backButton} />;
  return <View style={sharedStyles.gap10}>{loadingComponent ?? <ActivityIndicator color={colors.textLight} />}</View>;
}

const styles = StyleSheet.create({ sticky: { position: 'absolute', top: 0, left: 0, right: 0 } });
