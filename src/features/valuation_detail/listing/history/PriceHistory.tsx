import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Divider, Icon, Panel, TavorinChart, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { formatTime } from '@/core/format';
import type { PriceHistoryPoint } from '@/core/records/listing';
import { oldestFirst, priceChange } from './priceChange';

interface PriceHistoryProps {
  history: readonly PriceHistoryPoint[];
  currencyId: number | undefined;
}

/** A listing's prices as a chart and as a table, which share one active entry. */
export function PriceHistory({ history, currencyId }: PriceHistoryProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const entries = oldestFirst(history);
  const newest = entries.length - 1;
  const [activeIndex, setActiveIndex] = useState(newest);
  const prices = entries.map(({ Price }) => Price);
  const [first, active] = [entries[0], entries[activeIndex]];

  return (
    <Panel testID="price-history">
      <Text role="heading" weight="semiBold" size={18}>
        {t.locale.price_history}
      </Text>
      <Divider />
      {entries.length > 1 && first && active && (
        <View>
          <TavorinChart
            data={prices}
            gridMin
            propertyIndex={newest}
            hidePropertyIndex
            activeIndex={activeIndex}
            setActiveIndex={setActiveIndex}
          />
          {/* Out of the way of the marker, which is at the top for the highest price. */}
          <View style={[styles.overChart, active.Price === Math.max(...prices) && styles.atBottom]}>
            <Summary first={first} active={active} price={priceText(active.Price, currencyId)} />
          </View>
        </View>
      )}
      <View>
        <View style={styles.row}>
          {[t.locale.alarm_change, t.locale.fiyat].map((heading) => (
            <Text key={heading} weight="semiBold" size={14} color={colors.textLight}>
              {heading}
            </Text>
          ))}
        </View>
        <ScrollView nestedScrollEnabled style={styles.table}>
          {[...entries.entries()].reverse().map(([index, entry], line) => (
            <PriceRow
              key={index}
              cells={[formatTime(language, entry.Date), priceText(entry.Price, currencyId)]}
              isShaded={line % 2 === 0}
              isActive={index === activeIndex}
              onPress={() => setActiveIndex(index)}
            />
          ))}
        </ScrollView>
      </View>
    </Panel>
  );
}

function Summary({ first, active, price }: { first: PriceHistoryPoint; active: PriceHistoryPoint; price: string }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { months, percent } = priceChange(first, active);
  const color = percent > 0 ? colors.green : colors.red;

  return (
    <View
      testID="price-summary"
      style={[styles.summary, { backgroundColor: colors.backgroundOpal, borderColor: colors.borderLight }]}
    >
      <Text size={12} color={colors.textLight} style={styles.centred}>
        {formatTime(language, first.Date)} - {formatTime(language, active.Date)}
        {months > 0 && ` (${months} ${t.locale.month})`}
      </Text>
      <View style={styles.figures}>
        <Text weight="semiBold" size={16}>
          {price}
        </Text>
        {percent !== 0 && (
          <>
            <Icon name={percent > 0 ? 'arrow-up' : 'arrow-down'} size={13} color={color} />
            <Text weight="semiBold" size={14} color={color}>
              {percent.toFixed(2)}%
            </Text>
          </>
        )}
      </View>
    </View>
  );
}

interface PriceRowProps {
  cells: string[];
  isShaded: boolean;
  isActive: boolean;
  onPress: () => void;
}

function PriceRow({ cells, isShaded, isActive, onPress }: PriceRowProps) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity
      aria-label={cells.join(', ')}
      aria-selected={isActive}
      hitSlop={0}
      onPress={onPress}
      style={[styles.row, isShaded && { backgroundColor: colors.backgroundLight }]}
    >
      {isActive && <View style={[styles.accent, { backgroundColor: colors.tavorinBlue }]} />}
      {cells.map((cell) => (
        <Text key={cell} size={14} weight={isActive ? 'semiBold' : 'regular'} color={isActive ? colors.tavorinBlue : null}>
          {cell}
        </Text>
      ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  overChart: { position: 'absolute', inset: 0, alignItems: 'center', pointerEvents: 'none' },
  atBottom: { justifyContent: 'flex-end' },
  summary: { alignItems: 'center', gap: 2, paddingVertical: 6, paddingHorizontal: 10, borderWidth: 1, borderRadius: 10 },
  centred: { textAlign: 'center' },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  table: { maxHeight: 280 },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 10, borderRadius: 6, overflow: 'hidden' },
  accent: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 3 },
});
