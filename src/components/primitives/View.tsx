import type { Ref } from 'react';
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native';
import { type SurfaceColors, withSurfaceColors } from './surfaceColors';

export interface ViewProps extends NativeViewProps, SurfaceColors {
  ref?: Ref<NativeView>;
}

export function View({ backgroundColor, borderColor, style, ...props }: ViewProps) {
  return <NativeView {...props} style={withSurfaceColors({ backgroundColor, borderColor }, style)} />;
}
