import { ActivityIndicator } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { system } from '@/platform/system';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import type { TouchableOpacityProps } from '../primitives/TouchableOpacity';
import { HapticTouchable } from './HapticTouchable';
import { PillHolder, PillSeparator, usePillStyle } from './Pill';

export interface BottomActionButtonProps extends TouchableOpacityProps {
  /** Primary and tertiary are red, secondary is blue. Tertiary has a grey label. */
  type?: 'primary' | 'secondary' | 'tertiary';
  /** Colour of the label, the separator, the spinner and the glyph. */
  color?: string;
  size?: number;
  icon?: IconName;
  isLoading?: boolean;
  positionLeft?: boolean;
  inDrawer?: boolean;
  children: string;
}

export function BottomActionButton({
  type = 'primary',
  color,
  size = 17,
  icon,
  disabled = false,
  isLoading = false,
  positionLeft = false,
  inDrawer = false,
  style,
  children,
  ...props
}: BottomActionButtonProps) {
  const { colors } = useThemeContext();
  const { bottom } = useSafeAreaInsets();
  const pill = usePillStyle(type === 'secondary' ? colors.tavorinBlue : colors.tavorinRed);
  const contentColor = color ?? (type === 'tertiary' ? colors.textLight : colors.white);
  const isInert = disabled || isLoading;
  // An iPhone's home indicator already leaves enough room below the button.
  const clearance = system.isAndroid || inDrawer || bottom === 0 ? 15 : 0;

  return (
    <PillHolder side={positionLeft ? 'left' : 'right'} bottom={bottom + clearance}>
      <HapticTouchable
        aria-label={children}
        aria-busy={isLoading}
        {...props}
        disabled={isInert}
        style={[pill, style, isInert && { opacity: 0.6 }]}
      >
        <Text weight="semiBold" size={size} color={contentColor} numberOfLines={1}>
          {children}
        </Text>
        <PillSeparator color={contentColor} />
        {isLoading && <ActivityIndicator size="small" color={contentColor} />}
        {icon && !isLoading && <Icon name={icon} size={20} color={contentColor} />}
      </HapticTouchable>
    </PillHolder>
  );
}
