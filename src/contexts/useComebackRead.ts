import { useEffect } from 'react';
import { onForeground, onReconnect } from '@/core/device';
import { useStableHandler } from '@/core/requests';

const PAUSE_MS = 3 * 60_000;

/**
 * Reads a user's records again when the app or the network comes back, every few minutes at most. A sign-in counts as
 * the first read. `read` returns whether it succeeded. If not, it runs again at the next comeback.
 */
export function useComebackRead(userId: string | undefined, read: () => Promise<boolean>): void {
  const readNow = useStableHandler(read);

  useEffect(() => {
    if (!userId) return;
    let readAt = Date.now();

    async function follow() {
      if (Date.now() - readAt >= PAUSE_MS && (await readNow())) readAt = Date.now();
    }

    const stops = [onForeground(() => void follow()), onReconnect(() => void follow())];
    return () => {
      for (const stop of stops) stop();
    };
  }, [userId, readNow]);
}
