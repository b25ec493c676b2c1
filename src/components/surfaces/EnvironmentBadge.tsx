import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { CURRENT_ENVIRONMENT, Environment, getEnvironmentDisplayName } from '@/core/environment';
import { Text } from '../primitives/Text';
import { dropShadow } from '../styles/colors';

const badgeColors = { beta: '#FF6B35', preprod: '#4CAF50' };

/**
 * Shows a test build's environment across the parent's whole width. If `style` has a `marginLeft`, the badge is only as
 * wide as its text, so that it can stand beside other content.
 */
export function EnvironmentBadge({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useThemeContext();
  if (CURRENT_ENVIRONMENT === Environment.PRODUCTION) return null;

  return (
    <View
      style={[
        styles.badge,
        StyleSheet.flatten(style)?.marginLeft ? styles.compact : styles.wide,
        { backgroundColor: badgeColors[CURRENT_ENVIRONMENT] },
        dropShadow(colors.realBlack, { opacity: 0.15, radius: 1, offset: 1 }),
        style,
      ]}
    >
      <Text size={10} weight="bold" color={colors.alwaysWhite}>
        {getEnvironmentDisplayName().toUpperCase()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: 8, alignItems: 'center', paddingVertical: 2 },
  compact: { paddingHorizontal: 6 },
  wide: { width: '100%', paddingHorizontal: 10 },
});
