import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Panel, Text } from '@/components';
import { useThemeContext } from '@/contexts';

/** A `Panel` without padding, so that a chart or a table fills it from edge to edge. */
export function FlushPanel({ children }: PropsWithChildren) {
  return <Panel style={styles.flush}>{children}</Panel>;
}

/** A card's small print. */
export function CardNote({ children }: { children: string }) {
  const { colors } = useThemeContext();

  return (
    <Text size={12} color={colors.textLight}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ flush: { padding: 0, gap: 0, overflow: 'hidden' } });
