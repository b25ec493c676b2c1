import { useThemeContext } from '@/contexts';
import { Text } from '../primitives/Text';

/** A small, light line that explains the control beside it. */
export function Note({ children }: { children: string }) {
  const { colors } = useThemeContext();

  return (
    <Text size={13} color={colors.textLight}>
      {children}
    </Text>
  );
}
