import { StatusBar } from 'expo-status-bar';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Emblem, type EmblemProps, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';

interface FullScreenNoticeProps extends EmblemProps {
  message: string;
}

/** A whole screen that blocks the app: an animated emblem, a message and what the user can do about it. */
export function FullScreenNotice({ message, children, ...emblem }: PropsWithChildren<FullScreenNoticeProps>) {
  const { colors, theme } = useThemeContext();

  return (
    <View backgroundColor={colors.background} style={styles.screen}>
      <StatusBar style={theme === 'dark' ? 'light' : 'dark'} />
      <Emblem {...emblem} />
      <Text role="heading" size={18} weight="semiBold" style={styles.message}>
        {message}
      </Text>
      {children && <View style={styles.actions}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32, padding: 32 },
  message: { maxWidth: 420, textAlign: 'center', lineHeight: 26 },
  actions: { width: '100%', maxWidth: 320 },
});
