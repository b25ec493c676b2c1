/*
 * Wraps its children in the container style from `loginStyles` and adds the border colour here,
 * because that depends on the current theme.
 */
import type { PropsWithChildren } from 'react';
import { View } from '@/components';
import { useThemeContext } from '@/contexts';
import { loginStyles } from './loginStyles';

export function FormBox({ children }: PropsWithChildren) {
  const { colors } = useThemeContext();

  return (
    <View borderColor={colors.border} style={loginStyles.loginContainer}>
      {children}
    </View>
  );
}
