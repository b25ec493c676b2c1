import type { PropsWithChildren } from 'react';
import { ReadFailure } from '@/components';

interface ReadListProps extends PropsWithChildren {
  read: { list: readonly unknown[]; hasFailed: boolean; reload(): unknown };
}

/**
 * Shows that a list could not be loaded. If the list still has old rows, the failure is shown above them. Otherwise it
 * replaces the text for an empty list.
 */
export function ReadList({ read: { list, hasFailed, reload }, children }: ReadListProps) {
  const hasRows = list.length > 0;

  return (
    <>
      {hasFailed && <ReadFailure isCompact={hasRows} onRetry={reload} />}
      {(hasRows || !hasFailed) && children}
    </>
  );
}
