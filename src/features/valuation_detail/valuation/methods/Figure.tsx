/*
 * Stacks a centred caption, its text and any children, such as the price per square metre on a
 * method's card. The group is labelled with the caption, so that a screen reader can tell which
 * figure it is.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { sharedStyles, Text, View } from '@/components';
import { useThemeContext } from '@/contexts';

/** One figure of a method under its caption. */
export function Figure({ caption, text, children }: PropsWithChildren<{ caption: string; text: string }>) {
  const { colors } = useThemeContext();

  return (
    <View role="group" aria-label={caption} style={styles.figure}>
      <Text size={12} color={colors.textLight} style={sharedStyles.textAlignCenter}>
        {caption}
      </Text>
      <Text type="h6" style={sharedStyles.textAlignCenter}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ figure: { alignItems: 'center', gap: 4 } });
