import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ReadFailure, View } from '@/components';
import { useThemeContext } from '@/contexts';
import { ErrorBoundary } from '@/platform/ErrorBoundary';

interface BoundaryProps {
  /** Drawn over the error text, for example a way back. */
  withFailure?: ReactNode;
}

/** When its children throw, shows the error text with a Try Again button in their place. */
export function Boundary({ withFailure, children }: PropsWithChildren<BoundaryProps>) {
  const { colors } = useThemeContext();

  return (
    <ErrorBoundary
      fallback={(retry) => (
        <View backgroundColor={colors.background} style={styles.failure}>
          <ReadFailure onRetry={retry} />
          {withFailure}
        </View>
      )}
    >
      {children}
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center' } });
