import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, Panel, Select, sharedStyles, Text } from '@/components';
import { useDataContext, useLanguageContext } from '@/contexts';
import { CardNote } from '../../screen/cardParts';
import { figureText, useNotation } from '../notation';
import { useScrubbed } from '../scrubbing';
import { monthOfRow } from '../trendMonths';
import { ChangeRow } from './ChangeRow';
import {
  type CurrencyPair,
  currencyLabels,
  getDatedCurrency,
  initialPair,
  type RatesOfMonth,
  rangeLabel,
  rateChange,
  todayText,
} from './currencyComparison';
import type { Period, TrendSeries } from './trendSeries';

interface CurrencyCardProps {
  series: TrendSeries;
  period: Period;
  thisMonth: number;
}

/** How an exchange rate moved over the same time as the chart. */
export function CurrencyCard({ series, period, thisMonth }: CurrencyCardProps) {
  const notation = useNotation();
  const { t, currency } = notation;
  const { currencyData } = useDataContext();
  const [pair, setPair] = useState(() => initialPair(currency));
  const ratesOf = getDatedCurrency(currencyData.trend);

  return (
    <Panel testID="exchange-rates">
      <View style={styles.head}>
        <Text role="heading" size={17} weight="semiBold" style={sharedStyles.flex1}>
          {t.locale.value_currency_foreign}
        </Text>
        <Select
          type="bubble"
          title={t.locale.value_filter_analysis.replace(':', '')}
          options={currencyLabels}
          selected={pair}
          setSelected={setPair}
          fontSize={15}
          buttonContainerStyle={styles.pair}
        />
      </View>
      {period.months > 0 && (
        <>
          {currencyData.now && <RangeRow series={series} thisMonth={thisMonth} ratesOf={ratesOf} pair={pair} />}
          <PercentRow
            label={t.locale[period.label]}
            change={rateChange(ratesOf, pair, thisMonth - period.months, thisMonth)}
          />
        </>
      )}
      <ChangeRow label={t.locale.value_today} value={todayText(currencyData.now, pair, notation)} />
      <Divider />
      <CardNote>{t.locale.value_selected_note}</CardNote>
      <CardNote>{t.locale.value_note_2}</CardNote>
    </Panel>
  );
}

interface RangeRowProps extends Omit<CurrencyCardProps, 'period'> {
  ratesOf: RatesOfMonth;
  pair: CurrencyPair;
}

/** The change between the month under the finger and this month. */
function RangeRow({ series, thisMonth, ratesOf, pair }: RangeRowProps) {
  const { language } = useLanguageContext();
  const row = series.rows[useScrubbed() ?? series.todayIndex];

  if (!row) return <ChangeRow label="-" value="-" />;
  const month = monthOfRow(row);
  return (
    <PercentRow label={rangeLabel(language, month, thisMonth)} change={rateChange(ratesOf, pair, month, thisMonth)} />
  );
}

function PercentRow({ label, change }: { label: string; change: string | undefined }) {
  const notation = useNotation();

  if (change === undefined) return <ChangeRow label={label} value="-" />;
  const percent = Number(change);
  return (
    <ChangeRow
      label={label}
      value={`${figureText(notation, percent, 2)}%`}
      status={percent < 0 ? 'decrease' : 'increase'}
    />
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pair: { width: 130, height: 36, minHeight: 36 },
});
