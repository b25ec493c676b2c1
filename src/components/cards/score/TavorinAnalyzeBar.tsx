import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import { Languages } from '@/locales';
import { Icon } from '../../icons/Icon';
import { Divider } from '../../primitives/Divider';
import { Text } from '../../primitives/Text';
import { Panel } from '../Panel';
import { placePriceLabel } from './priceLabel';

interface RangeProps {
  min: number;
  max: number;
  /** The listed price. */
  value: number;
  /** The currency of every amount. */
  currencyId: number | null | undefined;
}

export interface TavorinAnalyzeBarProps extends RangeProps {
  item: {
    RentValueMin?: number | null;
    RentValueMax?: number | null;
    RentValue?: number | null;
    /** In per cent. The number 0 is not shown, but the text "0" is. */
    Yield?: number | string;
    Amortization?: number | null;
  };
  /** When the value range was calculated. */
  date: string | null | undefined;
}

/** Shows where a listed price lies in its value range, with the expected rents, the yield and the years to pay back. */
export function TavorinAnalyzeBar({ item, date, ...range }: TavorinAnalyzeBarProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const rent = (amount: number | null | undefined) => amount && priceText(amount, range.currencyId);
  const percent = language.value === Languages.Tr ? `%${item.Yield}` : `${item.Yield}%`;

  const tiles = [
    { label: t.locale.investment_min_rent, text: rent(item.RentValueMin) },
    { label: t.locale.investment_max_rent, text: rent(item.RentValueMax) },
    { label: t.locale.investment_rent, text: rent(item.RentValue) },
    { label: t.locale.investment_yield, text: item.Yield && percent },
    { label: t.locale.value_filter_analysis_5, text: item.Amortization && `${item.Amortization} ${t.locale.years}` },
  ].filter(({ text }) => text);

  return (
    <Panel>
      <View style={styles.spread}>
        <Text role="heading" weight="semiBold" size={18} style={styles.shrink}>
          {t.locale.investment_analysis}
        </Text>
        {date ? (
          <View style={styles.date}>
            <Icon name="calendar-update" size={13} color={colors.textLight} />
            <Text size={13} color={colors.textLight}>
              {formatDateString(formatDate(date), language, {
                year: 'numeric',
                month: 'short',
                day: 'numeric',
              })}
            </Text>
          </View>
        ) : null}
      </View>
      <Text weight="light" size={14}>
        {t.locale.investment_analysis_p}
      </Text>
      <RangeBar {...range} />
      <View style={styles.tiles}>
        {tiles.map(({ label, text }) => (
          <View key={label} style={[styles.tile, { backgroundColor: colors.backgroundLight }]}>
            <Text size={13} color={colors.textLight} style={styles.centred}>
              {label}
            </Text>
            <Text weight="semiBold" size={16}>
              {text}
            </Text>
          </View>
        ))}
      </View>
      <Divider />
      <Text weight="light" size={12} color={colors.textLight}>
        {t.locale.value_selected_note}
      </Text>
    </Panel>
  );
}

function RangeBar({ currencyId, ...range }: RangeProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const priceText = usePriceText();
  const [barWidth, setBarWidth] = useState(0);
  const [labelWidth, setLabelWidth] = useState(0);
  const { offset, pointer } = placePriceLabel(range, barWidth, labelWidth);

  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}>
      <View style={[styles.label, { alignItems: pointer, transform: [{ translateX: offset }] }]}>
        <Text weight="semiBold" size={20} onLayout={({ nativeEvent }) => setLabelWidth(nativeEvent.layout.width)}>
          {priceText(range.value, currencyId)}
        </Text>
        <Icon name="chevron-down" size={18} />
      </View>
      <LinearGradient
        colors={[colors.investmentPerfect, colors.investmentMedium, colors.investmentVeryLow]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.spread, styles.bar, { borderColor: colors.borderLight }]}
      >
        {(['min', 'max'] as const).map((end) => (
          <Text
            key={end}
            weight="semiBold"
            size={13}
            color={colors.alwaysWhite}
            numberOfLines={1}
            style={styles.shrink}
          >
            {t.locale[end]} {priceText(range[end], currencyId)}
          </Text>
        ))}
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  shrink: { flexShrink: 1 },
  centred: { textAlign: 'center' },
  date: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  area: { marginVertical: 10, overflow: 'hidden' },
  label: { alignSelf: 'flex-start' },
  bar: { height: 25, paddingHorizontal: 10, borderRadius: 12.5, borderWidth: StyleSheet.hairlineWidth },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  tile: {
    flexGrow: 1,
    minWidth: 90,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    padding: 10,
    borderRadius: 10,
  },
});
