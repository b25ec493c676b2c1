import { StyleSheet } from 'react-native';
import { GradientIcon, View } from '@/components';
import { useThemeContext } from '@/contexts';

/** The app's logo in a circle, as the assistant's picture. */
export function LogoBadge({ size, glyphSize }: { size: number; glyphSize: number }) {
  const { colors } = useThemeContext();

  return (
    <View
      backgroundColor={colors.backgroundSecond}
      borderColor={colors.borderLight}
      style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <GradientIcon name="tavorin" size={glyphSize} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' } });
