import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, CircleButton, CurrencyButton, useListingFavorite } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type PageOffset, useFadeOut } from './collapse';

const useBarTop = () => useSafeAreaInsets().top + 4;

export function BackButton() {
  return <BackArrow iconSize={18} containerStyle={[styles.back, { top: useBarTop() }]} />;
}

interface TopButtonsProps {
  listing: ComparableDetailRecord;
  offset: PageOffset;
  /** `undefined` for a listing without a position. */
  onOpenMap: (() => void) | undefined;
}

export function TopButtons({ listing, offset, onOpenMap }: TopButtonsProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isFavorite, isRemoving, toggle } = useListingFavorite(listing);
  const top = useBarTop();
  const fadeOut = useFadeOut(offset);

  return (
    <Animated.View style={[styles.buttons, { top }, fadeOut]}>
      <CircleButton
        iconName={isFavorite ? 'full-heart' : 'heart'}
        iconColor={isFavorite ? colors.tavorinRed : undefined}
        label={isFavorite ? t.locale.remove_from_favorites : t.locale.add_to_favorites}
        isLoading={isRemoving}
        onPress={toggle}
        containerStyle={isRemoving && styles.busy}
      />
      <CurrencyButton />
      {onOpenMap && <CircleButton iconName="panel-map" label={t.locale.layout_menu_locations} onPress={onOpenMap} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: 15 },
  buttons: { position: 'absolute', right: 15, flexDirection: 'row', gap: 10 },
  busy: { opacity: 0.5 },
});
