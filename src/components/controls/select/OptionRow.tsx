import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { type AnyOption, dotColorOf } from '../choices/options';

export interface OptionRowProps {
  option: AnyOption;
  isMarked: boolean;
  isMultiple?: boolean;
  onPress: () => void;
  size?: number;
  iconSize?: number;
  /** Colour of an unmarked row. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** One row in any list of options. */
export function OptionRow({
  option,
  isMarked,
  isMultiple,
  onPress,
  size = 16,
  iconSize = 14,
  color,
  style,
}: OptionRowProps) {
  const { colors } = useThemeContext();
  const tone = isMarked ? colors.text : (color ?? colors.textLight);

  return (
    <TouchableOpacity
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isMarked}
      hitSlop={0}
      onPress={onPress}
      style={[styles.row, style]}
    >
      {option.icon && <Icon name={option.icon} size={iconSize} color={dotColorOf(option) ?? tone} />}
      <Text size={size} weight={isMarked ? 'semiBold' : 'regular'} color={tone} numberOfLines={1} style={styles.label}>
        {option.label}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingHorizontal: 20 },
  label: { flexShrink: 1 },
});
