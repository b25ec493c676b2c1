import { endpoints } from '@/core/endpoints';
import { formatDate } from '@/core/format';
import { get, TIME_DIFF_KEY } from '@/core/http';
import { setStorageItem } from '@/core/storage';

interface ServerVersion {
  Version?: { ServerTime?: string };
  version?: { serverTime?: string };
}

const wholeSeconds = (milliseconds: number) => Math.floor(milliseconds / 1000);

async function fetchDifference(): Promise<number> {
  try {
    const answer = await get<ServerVersion>(endpoints.version.serverVersion);
    const serverTime = answer?.Version?.ServerTime ?? answer?.version?.serverTime;
    return wholeSeconds(Date.now()) - wholeSeconds(formatDate(serverTime).getTime());
  } catch (error) {
    console.error('Failed to get server version or calculate time_diff:', error);
    return 0;
  }
}

/** The server's version tells its time. Stores the phone's clock minus that, which the anti-abuse token corrects for. */
export async function getVersion(): Promise<void> {
  const seconds = await fetchDifference();
  // Without a readable time, the difference of an earlier launch is the best there is.
  if (!Number.isNaN(seconds)) await setStorageItem(TIME_DIFF_KEY, String(seconds)).catch(() => {});
}
