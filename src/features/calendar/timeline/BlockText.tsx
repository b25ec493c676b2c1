import { Text, type TextProps } from '@/components';
import { useThemeContext } from '@/contexts';

/** A text on a coloured block. It has one line, unless `numberOfLines` allows more. */
export function BlockText({ size = 11, ...props }: TextProps) {
  const { colors } = useThemeContext();
  return <Text size={size} color={colors.alwaysWhite} numberOfLines={1} {...props} />;
}
