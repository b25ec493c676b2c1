import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';

interface FactProps {
  icon: IconName;
  text: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A glyph and a short text, on one line of a card. */
export function Fact({ icon, text, size = 13, style }: FactProps) {
  const { colors } = useThemeContext();

  return (
    <View style={[styles.fact, style]}>
      <Icon name={icon} size={12} color={colors.textLight} />
      <Text size={size} color={colors.textLight} numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  text: { flexShrink: 1 },
});
