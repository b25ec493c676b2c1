import { useSyncExternalStore } from 'react';
import { onValuationsChanged, valuationsRevision } from '@/services/valuationList';

/** Changes whenever the user's valuations do. A request that has it in its `revision` or `key` is then sent again. */
export function useValuationsRevision(): number {
  return useSyncExternalStore(onValuationsChanged, valuationsRevision);
}
