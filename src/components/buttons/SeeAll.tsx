import { ActivityIndicator } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Icon } from '../icons/Icon';
import { TouchableOpacity } from '../primitives/TouchableOpacity';

interface SeeAllProps {
  onPress?: () => void;
  /** Shows a spinner in place of the chevron. */
  isBusy?: boolean;
}

/** The chevron after a section title. Without `onPress`, presses go to the touchable around the title. */
export function SeeAll({ onPress, isBusy = false }: SeeAllProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const chevron = isBusy ? (
    <ActivityIndicator size={18} color={colors.tavorinBlue} />
  ) : (
    <Icon name="chevron-right" size={18} color={colors.tavorinBlue} />
  );

  if (!onPress) return chevron;
  return (
    <TouchableOpacity aria-label={t.locale.all} onPress={onPress}>
      {chevron}
    </TouchableOpacity>
  );
}
