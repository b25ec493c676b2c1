import { useState } from 'react';
import { useRequest } from '@/core/requests';

/** A request whose latest answer stays through a failure, and while that of another key is awaited. */
export function useHeldRead<Answer>(load: (signal: AbortSignal) => Promise<Answer | null>, key: string) {
  const [held, setHeld] = useState<Answer>();
  const { isLoading, isRefreshing, hasFailed, reload } = useRequest(load, { key, onSuccess: setHeld });
  return { held, setHeld, isLoading, isRefreshing, hasFailed, reload };
}
