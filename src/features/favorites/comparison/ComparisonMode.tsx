import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';
import { AnimatedFlatList, type ListRef, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { createComparisonData } from '../cards/comparedFigures';
import { FavoriteInvestmentCard } from '../cards/FavoriteInvestmentCard';
import type { FavoriteItemCard } from '../cards/favoriteItemCard';
import { ScrollHint } from './ScrollHint';

/** A card's height until the first one has been measured. */
const EXPECTED_CARD_HEIGHT = 425;
const CARD_GAP = 8;
const TITLE_HEIGHT = 32;

interface ComparisonModeProps {
  selected: FavoriteItemCard;
  others: FavoriteItemCard[];
  onSelect: (listingId: string) => void;
  onRemove: (listingId: string) => void;
}

/** The selected listing on the left, compared with the one that the right column has snapped to. */
export function ComparisonMode({ selected, others, onSelect, onRemove }: ComparisonModeProps) {
  const { t } = useLanguageContext();
  const column = useRef<ListRef<FavoriteItemCard>>(null);
  const [snapInterval, setSnapInterval] = useState(EXPECTED_CARD_HEIGHT + CARD_GAP);
  const [columnHeight, setColumnHeight] = useState(0);
  const [snappedTo, setSnappedTo] = useState(0);
  const [hasScrolled, setHasScrolled] = useState(false);

  const current = Math.max(0, Math.min(snappedTo, others.length - 1));
  const rival = others[current];

  function follow(offset: number) {
    setSnappedTo(Math.round(offset / snapInterval));
    if (offset > 0) setHasScrolled(true);
  }

  function select(listingId: string) {
    onSelect(listingId);
    column.current?.scrollToOffset({ offset: 0, animated: true });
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
      <View
        testID="compared-column"
        style={styles.column}
        onLayout={({ nativeEvent }) => setColumnHeight(nativeEvent.layout.height - TITLE_HEIGHT)}
      >
        <ColumnTitle>{`${t.locale.compared_properties} (${others.length})`}</ColumnTitle>
        <AnimatedFlatList
          innerRef={column}
          data={others}
          keyExtractor={({ TavorinId }) => TavorinId}
          renderItem={({ item, index }) => (
            <View
              style={styles.card}
              onLayout={({ nativeEvent }) => index === 0 && setSnapInterval(nativeEvent.layout.height)}
            >
              <FavoriteInvestmentCard
                variant="comparison"
                item={item}
                comparisonData={createComparisonData(item, selected)}
                onCompare={() => select(item.TavorinId)}
                onRemove={() => onRemove(item.TavorinId)}
              />
            </View>
          )}
          ListEmptyComponent={<View />}
          // Leaves room at the end, so that the last card can be scrolled to the top as well.
          ListFooterComponent={<View style={{ height: Math.max(0, columnHeight - snapInterval) }} />}
          showsVerticalScrollIndicator={false}
          // A card taller than the column could not be read to its end if the column snapped.
          snapToInterval={snapInterval <= columnHeight ? snapInterval : undefined}
          decelerationRate="fast"
          automaticallyAdjustContentInsets={false}
          onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => follow(nativeEvent.contentOffset.y)}
        />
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
  title: { flexShrink: 0, height: TITLE_HEIGHT, textAlign: 'center' },
  card: { paddingBottom: CARD_GAP },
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
