import { useState } from 'react';
import { useRequest } from '@/core/requests';

/** A request that keeps its latest answer if it fails, and while it loads the answer for a new key. */
export function useHeldRead<Answer>(load: (signal: AbortSignal) => Promise<Answer | null>, key: string) {
  const [held, setHeld] = useState<Answer>();
  const { isLoading, isRefreshing, hasFailed, reload } = useRequest(load, { key, onSuccess: setHeld });
  return { held, setHeld, isLoading, isRefreshing, hasFailed, reload };
}
