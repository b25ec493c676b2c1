import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import { dropShadow } from '../styles/colors';

export const PILL_HEIGHT = 54;

/** The look of a floating pill, for a view or a touchable. */
export function usePillStyle(color: string): StyleProp<ViewStyle> {
  const { colors } = useThemeContext();

  return [
    styles.pill,
    { backgroundColor: color, borderColor: color },
    dropShadow(colors.shadow, { opacity: 0.3, radius: 5, offset: 6 }),
  ];
}

interface PillHolderProps extends ViewProps {
  side: 'left' | 'right';
  /** Distance from the parent's bottom edge. */
  bottom: number;
}

/** Floats a pill in a bottom corner, above everything else on the screen. */
export function PillHolder({ side, bottom, style, ...props }: PillHolderProps) {
  return <View {...props} style={[styles.holder, styles[side], { bottom }, style]} />;
}

/** The faint bar between two parts of a pill. */
export function PillSeparator({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.separator, { backgroundColor: color }, style]} />;
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', zIndex: 9999 },
  left: { left: 16 },
  right: { right: 16 },
  pill: {
    height: PILL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    paddingLeft: 25,
    paddingRight: 20,
    borderWidth: 1,
    borderRadius: 30,
  },
  separator: { width: 2.5, height: 46, marginHorizontal: 5, borderRadius: 1, opacity: 0.3 },
});
