import { StyleSheet, View } from 'react-native';
import { AnimatedTabBar, Filter, SearchInput, sharedStyles } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { AlertList, alertKindPills, useAlertList } from '@/features/alerts';
import { FilterContactField } from '@/features/contacts';
import type { AlertChoices } from './choices';
import { ControlsRow, FOLDING_ROW_HEIGHT, StickyHeader } from './StickyHeader';
import { useHubScroll } from './useHubScroll';

const KIND_ROW_HEIGHT = 50;

export function AlertsTab({ choices, mayRefresh }: { choices: AlertChoices; mayRefresh: boolean }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { search, kind, setKind, filter, setFilter } = choices;
  const alerts = useAlertList({ searchText: search.text, kind, filter });
  const scroll = useHubScroll(FOLDING_ROW_HEIGHT + KIND_ROW_HEIGHT);

  return (
    <>
      <StickyHeader>
        <ControlsRow>
          <SearchInput
            value={search.typed}
            onChangeText={search.type}
            editable={!alerts.isLoading}
            containerStyle={sharedStyles.flex1}
          />
        </ControlsRow>
        <View style={styles.kindRow}>
          <AnimatedTabBar
            list={alertKindPills(t)}
            searchType={{ value: kind }}
            setSearchType={({ value }) => setKind(value)}
            lineColor={colors.tavorinRed}
            containerStyle={sharedStyles.flex1}
          />
          <Filter options={filter} setOptions={setFilter} sort={false} ContactField={FilterContactField} />
        </View>
      </StickyHeader>
      <AlertList alerts={alerts} onRefresh={() => mayRefresh && alerts.refresh()} {...scroll} />
    </>
  );
}

const styles = StyleSheet.create({
  kindRow: { height: KIND_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10 },
});
