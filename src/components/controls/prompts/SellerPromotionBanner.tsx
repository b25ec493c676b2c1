import { useLanguageContext, useThemeContext } from '@/contexts';
import { PromptCard } from './PromptCard';

/** Offers to sell the user's own property so as to finance the listing shown. */
export function SellerPromotionBanner({ onPress }: { onPress: () => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <PromptCard
      title={t.locale.sell_property_first}
      subtitle={t.locale.wouldYouLike}
      color={colors.tavorinBlue}
      chevronColor={colors.textLight}
      onPress={onPress}
    />
  );
}
