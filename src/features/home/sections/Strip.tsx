import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { cardConstants, createModernCardStyles, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useThemeContext } from '@/contexts';
import { PAGE_MARGIN } from './pageMargin';

const MOST_CARDS = 10;

/** Shows the first few `rows` as cards that scroll sideways, right up to the screen's edges. */
export function Strip<Row>({ rows, renderCard }: { rows: readonly Row[]; renderCard: (row: Row) => ReactNode }) {
  const cards = createModernCardStyles(useThemeContext().colors);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[cards.scrollContainer, cards.horizontalCardsWrapper]}
    >
      {rows.slice(0, MOST_CARDS).map(renderCard)}
    </ScrollView>
  );
}

interface StripCardProps {
  name: string;
  secondLine?: string;
  onPress: () => void;
  /** The disc above the name. */
  children: ReactNode;
}

export function StripCard({ name, secondLine, onPress, children }: StripCardProps) {
  const { colors } = useThemeContext();
  const cards = createModernCardStyles(colors);

  return (
    <TouchableOpacity
      aria-label={[name, secondLine].filter(Boolean).join(' ')}
      hitSlop={0}
      onPress={onPress}
      style={cards.cardContainerCentered}
    >
      {children}
      <Text
        size={cardConstants.titleFontSize}
        weight="semiBold"
        numberOfLines={2}
        style={[cards.cardTitleText, styles.name]}
      >
        {name}
      </Text>
      {secondLine ? (
        <Text
          size={cardConstants.secondaryFontSize}
          color={colors.textLight}
          numberOfLines={1}
          style={[sharedStyles.textAlignCenter, sharedStyles.widthFull]}
        >
          {secondLine}
        </Text>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -PAGE_MARGIN },
  name: { width: '100%', marginTop: 8 },
});
