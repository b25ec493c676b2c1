import { endpoints } from '@/core/endpoints';
import { formatDate } from '@/core/format';
import { get, TIME_DIFF_KEY } from '@/core/http';
import { setStorageItem } from '@/core/storage';

interface ServerVersion {
  Version?: { ServerTime?: string | null } | null;
  version?: { serverTime?: string | null } | null;
}

const wholeSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

/** Ignores a failed write, which `setStorageItem` has already logged. */
const storeDifference = (seconds: number) => setStorageItem(TIME_DIFF_KEY, String(seconds)).catch(() => {});

/**
 * Asks the server for its version, and returns whether it has answered. The answer also contains the server's time, so
 * this function stores how far the phone's clock is ahead. That difference corrects the time in the anti-abuse token
 * and in the checks for expired tokens.
 */
export async function getVersion(): Promise<boolean> {
  try {
    const answer = await get<ServerVersion>(endpoints.version.serverVersion, { skipsRefresh: true });
    const serverTime = answer?.Version?.ServerTime ?? answer?.version?.serverTime;
    const seconds = wholeSeconds(Date.now()) - wholeSeconds(formatDate(serverTime).getTime());
    // An answer without a readable time leaves the stored difference as it is. A failed request resets it to 0.
    if (!Number.isNaN(seconds)) await storeDifference(seconds);
    return answer !== null;
  } catch (error) {
    console.error('Failed to get server version or calculate time_diff:', error);
    await storeDifference(0);
    return false;
  }
}
