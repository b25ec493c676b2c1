import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ChartReadOut, Divider, Panel, TavorinChart, Text, TouchableOpacity, withOpacity } from '@/components';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { formatTime } from '@/core/format';
import type { PriceHistoryPoint } from '@/core/records/listing';
import { oldestFirst, periodText, priceChange } from './priceChange';

interface PriceHistoryProps {
  history: readonly PriceHistoryPoint[];
  currencyId: number | null | undefined;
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
          <ChartReadOut
            title={periodText(first, active, t, language)}
            value={priceText(active.Price, currencyId)}
            change={priceChange(first, active)}
            // Places the read-out where it does not cover the marker, which is at the top for the highest price.
            floatsAt={active.Price === Math.max(...prices) ? 'bottom' : 'top'}
            // Two long dates make the read-out as wide as the chart, so it is translucent to let the line show through.
            style={{ backgroundColor: withOpacity(colors.backgroundSecond, 0.6) }}
          />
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
        <Text
          key={cell}
          size={14}
          weight={isActive ? 'semiBold' : 'regular'}
          color={isActive ? colors.tavorinBlue : null}
        >
          {cell}
        </Text>
      ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  table: { maxHeight: 280 },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 10, borderRadius: 6, overflow: 'hidden' },
  accent: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 3 },
});
