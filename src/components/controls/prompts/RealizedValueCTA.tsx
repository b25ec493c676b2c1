import { useLanguageContext, useThemeContext } from '@/contexts';
import { PromptCard } from './PromptCard';

/** Asks for the price at which a property was really sold. */
export function RealizedValueCTA({ onPress }: { onPress: () => void }) {
  const { colors, isPad } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <PromptCard
      title={t.locale.realized_value}
      subtitle={t.locale.box_sold_2}
      color={colors.tavorinRed}
      chevronColor={colors.tavorinRed}
      isCompact={isPad}
      onPress={onPress}
    />
  );
}
