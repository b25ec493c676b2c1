import type { StyleProp, ViewStyle } from 'react-native';

export interface SurfaceColors {
  backgroundColor?: string;
  /** The border's colour. Its width comes from `style`. */
  borderColor?: string;
}

/** Adds the colours to a style. Most views have neither colour, and then their style is returned unchanged. */
export function withSurfaceColors({ backgroundColor, borderColor }: SurfaceColors, style: StyleProp<ViewStyle>) {
  return backgroundColor || borderColor ? [{ backgroundColor, borderColor }, style] : style;
}
