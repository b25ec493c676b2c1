import { StyleSheet } from 'react-native';
import { AnimatedTabBar, Divider, sharedStyles } from '@/components';
import { useLanguageContext, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import type { AnalysisChoices } from '../screen/choices';
import { isLand, trendRealEstateList } from '../trend/trendOptions';
import { FilterButton, FoldingRow, HeaderRow } from './HeaderRow';

export function TrendRows({ trend }: AnalysisChoices) {
  const { t } = useLanguageContext();
  const { activeLevel } = useMapContext();
  const openFilter = () => trend.setIsFilterOpen(true);
  // For land, the filter lets the user set only the investment sub-tab's budget and, at a point, the radius.
  const hasNothingToSet =
    isLand(trend.realEstate.value) && trend.subTab !== 'investment' && activeLevel !== Levels.Point;

  return (
    <>
      {trend.hasKindRow && (
        <FoldingRow>
          <AnimatedTabBar
            list={trendRealEstateList(t)}
            searchType={trend.realEstate}
            setSearchType={({ value }) => trend.setRealEstate(value)}
            textSize={14}
            showEdgeFade
            containerStyle={styles.kinds}
          />
          <Divider isVertical style={styles.divider} />
          <AnimatedTabBar
            list={trend.statusOptions}
            searchType={{ value: trend.status }}
            setSearchType={({ value }) => trend.setStatus(value)}
            textSize={14}
            showEdgeFade
            containerStyle={styles.statuses}
          />
          <FilterButton onPress={openFilter} isDisabled={hasNothingToSet} />
        </FoldingRow>
      )}
      <HeaderRow>
        <AnimatedTabBar
          list={trend.subTabs}
          searchType={{ value: trend.subTab }}
          setSearchType={({ value }) => trend.setSubTab(value)}
          containerStyle={sharedStyles.flex1}
        />
        {!trend.hasKindRow && <FilterButton onPress={openFilter} />}
      </HeaderRow>
    </>
  );
}

const styles = StyleSheet.create({
  kinds: { flex: 0.9 },
  statuses: { flex: 0.44 },
  divider: { height: 22, marginLeft: 2 },
});
