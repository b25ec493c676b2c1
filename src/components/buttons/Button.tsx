import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '../primitives/TouchableOpacity';
import { type ButtonVariant, buttonColors } from './buttonColors';

export interface ButtonProps extends TouchableOpacityProps {
  /** Primary is red, secondary (the default) blue, tertiary neutral. */
  variant?: ButtonVariant;
  /** Used only when there is no `variant`. */
  type?: Exclude<ButtonVariant, 'danger'>;
  fill?: 'fill' | 'outline';
  /** Size of the label. The glyphs follow it. */
  size?: number;
  /** Colour of the label, the glyphs and the spinner. */
  color?: string;
  icon?: IconName;
  iconRight?: IconName;
  isLoading?: boolean;
  children?: ReactNode;
}

export function Button({
  type = 'secondary',
  variant,
  fill,
  size = 16,
  color,
  backgroundColor,
  borderColor,
  icon,
  iconRight,
  disabled = false,
  isLoading = false,
  style,
  children,
  ...props
}: ButtonProps) {
  const { colors } = useThemeContext();
  const scheme = buttonColors(colors, variant ?? type, fill === 'outline', { backgroundColor, borderColor });
  const contentColor = color ?? scheme.content;
  const isInert = disabled || isLoading;

  return (
    <TouchableOpacity
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-busy={isLoading}
      {...props}
      disabled={isInert}
      style={[styles.button, isInert && styles.inert, scheme.container, style]}
    >
      {isLoading && <ActivityIndicator size="small" color={contentColor} />}
      {icon && !isLoading && <Icon name={icon} size={size - 2} color={contentColor} />}
      <Text weight="semiBold" size={size} color={contentColor} numberOfLines={1} style={styles.label}>
        {children}
      </Text>
      {iconRight && !isLoading && <Icon name={iconRight} size={size - 1} color={contentColor} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderRadius: 8,
  },
  inert: { opacity: 0.6 },
  label: { flexShrink: 1 },
});
