import { useState } from 'react';
import { useToday } from '@/core/device';
import { useRequest } from '@/core/requests';

/**
 * A request that keeps its latest answer if it fails, and while it loads the answer for a new key. It is sent again on
 * a new day. `isLoading` is true only while the first answer for the key is awaited.
 */
export function useHeldRead<Answer>(load: (signal: AbortSignal) => Promise<Answer | null>, key: string) {
  const [held, setHeld] = useState<Answer>();
  const read = useRequest(load, { key, revision: useToday(), onSuccess: setHeld });
  const { data, isRefreshing, hasFailed, reload } = read;
  return { held, setHeld, isLoading: read.isLoading && data === undefined, isRefreshing, hasFailed, reload };
}
