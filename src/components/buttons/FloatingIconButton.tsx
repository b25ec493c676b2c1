import type { StyleProp, ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { RoundButton, type RoundButtonProps } from './RoundButton';
import { useIconLabel } from './useIconLabel';

export interface FloatingIconButtonProps extends Pick<RoundButtonProps, 'onPress' | 'disabled' | 'testID'> {
  iconName: IconName;
  /** For screen readers. Only a glyph with one obvious meaning (close, back, share) can go without. */
  label?: string;
  iconSize?: number;
  iconColor?: string;
  backgroundColor?: string;
  size?: number;
  /** "relative" lays the button out among its siblings and ignores the offsets. */
  position?: 'absolute' | 'relative';
  /** 10 by default, unless `bottom` is given. */
  top?: number;
  /** 16 by default, unless `left` is given. */
  right?: number;
  left?: number;
  bottom?: number;
  zIndex?: number;
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function FloatingIconButton({
  label,
  iconSize = 18,
  iconColor,
  backgroundColor,
  size = 44,
  position = 'absolute',
  top,
  right,
  left,
  bottom,
  zIndex = 99,
  buttonStyle,
  containerStyle,
  ...props
}: FloatingIconButtonProps) {
  const { colors } = useThemeContext();
  const labelOf = useIconLabel();
  const placement = {
    position,
    zIndex,
    left,
    bottom,
    top: bottom === undefined ? (top ?? 10) : top,
    right: left === undefined ? (right ?? 16) : right,
  };

  return (
    <RoundButton
      {...props}
      label={labelOf(props.iconName, label)}
      diameter={size}
      iconSize={iconSize}
      iconColor={iconColor ?? colors.filterHeader}
      backgroundColor={backgroundColor ?? colors.iconBackground}
      style={[position === 'absolute' && placement, buttonStyle, containerStyle]}
    />
  );
}
