/*
 * Loads the demography of the place on the map and draws its yearly sales as one line per kind of
 * sale, with a legend that switches lines on and off. RealizedTransactions handles the request and
 * passes the figures to SalesCard, which holds the hidden series. The finger's position on the
 * chart is shared through ScrubProvider: the chart sets it, and ActiveYear and ActiveCount read it
 * to show the matching year and counts.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NoData, Panel, ReadFailure, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext } from '@/contexts';
import { formatPiece } from '@/core/format';
import type { DemographyFigures } from '@/core/records/demography';
import { useRequest } from '@/core/requests';
import { fetchDemography } from '../../demography/api';
import { idsByLevel } from '../../query/idsByLevel';
import { useMapPlace } from '../../query/mapPlace';
import { CardNote, FlushPanel } from '../../screen/cardParts';
import { ScrubbedChart, ScrubProvider, useScrubbed } from '../scrubbing';
import { SALES_YEARS, type SalesSeries, salesByYear, salesSeries } from './salesSeries';

/**
 * The index of 2023. It stands in for today on the chart and is the year shown while no finger is
 * down.
 */
const LAST_YEAR = SALES_YEARS.length - 1;

/** The land registry's yearly numbers of sales, which come with the demography. */
export function RealizedTransactions() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { radius } = useMapContext();
  // Used for the fetch and as its key, so the radius is part of what identifies the request.
  const ids = idsByLevel(useMapPlace(), { withFirstChild: true, withPoint: { radius } });
  const { data, isLoading, hasFailed, reload } = useRequest((signal) => fetchDemography(ids, signal), {
    key: ids,
    onError: (error) => console.warn('Error during getStats decryption:', error),
  });

  if (isLoading) {
    return (
      <Panel>
        <ActivityIndicator color={colors.textLight} />
      </Panel>
    );
  }
  if (hasFailed) return <ReadFailure onRetry={reload} />;
  // An answer can arrive without demography, which is treated as no data and not as a failure.
  return data?.Demography ? (
    <SalesCard figures={data.Demography} />
  ) : (
    <NoData backButton text={t.locale.alarm_not_found1} />
  );
}

function SalesCard({ figures }: { figures: DemographyFigures }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  // Holds the hidden series rather than the shown ones, so that it starts empty with all lines
  // visible. Series are compared by identity, which works because they are the constant objects of
  // salesSeries.
  const [hidden, setHidden] = useState<readonly SalesSeries[]>([]);
  // Filters the full list, so a line that is switched on again returns to its old place in the
  // order.
  const shown = salesSeries.filter((series) => !hidden.includes(series));

  function toggle(series: SalesSeries) {
    setHidden(hidden.includes(series) ? hidden.filter((other) => other !== series) : [...hidden, series]);
  }

  // The provider has to enclose the chart and its readers; outside it they would stay on the last
  // year. Data and colours are both mapped from the shown series, so each line keeps its colour
  // when another is hidden. The legend lists hidden series too, struck through but still with
  // their counts.
  return (
    <ScrubProvider>
      <FlushPanel>
        <ActiveYear />
        <ScrubbedChart
          multipleMode
          data={shown.map((series) => salesByYear(figures, series))}
          colorList={shown.map(({ color }) => colors[color])}
          todayIndex={LAST_YEAR}
        />
        <View style={styles.legend}>
          {salesSeries.map((series) => (
            <TouchableOpacity
              key={series.kind}
              role="checkbox"
              aria-checked={shown.includes(series)}
              hitSlop={4}
              onPress={() => toggle(series)}
              style={styles.entry}
            >
              <View style={[styles.dot, { backgroundColor: colors[series.color] }]} />
              <View style={sharedStyles.flex1}>
                <Text
                  size={14}
                  color={colors.textLight}
                  numberOfLines={2}
                  style={hidden.includes(series) && styles.struck}
                >
                  {t.locale[series.legend]}
                </Text>
                <ActiveCount counts={salesByYear(figures, series)} />
              </View>
            </TouchableOpacity>
          ))}
          <CardNote>{t.locale.tkgm}</CardNote>
        </View>
      </FlushPanel>
    </ScrubProvider>
  );
}

function ActiveYear() {
  // The first point has index 0, which ?? keeps; with || it would jump to the last year.
  const index = useScrubbed() ?? LAST_YEAR;

  return (
    <Text role="heading" size={22} weight="semiBold" style={styles.year}>
      {SALES_YEARS[index]}
    </Text>
  );
}

function ActiveCount({ counts }: { counts: (number | null | undefined)[] }) {
  const { t, language } = useLanguageContext();
  // The position in counts is a position in SALES_YEARS, as salesByYear returns one entry per
  // year.
  const count = counts[useScrubbed() ?? LAST_YEAR];

  // A count of 0 is shown as a dash, just like a missing one.
  return (
    <Text weight="semiBold">
      {count ? `${formatPiece(count, language.value)} ${t.locale.demographics_piece}` : '-'}
    </Text>
  );
}

const styles = StyleSheet.create({
  year: { padding: 15, paddingBottom: 5 },
  legend: { padding: 15, gap: 12 },
  entry: { flexDirection: 'row', gap: 10 },
  dot: { width: 12, height: 12, borderRadius: 6, marginTop: 3 },
  struck: { textDecorationLine: 'line-through' },
});
