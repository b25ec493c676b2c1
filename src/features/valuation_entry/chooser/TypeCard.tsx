import { StyleSheet } from 'react-native';
import { Icon, Text, TouchableOpacity, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { useChooserSizes } from './useChooserSizes';

const LEAST_HEIGHT = 200;

interface TypeCardProps {
  iconName: IconName;
  label: string;
  description: string;
  onPress: () => void;
  isDisabled: boolean;
}

export function TypeCard({ iconName, label, description, onPress, isDisabled }: TypeCardProps) {
  const { colors } = useThemeContext();
  const { card, text } = useChooserSizes();
  const { padding, borderRadius, gap } = card;

  return (
    <TouchableOpacity
      aria-label={label}
      accessibilityHint={description}
      disabled={isDisabled}
      hitSlop={0}
      onPress={onPress}
      backgroundColor={isDisabled ? colors.backgroundDark : colors.backgroundSecond}
      borderColor={colors.borderLight}
      style={[styles.card, { minHeight: Math.max(LEAST_HEIGHT, card.height), padding, borderRadius, gap }]}
    >
      <View style={[styles.middle, { gap }]}>
        <Icon name={iconName} size={card.iconSize} color={isDisabled ? colors.textDisabled : colors.tavorinBlue} />
        <Text
          size={text.description}
          color={isDisabled ? colors.textDisabled : colors.textLight}
          style={styles.centred}
        >
          {description}
        </Text>
      </View>
      <View backgroundColor={isDisabled ? colors.inputIcon : colors.tavorinBlue} style={styles.pill}>
        <Text size={text.title} weight="semiBold" color={colors.alwaysWhite} numberOfLines={1} style={styles.centred}>
          {label}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderWidth: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  pill: { paddingVertical: 9, paddingHorizontal: 10, borderRadius: 999 },
});
