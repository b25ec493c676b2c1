import { StyleSheet } from 'react-native';
import { ReadFailure } from '@/components';

/** A failure among the messages. */
export function FailureStrip({ onRetry }: { onRetry: () => void }) {
  return <ReadFailure isCompact onRetry={onRetry} style={styles.strip} />;
}

const styles = StyleSheet.create({ strip: { maxWidth: 480, marginHorizontal: 15 } });
