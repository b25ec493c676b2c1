import { useLanguageContext, useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';

/** The chevron after a section title. Without `onPress` it leaves presses to the title's own touchable. */
export function SeeAll({ onPress }: { onPress?: () => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const chevron = <Icon name="chevron-right" size={18} color={colors.tavorinBlue} />;

  if (!onPress) return chevron;
  return (
    <TouchableOpacity aria-label={t.locale.all} onPress={onPress}>
      {chevron}
    </TouchableOpacity>
  );
}
