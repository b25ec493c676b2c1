import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { createComparisonData } from '../cards/comparedFigures';
import { FavoriteInvestmentCard } from '../cards/FavoriteInvestmentCard';
import type { FavoriteItemCard } from '../cards/favoriteItemCard';
import { ScrollHint } from './ScrollHint';

const CARD_GAP = 8;

interface ComparisonModeProps {
  selected: FavoriteItemCard;
  others: FavoriteItemCard[];
  onSelect: (listingId: string) => void;
  onRemove: (listingId: string) => void;
}

/** The selected listing on the left, judged against the one that the right column has snapped to. */
export function ComparisonMode({ selected, others, onSelect, onRemove }: ComparisonModeProps) {
  const { t } = useLanguageContext();
  const column = useRef<ScrollView>(null);
  const [cardHeight, setCardHeight] = useState(425);
  const [columnHeight, setColumnHeight] = useState(0);
  const [snappedTo, setSnappedTo] = useState(0);
  const [hasScrolled, setHasScrolled] = useState(false);

  const interval = cardHeight + CARD_GAP;
  const current = Math.max(0, Math.min(snappedTo, others.length - 1));
  const rival = others[current];

  function follow(offset: number) {
    setSnappedTo(Math.round(offset / interval));
    if (offset > 0) setHasScrolled(true);
  }

  function select(listingId: string) {
    onSelect(listingId);
    column.current?.scrollTo({ y: 0 });
  }

  return (
    <View style={styles.columns}>
      <View testID="selected-column" style={styles.column}>
        <ColumnTitle>{t.locale.selected_property}</ColumnTitle>
        <ScrollView showsVerticalScrollIndicator={false}>
          <FavoriteInvestmentCard
            variant="comparison"
            item={selected}
            comparisonData={rival && createComparisonData(selected, rival)}
          />
        </ScrollView>
      </View>
      <View testID="compared-column" style={styles.column}>
        <ColumnTitle>{`${t.locale.compared_properties} (${others.length})`}</ColumnTitle>
        <ScrollView
          ref={column}
          showsVerticalScrollIndicator={false}
          // A card taller than the column could not be read to its end if the column snapped.
          snapToInterval={interval <= columnHeight ? interval : undefined}
          decelerationRate="fast"
          automaticallyAdjustContentInsets={false}
          scrollEventThrottle={50}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
          onLayout={({ nativeEvent }) => setColumnHeight(nativeEvent.layout.height)}
          // Room for the last card to reach the top as well.
          contentContainerStyle={{ paddingBottom: Math.max(0, columnHeight - interval) }}
        >
          {others.map((item, index) => (
            <View
              key={item.TavorinId}
              style={styles.card}
              onLayout={({ nativeEvent }) => index === 0 && setCardHeight(nativeEvent.layout.height)}
            >
              <FavoriteInvestmentCard
                variant="comparison"
                item={item}
                comparisonData={createComparisonData(item, selected)}
                onCompare={() => select(item.TavorinId)}
                onRemove={() => onRemove(item.TavorinId)}
              />
            </View>
          ))}
        </ScrollView>
        {others.length > 1 && (
          <>
            <PositionBars items={others} current={current} />
            <ScrollHint isDismissed={hasScrolled} />
          </>
        )}
      </View>
    </View>
  );
}

function ColumnTitle({ children }: { children: string }) {
  return (
    <Text role="heading" weight="semiBold" numberOfLines={1} style={styles.title}>
      {children}
    </Text>
  );
}

function PositionBars({ items, current }: { items: FavoriteItemCard[]; current: number }) {
  const { colors } = useThemeContext();
  const height = items.length > 4 ? 12 : 15;

  return (
    <View style={styles.bars}>
      {items.map(({ TavorinId }, index) => (
        <View
          key={TavorinId}
          backgroundColor={index === current ? colors.tavorinRed : colors.border}
          style={[styles.bar, { height, opacity: index === current ? 1 : 0.3 }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row', gap: 6, paddingTop: 15, paddingHorizontal: 8 },
  column: { flex: 1 },
  title: { flexShrink: 0, height: 32, textAlign: 'center' },
  card: { marginBottom: CARD_GAP },
  bars: {
    position: 'absolute',
    top: 100,
    bottom: 60,
    right: -6,
    justifyContent: 'space-evenly',
    pointerEvents: 'none',
  },
  bar: { flexShrink: 1, width: 3, borderRadius: 2 },
});
