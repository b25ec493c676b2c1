import type { Ref } from 'react';
import {
  TouchableOpacity as NativeTouchable,
  type TouchableOpacityProps as NativeTouchableProps,
  type View,
} from 'react-native';
import { type SurfaceColors, withSurfaceColors } from './surfaceColors';

const TOUCH_MARGIN = { top: 8, bottom: 8, left: 8, right: 8 };

export interface TouchableOpacityProps extends NativeTouchableProps, SurfaceColors {
  innerRef?: Ref<View>;
}

/** A button to assistive technology, unless it is given another role. */
export function TouchableOpacity({
  backgroundColor,
  borderColor,
  style,
  innerRef,
  activeOpacity = 0.7,
  hitSlop = TOUCH_MARGIN,
  role,
  accessibilityRole,
  ...props
}: TouchableOpacityProps) {
  return (
    <NativeTouchable
      {...props}
      ref={innerRef}
      role={role}
      accessibilityRole={role ? undefined : (accessibilityRole ?? 'button')}
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      style={withSurfaceColors({ backgroundColor, borderColor }, style)}
    />
  );
}
