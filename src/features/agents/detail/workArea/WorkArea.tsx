import { useEffect, useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { NoData, PillButton, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { regionName, type WorkRegion } from '@/core/domain/agents';
import { DemographyTable, PoiTable } from '@/features/analysis';
import type { AgentProfileState } from '../useAgentProfile';
import { AreaTrend } from './AreaTrend';
import { RegionMap } from './RegionMap';

/** The wait before a chosen region's map is built, so that its pill can show the press first. */
const SELECT_DELAY = 100;

interface RegionChoice {
  /** The index of the chosen region in the list. */
  order: number;
  setOrder: (order: number) => void;
}

/** Where the agent works, and what that area is like. */
export function WorkArea({ profile, order, setOrder }: RegionChoice & { profile: AgentProfileState }) {
  const { regions, saleMedian, comparables, comparableLoading } = profile;
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  // After a reload, the agent may have fewer regions.
  const shown = order < regions.length ? order : 0;
  const region = regions[shown];

  if (!region) {
    // On their own page, agents are asked to make valuations, which bring them regions.
    return profile.isOwn ? (
      <NoData text={t.locale.agent_noregion} valuationButton />
    ) : (
      <NoData text={t.locale.agent_noabout} />
    );
  }
  return (
    <>
      <View style={styles.choice}>
        {comparableLoading ? (
          <ActivityIndicator size="small" color={colors.tavorinBlue} />
        ) : (
          <RegionPills regions={regions} order={shown} setOrder={setOrder} />
        )}
      </View>
      <RegionMap key={shown} region={region} listings={comparables?.features} />
      <Text role="heading" size={18} weight="semiBold" style={styles.title}>
        {regionName(region.properties)}
      </Text>
      {saleMedian && <AreaTrend region={region.properties} option={saleMedian} />}
      <View style={[styles.tables, { backgroundColor: colors.backgroundDark }]}>
        <DemographyTable locationObject={region.properties} />
        <PoiTable locationObject={region.properties} />
      </View>
    </>
  );
}

function RegionPills({ regions, order, setOrder }: RegionChoice & { regions: WorkRegion[] }) {
  const { colors } = useThemeContext();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function selectSoon(index: number) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setOrder(index), SELECT_DELAY);
  }

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
      {regions.map(({ properties }, index) => (
        <PillButton
          key={index}
          title={[properties.DistrictName, properties.CountyName].filter(Boolean).join('/')}
          size="small"
          icon={properties.isManuelRegion ? 'tavorin-rocket' : false}
          lineColor={colors.tavorinBlue}
          disabled={index === order}
          onPress={() => selectSoon(index)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  choice: { height: 38, justifyContent: 'center' },
  pills: { alignItems: 'center', paddingHorizontal: 18 },
  title: { marginVertical: 12, marginHorizontal: 18 },
  tables: { gap: 12, padding: 12 },
});
