import { StyleSheet, View } from 'react-native';
import { type ListProps, OptimizedAnimatedFlatList, ShimmerPlaceholder, sharedStyles } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { AlertListItem } from '@/core/records/alert';
import { AlertListCard } from './AlertListCard';
import type { AlertListState } from './useAlertList';

interface AlertListProps
  extends Pick<
    ListProps<AlertListItem>,
    'onRefresh' | 'refreshProgressViewOffset' | 'onScroll' | 'contentContainerStyle'
  > {
  alerts: AlertListState;
}

/** The scrolling list of the alerts in the map's region. */
export function AlertList({ alerts, contentContainerStyle, ...listProps }: AlertListProps) {
  const { rows, isLoading, hasFailed, refresh, cardEvents } = alerts;
  const { t } = useLanguageContext();

  return (
    <OptimizedAnimatedFlatList
      testID="alert-list"
      {...listProps}
      numColumns={1}
      data={rows}
      keyExtractor={({ Id }) => String(Id)}
      renderItem={({ item }) => (
        <View style={sharedStyles.marginBottom10}>
          <AlertListCard item={item} isLoading={isLoading} {...cardEvents} />
        </View>
      )}
      read={{ hasFailed, reload: refresh }}
      isLoading={isLoading}
      loadingComponent={<ShimmerPlaceholder theme="valuationCard" length={4} numColumns={1} />}
      noDataText={t.locale.alarm_region_notfound}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ content: { padding: 10 } });
