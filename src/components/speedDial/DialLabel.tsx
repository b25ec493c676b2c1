/*
 * Renders a dial's text on one line, where the caller's `style` wins over the dimming.
 */
import { Text, type TextProps } from '../primitives/Text';

export function DialLabel({ isDimmed = false, style, ...props }: TextProps & { isDimmed?: boolean }) {
  return (
    <Text weight="semiBold" size={17} numberOfLines={1} {...props} style={[isDimmed && { opacity: 0.5 }, style]} />
  );
}
