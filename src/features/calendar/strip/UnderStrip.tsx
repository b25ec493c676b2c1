import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLOSED_HEIGHT } from './sizes';

/** Places the content below the closed strip. When the strip is opened, it covers the content. */
export function UnderStrip({ strip, children }: { strip: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.frame}>
      <View style={styles.strip}>{strip}</View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, paddingTop: CLOSED_HEIGHT, overflow: 'hidden' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
