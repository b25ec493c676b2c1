import { ActivityIndicator } from 'react-native';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { TouchableOpacity, type TouchableOpacityProps } from '../primitives/TouchableOpacity';

export interface RoundButtonProps
  extends Pick<TouchableOpacityProps, 'onPress' | 'disabled' | 'hitSlop' | 'style' | 'testID'> {
  /** What the button does, for screen readers. */
  label: string;
  diameter: number;
  backgroundColor: string;
  iconName: IconName;
  iconSize: number;
  iconColor: string;
  isLoading?: boolean;
}

/** A glyph on a circle. `CircleButton`, `FloatingIconButton` and the headers of modals and sheets use it. */
export function RoundButton({
  label,
  diameter,
  iconName,
  iconSize,
  iconColor,
  isLoading,
  style,
  ...props
}: RoundButtonProps) {
  return (
    <TouchableOpacity
      {...props}
      aria-label={label}
      aria-busy={isLoading}
      style={[
        {
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          alignItems: 'center',
          justifyContent: 'center',
        },
        style,
      ]}
    >
      {isLoading ? <ActivityIndicator color={iconColor} /> : <Icon name={iconName} size={iconSize} color={iconColor} />}
    </TouchableOpacity>
  );
}
