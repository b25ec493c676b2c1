import { Text, type TextProps } from '@/components';
import { useThemeContext } from '@/contexts';

/** One line on a block's colour. */
export function BlockText({ size = 11, ...props }: TextProps) {
  const { colors } = useThemeContext();
  return <Text size={size} color={colors.alwaysWhite} numberOfLines={1} {...props} />;
}
