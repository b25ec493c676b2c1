import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { Theme } from '@/core/theme/palette';
import { system } from '@/platform/system';
import { View, type ViewProps } from '../primitives/View';

/** The blur radius, roughly, at full intensity. The library takes the intensity in per cent. */
const FULL_BLUR_AMOUNT = 25;

export interface StableBlurViewProps extends ViewProps {
  /** The app's theme by default. */
  blurType?: Theme;
  blurAmount?: number;
  /** The opacity of the background behind the glass, as two hex digits. Ignored if `style` has a background colour. */
  tintAlpha?: '60' | '80' | '90';
}

/** Frosted glass on iOS. Android, where blurring is slow, gets an almost opaque background instead. */
export function StableBlurView({
  blurType,
  blurAmount = 9,
  tintAlpha = '90',
  style,
  children,
  ...props
}: StableBlurViewProps) {
  const { colors, theme } = useThemeContext();
  const tint = system.isIOS ? colors.background + tintAlpha : colors.backgroundOpal;

  return (
    <View backgroundColor={tint} {...props} style={style}>
      {system.isIOS && (
        <BlurView
          tint={blurType ?? theme}
          intensity={(100 * blurAmount) / FULL_BLUR_AMOUNT}
          style={[styles.glass, { borderRadius: StyleSheet.flatten(style)?.borderRadius }]}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  glass: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
});
