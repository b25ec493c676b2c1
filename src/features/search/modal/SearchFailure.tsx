import { StyleSheet } from 'react-native';
import { ReadFailure } from '@/components';

/** Stands under a tab's strip when what the tab asked for could not be read. */
export function SearchFailure({ onRetry }: { onRetry: () => unknown }) {
  return <ReadFailure isCompact onRetry={onRetry} style={styles.strip} />;
}

const styles = StyleSheet.create({ strip: { marginHorizontal: 16, marginBottom: 0 } });
