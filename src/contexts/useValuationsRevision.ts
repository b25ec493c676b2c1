import { useSyncExternalStore } from 'react';
import { onValuationsChanged, valuationsRevision } from '@/services/valuationList';

/** Changes whenever the user's valuations do. Every request for them takes it as its `revision`, or in its key. */
export function useValuationsRevision(): number {
  return useSyncExternalStore(onValuationsChanged, valuationsRevision);
}
