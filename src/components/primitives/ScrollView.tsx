import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeScrollViewProps } from 'react-native';
import { type SurfaceColors, withSurfaceColors } from './surfaceColors';

export interface ScrollViewProps extends NativeScrollViewProps, SurfaceColors {
  ref?: Ref<NativeScrollView>;
}

export function ScrollView({ backgroundColor, borderColor, style, ...props }: ScrollViewProps) {
  return <NativeScrollView {...props} style={withSurfaceColors({ backgroundColor, borderColor }, style)} />;
}
