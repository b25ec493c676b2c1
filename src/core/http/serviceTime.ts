import { getStorageItem } from '../storage';

/** The phone's clock minus the service's, in whole seconds. Measured at start-up. */
export const TIME_DIFF_KEY = 'time_diff';

/** The service's time in milliseconds, as well as the phone can tell: its own clock may be days off. */
export async function serviceTime(): Promise<number> {
  const difference = Math.trunc(Number(await getStorageItem(TIME_DIFF_KEY))) || 0;
  return Date.now() - difference * 1000;
}
