import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components';
import { useThemeContext } from '@/contexts';

const SHADOW = { textShadowOffset: { width: 1, height: 1 }, textShadowRadius: 1 };

/** A text on the map itself, with a shadow so that it can be read on any background. */
export function MapText({ text, size, style }: { text: string; size?: number; style?: StyleProp<TextStyle> }) {
  const { colors } = useThemeContext();

  return (
    <Text
      size={size}
      weight="bold"
      color={colors.alwaysWhite}
      style={[{ ...SHADOW, textShadowColor: colors.realBlack }, style]}
    >
      {text}
    </Text>
  );
}
