import type { PropsWithChildren } from 'react';
import { ReadFailure } from '@/components';

interface ReadListProps extends PropsWithChildren {
  read: { list: readonly unknown[]; hasFailed: boolean; reload(): unknown };
}

/** Shows that a read has failed: above the rows that are held, or in place of the text that there are none. */
export function ReadList({ read: { list, hasFailed, reload }, children }: ReadListProps) {
  const hasRows = list.length > 0;

  return (
    <>
      {hasFailed && <ReadFailure isCompact={hasRows} onRetry={reload} />}
      {(hasRows || !hasFailed) && children}
    </>
  );
}
