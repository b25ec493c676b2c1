import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ChartReadOut, TavorinChart, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { formatLocaleNumber, formatTime } from '@/core/format';
import type { AgentRegionProperties } from '@/core/records/agent';
import type { TrendMonthRow } from '@/core/records/trend';
import { useRequest } from '@/core/requests';
import { getTrendIndex, middleOfMonth, monthOfRow } from '@/features/analysis';
import type { SaleMedianOption } from '../regions';
import { areaTrendAddress, fetchAreaTrend } from './api';

/** A chart of the index of sale prices in a region's county. Shows nothing while there is no index. */
export function AreaTrend({ region, option }: { region: AgentRegionProperties; option: SaleMedianOption }) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  const address = areaTrendAddress(region, option.category);
  const { data, isLoading } = useRequest((signal) => fetchAreaTrend(address, signal), {
    key: address,
    keepPreviousData: true,
  });
  const label = t.locale[option.label];

  if (!data?.Trend?.length) return null;
  return (
    <View testID="area-trend" style={[styles.card, { backgroundColor: colors.backgroundSecond }]}>
      {isLoading ? (
        <>
          <Text size={13} color={colors.textLight} style={styles.label}>
            {label}
          </Text>
          <ActivityIndicator size="large" color={colors.textLight} style={StyleSheet.absoluteFill} />
        </>
      ) : (
        <IndexChart rows={data.Trend} label={label} />
      )}
    </View>
  );
}

function IndexChart({ rows, label }: { rows: TrendMonthRow[]; label: string }) {
  const { t, language } = useLanguageContext();
  const lastMonth = getTrendIndex(rows);
  const todayIndex = lastMonth < 0 ? rows.length - 1 : lastMonth;
  const [activeIndex, setActiveIndex] = useState(todayIndex);
  const active = rows[activeIndex];

  return (
    <>
      {active && (
        <ChartReadOut
          floatsAt="top"
          title={formatTime(language, middleOfMonth(monthOfRow(active)), 'MMMM YYYY')}
          value={
            typeof active.IndexSale === 'number'
              ? `${formatLocaleNumber(active.IndexSale, language.isoCode)} ${t.locale.points}`
              : '-'
          }
          caption={label}
        />
      )}
      <TavorinChart
        data={rows.map(({ IndexSale }) => IndexSale)}
        gridMin
        todayIndex={todayIndex}
        activeIndex={activeIndex}
        setActiveIndex={setActiveIndex}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { height: 240, justifyContent: 'flex-end', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  label: { position: 'absolute', top: 14, left: 14 },
});
