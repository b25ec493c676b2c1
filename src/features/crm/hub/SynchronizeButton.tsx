import { StyleSheet } from 'react-native';
import { HapticTouchable, Icon, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

const toneColors = { neutral: 'tavorinBlue', positive: 'green', negative: 'red' } as const;

interface SynchronizeButtonProps {
  title: string;
  /** Shows only the round badge. Screen readers still read the title. */
  isBare?: boolean;
  icon: IconName;
  tone: keyof typeof toneColors;
  disabled: boolean;
  onPress: () => void;
}

export function SynchronizeButton({ title, isBare = false, icon, tone, disabled, onPress }: SynchronizeButtonProps) {
  const { colors } = useThemeContext();

  return (
    <HapticTouchable
      aria-label={title}
      disabled={disabled}
      onPress={onPress}
      borderColor={colors.borderSecond}
      style={!isBare && styles.pill}
    >
      <View
        backgroundColor={disabled ? colors.inputDisabled : colors[toneColors[tone]]}
        style={[styles.badge, isBare && styles.bareBadge]}
      >
        <Icon name={icon} size={isBare ? 18 : 14} color={disabled ? colors.textDisabled : colors.white} />
      </View>
      {!isBare && (
        <Text size={14} weight="semiBold" color={disabled ? colors.textDisabled : colors.text}>
          {title}
        </Text>
      )}
    </HapticTouchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingLeft: 5,
    paddingRight: 12,
    borderRadius: 18,
    borderWidth: 0.5,
  },
  badge: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  bareBadge: { width: 35, height: 35 },
});
