import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { View } from '../../primitives/View';

interface SelectionCardProps {
  label: string;
  isMarked: boolean;
  isMultiple: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

export function SelectionCard({ label, isMarked, isMultiple, isDisabled, onPress }: SelectionCardProps) {
  const { colors } = useThemeContext();

  return (
    <TouchableOpacity
      role={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isMarked}
      disabled={isDisabled}
      // Half the gap between chips. With the default `hitSlop`, the touch areas of neighbouring chips would overlap.
      hitSlop={4}
      onPress={onPress}
      backgroundColor={isMarked ? `${colors.tavorinBlue}08` : colors.backgroundSecond}
      borderColor={isMarked ? colors.tavorinBlue : colors.border}
      style={[styles.chip, isMarked ? styles.marked : styles.unmarked, isDisabled && styles.disabled]}
    >
      <Text color={isMarked ? colors.tavorinBlue : colors.textLight} style={styles.label}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

export function ResultChip({ label }: { label: string }) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.iconBackground} style={styles.chip}>
      <Text size={16} style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    minHeight: 40,
    minWidth: 50,
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 12,
    justifyContent: 'center',
  },
  unmarked: { borderWidth: 1 },
  // The padding shrinks as the border gets thicker, so that a press doesn't move the chips after this one.
  marked: { borderWidth: 1.5, paddingHorizontal: 13.5 },
  disabled: { opacity: 0.5 },
  label: { textAlign: 'center' },
});
