import { StyleSheet } from 'react-native';
import { Divider, OnLoadImage, Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { navigateOverWizard } from '@/core/navigation';
import { system } from '@/platform/system';
import { ActionButtons } from './ActionButtons';
import { type CardVariant, cardSizes } from './cardSizes';
import { getTableData } from './cardTables';
import type { ComparisonFlags, Figure } from './comparedFigures';
import type { FavoriteItemCard } from './favoriteItemCard';
import { PropertyInfoTable } from './PropertyInfoTable';

/** An investment score above this is marked on a card that is not compared with others. */
const OUTSTANDING_SCORE = 80;

interface FavoriteInvestmentCardProps {
  item: FavoriteItemCard;
  comparisonData?: ComparisonFlags;
  variant?: CardVariant;
  /** Each of the two buttons shows only if its function is given. */
  onCompare?: () => void;
  onRemove?: () => void;
}

export function FavoriteInvestmentCard({
  item,
  comparisonData,
  variant = 'default',
  onCompare,
  onRemove,
}: FavoriteInvestmentCardProps) {
  const { colors, windowHeight } = useThemeContext();
  const { t, language } = useLanguageContext();
  const sizes = cardSizes(variant, windowHeight);
  const isNarrow = variant === 'comparison';
  const isOutstanding = (item.InvestmentScore ?? 0) > OUTSTANDING_SCORE;
  const marks = comparisonData ?? new Set<Figure>(isOutstanding ? ['InvestmentScore'] : []);
  const { primary, investment, details, analysis } = getTableData(item, t, language);
  const title = item.Title || '-';
  const spoken = [primary, investment, details, analysis]
    .flat()
    .map(({ label, value, score }) => `${label}: ${score === undefined ? value || '-' : Math.round(score)}`);

  return (
    <View testID="favorite-card" backgroundColor={colors.backgroundSecond} style={styles.card}>
      <TouchableOpacity
        role="link"
        aria-label={title}
        aria-valuetext={spoken.join(', ')}
        hitSlop={0}
        onPress={() => navigateOverWizard('ComparableDetail', { TavorinId: item.TavorinId })}
      >
        <OnLoadImage uri={item.MapImage} style={{ height: sizes.pictureHeight }} />
        <View style={{ padding: sizes.padding }}>
          <Text
            weight={isNarrow ? 'semiBold' : 'bold'}
            numberOfLines={isNarrow ? 1 : 2}
            style={[styles.title, sizes.title]}
          >
            {title}
          </Text>
          <PropertyInfoTable data={primary} marks={marks} sizes={sizes} />
          <Divider />
          <PropertyInfoTable data={investment} marks={marks} sizes={sizes} />
          <Divider />
          <PropertyInfoTable data={details} marks={marks} sizes={sizes} />
          <Divider />
          <PropertyInfoTable data={analysis} marks={marks} sizes={sizes} textSize={sizes.analysisText} />
        </View>
      </TouchableOpacity>
      <ActionButtons onRemove={onRemove} onCompare={onCompare} sizes={sizes} />
      {/* The selected card has no buttons. This space makes it as tall as the compared cards, which have them. */}
      {isNarrow && !onRemove && !onCompare && <View style={{ height: 12 + (system.isAndroid ? 20 : 18) }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', borderRadius: 12, overflow: 'hidden' },
  title: { marginBottom: 8 },
});
