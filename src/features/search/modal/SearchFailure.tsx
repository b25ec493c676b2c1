import { StyleSheet } from 'react-native';
import { ReadFailure } from '@/components';

/** Shown under a tab's strip when the tab's request has failed. */
export function SearchFailure({ onRetry }: { onRetry: () => unknown }) {
  return <ReadFailure isCompact onRetry={onRetry} style={styles.strip} />;
}

const styles = StyleSheet.create({ strip: { marginHorizontal: 16, marginBottom: 0 } });
