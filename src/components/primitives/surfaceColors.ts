import type { StyleProp, ViewStyle } from 'react-native';

export interface SurfaceColors {
  backgroundColor?: string;
  /** The border's width comes from `style`. */
  borderColor?: string;
}

/** Most views take neither colour, and then keep their style as it is. */
export function withSurfaceColors({ backgroundColor, borderColor }: SurfaceColors, style: StyleProp<ViewStyle>) {
  return backgroundColor || borderColor ? [{ backgroundColor, borderColor }, style] : style;
}
