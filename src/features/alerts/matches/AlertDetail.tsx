import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AnimatedFlatList,
  BottomActionButtonList,
  CircleButton,
  ComparableCard,
  Layout,
  ListFooter,
  ShimmerPlaceholder,
  sharedStyles,
  useListingSelection,
} from '@/components';
import { useContactsContext, useLanguageContext, useMapContext } from '@/contexts';
import {
  navigate,
  navigateOverWizard,
  type ScreenParams,
  useScreenParams,
  useSetScreenParams,
} from '@/core/navigation';
import { bottomTab } from '@/core/options';
import type { ShareableListing } from '@/core/records/contact';
import { onAlertSaved } from '../api';
import { MatchControls } from './MatchControls';
import { useMatches } from './useMatches';

export function AlertDetail() {
  const params = useScreenParams('AlertDetail');
  // A push message about another alert changes the parameters of the open screen, which then has to start afresh.
  return <Matches key={params.id} {...params} />;
}

function Matches({ id, name, isRealtorRegion }: ScreenParams['AlertDetail']) {
  const { t } = useLanguageContext();
  const { setActiveTab } = useMapContext();
  const { showContactShareSheet } = useContactsContext();
  const { rows, isLoading, ...matches } = useMatches(id);
  const { selection, selectionProps, deselect } = useListingSelection();

  // The name came with the route. If the user edits the alert from here, the title has to follow.
  const setParams = useSetScreenParams('AlertDetail');
  useEffect(
    () => onAlertSaved(({ Id, Name }) => String(Id) === String(id) && setParams({ name: Name })),
    [id, setParams],
  );

  const claimMap = useEffectEvent(() => setActiveTab(bottomTab(t, 'analysis')));
  useEffect(() => claimMap(), []);

  function endSelection(listings: readonly ShareableListing[]) {
    deselect(listings);
    matches.reload();
  }

  function openMap() {
    if (rows.length > 0) navigate('AlertMap', { listings: rows, name });
  }

  const buttons = () => (
    <View style={styles.buttons}>
      {!isRealtorRegion && !matches.isGone && (
        <CircleButton iconName="edit" iconSize={20} onPress={() => navigateOverWizard('AlertEdit', { id })} />
      )}
      <CircleButton iconName="panel-map" iconSize={20} label={t.locale.layout_menu_locations} onPress={openMap} />
    </View>
  );

  return (
    <Layout header={{ left: 'back', title: name, right: buttons }}>
      <AnimatedFlatList
        testID="alert-matches"
        data={rows}
        keyExtractor={({ TavorinId }) => String(TavorinId)}
        renderItem={({ item }) => (
          <View style={sharedStyles.marginBottom10}>
            <ComparableCard item={item} isComparableCard listMode {...selectionProps(item)} />
          </View>
        )}
        stickyHeader={
          <MatchControls
            searchText={matches.searchText}
            onSearch={matches.search}
            order={matches.order}
            onSort={matches.sort}
            isSorting={matches.isSorting}
          />
        }
        read={matches}
        isLoading={isLoading}
        onEndReached={isLoading ? undefined : matches.loadMore}
        refreshing={matches.isRefreshing}
        onRefresh={matches.refresh}
        loadingComponent={<ShimmerPlaceholder theme="valuationCard" length={8} numColumns={1} />}
        ListFooterComponent={<View style={styles.end}>{isLoading && rows.length > 0 && <ListFooter />}</View>}
        disableBackButtonOnNoData
        contentContainerStyle={styles.content}
      />
      {selection.length > 0 && (
        <BottomActionButtonList
          type="secondary"
          positionLeft
          onCancel={() => endSelection(selection)}
          onPress={() => showContactShareSheet(selection, { onClear: endSelection })}
        >
          {`${selection.length} ${t.locale.selected}`}
        </BottomActionButtonList>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  content: { padding: 10 },
  end: { minHeight: 100 },
});
