import { getStorageItem } from '../storage';

/** The phone's clock minus the service's, in whole seconds. Measured at start-up. */
export const TIME_DIFF_KEY = 'time_diff';

/**
 * The service's time in milliseconds. It is calculated from the phone's clock, which may be days off, and the stored
 * difference.
 */
export async function serviceTime(): Promise<number> {
  const difference = Math.trunc(Number(await getStorageItem(TIME_DIFF_KEY))) || 0;
  return Date.now() - difference * 1000;
}
