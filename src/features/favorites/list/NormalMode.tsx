import { ScrollView, StyleSheet } from 'react-native';
import { NoData, ShimmerPlaceholder, Swiper, View } from '@/components';
import { useLanguageContext } from '@/contexts';
import { bestOfList } from '../cards/comparedFigures';
import { FavoriteInvestmentCard } from '../cards/FavoriteInvestmentCard';
import type { FavoriteListCards } from '../useFavoriteCards';
import { AddMoreFavoritesCard } from './AddMoreFavoritesCard';

interface NormalModeProps {
  listData: FavoriteListCards;
  onCompare: (listingId: string) => void;
  onRemove: (listingId: string) => void;
}

/** One list's cards side by side. On each card, the figures that no other card beats are marked. */
export function NormalMode({ listData: { status, items }, onCompare, onRemove }: NormalModeProps) {
  const { t } = useLanguageContext();

  if (status === 'loading') return <ShimmerPlaceholder theme="favorite" length={2} />;
  // The list has listings but no cards, because each listing is no longer on offer or has no price. If a listing could
  // not be read, `Favorites` shows a `ReadFailure` in place of this view.
  if (status === 'error') {
    return (
      <View style={styles.error}>
        <NoData icon="info" text={t.locale.error_loading_favorites} backButton={false} />
      </View>
    );
  }
  if (status === 'empty') {
    return (
      <View style={styles.empty}>
        <AddMoreFavoritesCard />
      </View>
    );
  }

  const canCompare = items.length > 1;
  const marks = canCompare ? bestOfList(items) : [];

  return (
    <ScrollView contentContainerStyle={styles.cards}>
      <Swiper mode="Default">
        {items.map((item, index) => (
          <View key={item.TavorinId} style={styles.slide}>
            <FavoriteInvestmentCard
              item={item}
              comparisonData={marks[index]}
              onCompare={canCompare ? () => onCompare(item.TavorinId) : undefined}
              onRemove={() => onRemove(item.TavorinId)}
            />
          </View>
        ))}
        {canCompare && (
          <View style={styles.slide}>
            <AddMoreFavoritesCard variant="add-more" />
          </View>
        )}
      </Swiper>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  error: { height: '80%', justifyContent: 'center' },
  empty: { width: '100%', maxWidth: 500, alignSelf: 'center', padding: 16 },
  cards: { paddingLeft: 10, paddingBottom: 40 },
  slide: { width: '100%', paddingHorizontal: 6 },
});
