import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMapContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import type { ColorName } from '@/core/theme/palette';
import { Icon } from '../icons/Icon';
import { dropShadow } from '../styles/colors';
import { mainScreenStyles } from '../styles/mainScreenStyles';
import { HapticTouchable } from './HapticTouchable';

/** A floating button this far above the screen's bottom inset is clear of the tab bar. */
export const ABOVE_TAB_BAR = 65;

const kinds = {
  valuation: { icon: 'plus-small', size: 32, color: 'tavorinRed' },
  contact: { icon: 'check', size: 24, color: 'tavorinRed' },
  alarm: { icon: 'alarm', size: 24, color: 'tavorinRed' },
  agents: { icon: 'star', size: 24, color: 'tavorinBlue' },
  investment: { icon: 'spark', size: 24, color: 'tavorinRed' },
} as const satisfies Record<string, { icon: IconName; size: number; color: ColorName }>;

interface ActionButtonProps {
  type?: keyof typeof kinds;
  /** The button's name for screen readers. */
  label: string;
  onPress: () => void;
}

export function ActionButton({ type, label, onPress }: ActionButtonProps) {
  const { colors } = useThemeContext();
  const { activeTab, activeSubTab } = useMapContext();
  const insets = useSafeAreaInsets();
  if (!type || (activeTab.value === 'assistant' && activeSubTab === 'contact')) return null;

  const { icon, size, color } = kinds[type];

  return (
    <HapticTouchable
      aria-label={label}
      onPress={() => onPress()}
      backgroundColor={colors[color]}
      style={[
        mainScreenStyles.addButtonContainer,
        styles.circle,
        { bottom: insets.bottom + ABOVE_TAB_BAR },
        dropShadow(colors.shadow, { opacity: 0.3, radius: 5, offset: 6 }),
      ]}
    >
      <Icon name={icon} size={size} color={colors.white} />
    </HapticTouchable>
  );
}

const styles = StyleSheet.create({
  circle: { width: 60, height: 60, marginRight: 7, alignItems: 'center', justifyContent: 'center' },
});
