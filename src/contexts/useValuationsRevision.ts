import { useSyncExternalStore } from 'react';
import { onValuationsChanged, valuationsRevision } from '@/services/valuationList';

/** Changes whenever the user's valuations do. It belongs in the key of every request for them. */
export function useValuationsRevision(): number {
  return useSyncExternalStore(onValuationsChanged, valuationsRevision);
}
