import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { TouchableOpacity } from '../primitives/TouchableOpacity';

export interface PillButtonProps {
  title: string;
  onPress: () => void;
  /** Marks the chip as the chosen one, which can't be pressed. */
  disabled?: boolean;
  size?: 'large' | 'small';
  icon?: IconName | null | false;
  /** Colour of the chosen chip. */
  lineColor?: string;
}

/** One chip of a row of choices. */
export function PillButton({
  title,
  onPress,
  disabled: isChosen = false,
  size = 'large',
  icon = 'tavorin-rocket',
  lineColor,
}: PillButtonProps) {
  const { colors } = useThemeContext();
  const color = isChosen ? (lineColor ?? colors.tavorinBlue) : colors.icon;

  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      disabled={isChosen}
      onPress={onPress}
      backgroundColor={colors.white}
      borderColor={isChosen ? (lineColor ?? colors.tavorinRed) : colors.icon}
      style={[styles.pill, styles[size], isChosen && styles.chosen]}
    >
      {icon && <Icon name={icon} size={13} color={color} />}
      <Text size={14} weight={isChosen ? 'semiBold' : 'regular'} color={color}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', gap: 5, borderWidth: 1 },
  chosen: { borderWidth: 1.5 },
  large: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 10, marginBottom: 10, marginRight: 5 },
  small: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 8, marginBottom: 8, marginRight: 8 },
});
