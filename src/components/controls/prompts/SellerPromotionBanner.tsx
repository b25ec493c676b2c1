import { Pressable, StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { withOpacity } from '../../styles/colors';

/** Offers to sell the user's own property so as to finance the listing shown. */
export function SellerPromotionBanner({ onPress }: { onPress: () => void }) {
  const { colors, isPad } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <Pressable
      role="button"
      aria-label={t.locale.sell_property_first}
      onPress={onPress}
      android_ripple={{ color: colors.tavorinBlue }}
      style={[
        styles.card,
        isPad && styles.tabletCard,
        { backgroundColor: withOpacity(colors.tavorinBlue, 0.08), borderColor: withOpacity(colors.tavorinBlue, 0.3) },
      ]}
    >
      <View style={[styles.disc, { backgroundColor: colors.tavorinBlue }]}>
        <Icon name="sold-house" size={24} color={colors.alwaysWhite} />
      </View>
      <View style={styles.texts}>
        <Text weight="semiBold">{t.locale.sell_property_first}</Text>
        <Text size={13} color={colors.textLight}>
          {t.locale.wouldYouLike}
        </Text>
      </View>
      <Icon name="chevron-right" color={colors.textLight} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  tabletCard: { maxWidth: 500, alignSelf: 'center' },
  disc: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 3 },
});
