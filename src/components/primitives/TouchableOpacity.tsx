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

/** A button to assistive technology, unless it is given another role. */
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
      // The phones' touchable drops `role`, and passes on only this older name.
      accessibilityRole={role}
      activeOpacity={activeOpacity}
      hitSlop={hitSlop}
      style={withSurfaceColors({ backgroundColor, borderColor }, style)}
    />
  );
}
