import type { Ref } from 'react';
import {
  type AccessibilityRole,
  TouchableOpacity as NativeTouchable,
  type TouchableOpacityProps as NativeTouchableProps,
  type Role,
  type View,
} from 'react-native';
import { type SurfaceColors, withSurfaceColors } from './surfaceColors';

const TOUCH_MARGIN = { top: 8, bottom: 8, left: 8, right: 8 };

export interface TouchableOpacityProps extends Omit<NativeTouchableProps, 'role' | 'accessibilityRole'>, SurfaceColors {
  role?: Extract<Role, AccessibilityRole>;
  innerRef?: Ref<View>;
}

/** A touchable that screen readers call a button, unless it has another role. */
export function TouchableOpacity({
  backgroundColor,
  borderColor,
  style,
  innerRef,
  activeOpacity = 0.7,
  hitSlop = TOUCH_MARGIN,
  role = 'button',
  ...props
}: TouchableOpacityProps) {
  return (
    <NativeTouchable
      {...props}
      ref={innerRef}
      role={role}
      // On phones, the touchable ignores `role` and only passes on this older prop.
      accessibilityRole={role}
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      style={withSurfaceColors({ backgroundColor, borderColor }, style)}
    />
  );
}
