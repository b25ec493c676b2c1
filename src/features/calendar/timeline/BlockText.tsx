import { Text, type TextProps } from '@/components';
import { useThemeContext } from '@/contexts';

/** One line of text on a coloured block. */
export function BlockText({ size = 11, ...props }: TextProps) {
  const { colors } = useThemeContext();
  return <Text size={size} color={colors.alwaysWhite} numberOfLines={1} {...props} />;
}
