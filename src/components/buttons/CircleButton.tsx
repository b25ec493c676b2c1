import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { RoundButton, type RoundButtonProps } from './RoundButton';
import { useIconLabel } from './useIconLabel';

export interface CircleButtonProps extends Pick<RoundButtonProps, 'onPress' | 'disabled' | 'isLoading' | 'testID'> {
  iconName: IconName;
  /** For screen readers. Only a glyph with one obvious meaning (close, back, share) can go without. */
  label?: string;
  iconSize?: number;
  iconColor?: string;
  iconBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CircleButton({
  label,
  iconSize = 18,
  iconColor,
  iconBackgroundColor,
  containerStyle,
  ...props
}: CircleButtonProps) {
  const { colors } = useThemeContext();
  const labelOf = useIconLabel();

  return (
    <View style={containerStyle}>
      <RoundButton
        {...props}
        label={labelOf(props.iconName, label)}
        diameter={iconSize < 30 ? 44 : 37}
        iconSize={iconSize}
        iconColor={props.isLoading ? colors.text : (iconColor ?? colors.text)}
        backgroundColor={iconBackgroundColor ?? colors.inputBackgroundOpal}
      />
    </View>
  );
}
