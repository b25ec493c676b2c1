import type { StyleProp, ViewStyle } from 'react-native';
import { CircleButton } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

interface MapButtonProps {
  iconName: IconName;
  label: string;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A round button over a map, grey while it is disabled. */
export function MapButton({ iconColor, style, ...props }: MapButtonProps) {
  const { colors } = useThemeContext();

  return (
    <CircleButton
      {...props}
      iconColor={props.disabled ? colors.textDisabled : (iconColor ?? colors.filterHeader)}
      containerStyle={style}
    />
  );
}
