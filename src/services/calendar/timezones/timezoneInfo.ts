import type { TimezoneInfo } from '@/core/records/timezone';
import { getStorageJson, removeStorageItem, setStorageItem } from '@/core/storage';
import { isObject } from '@/core/text';
import type { LanguageFile } from '@/locales';
import { getDeviceTimezoneInfo, getTimezoneList, getTimezoneOptions } from './entries';

const STORAGE_KEY = 'calendar_timezone_cache_1.1';
const OLDER_STORAGE_KEY = 'calendar_timezone_cache_1.0';
const STORED_FOR_MS = 86_400_000;

type StoredTimezoneInfo = TimezoneInfo & { timestamp: number };

const isStoredTimezoneInfo = (value: unknown): value is StoredTimezoneInfo =>
  isObject(value) &&
  typeof value.timestamp === 'number' &&
  isObject(value.deviceTimezoneInfo) &&
  [value.timezoneList, value.timezoneOptions].every((list) => Array.isArray(list) && list.length > 0);

/** The time zone information to use until the first calculation has finished. */
export function deviceZoneOnly(t?: LanguageFile): TimezoneInfo {
  const deviceTimezoneInfo = getDeviceTimezoneInfo(t);
  return {
    deviceTimezone: deviceTimezoneInfo.id,
    deviceTimezoneInfo,
    timezoneList: [],
    timezoneOptions: [],
    isLoading: false,
    lastCalculated: 0,
  };
}

/**
 * Returns the stored record if it fits the device's zone and the language. With another zone, events would be misplaced
 * after a flight, and names in another language would be unreadable.
 */
async function readStored(device: TimezoneInfo): Promise<TimezoneInfo | null> {
  const stored = await getStorageJson(STORAGE_KEY, isStoredTimezoneInfo);
  if (!stored) return null;

  const { timestamp, ...info } = stored;
  const isCurrent =
    Date.now() - timestamp < STORED_FOR_MS &&
    info.deviceTimezone === device.deviceTimezone &&
    info.deviceTimezoneInfo.name === device.deviceTimezoneInfo.name;
  return isCurrent ? { ...info, isLoading: false, lastCalculated: timestamp } : null;
}

interface Calculation {
  t: LanguageFile;
  /** The lists are only made for a signed-in user, as nobody else has a calendar. */
  isSignedIn: boolean;
  forceRefresh?: boolean;
}

/**
 * Making the lists is slow, as it takes a date formatter for each zone with summer time. So they are kept for a day.
 */
export async function calculateTimezones({ t, isSignedIn, forceRefresh }: Calculation): Promise<TimezoneInfo> {
  const timestamp = Date.now();
  if (!isSignedIn) return { ...deviceZoneOnly(), lastCalculated: timestamp };

  const device = deviceZoneOnly(t);
  const stored = forceRefresh ? null : await readStored(device);
  if (stored) return stored;

  const timezoneList = getTimezoneList(t);
  const timezoneOptions = getTimezoneOptions(device.deviceTimezoneInfo, timezoneList);
  const info = { ...device, timezoneList, timezoneOptions, lastCalculated: timestamp };
  await setStorageItem(STORAGE_KEY, JSON.stringify({ ...info, timestamp })).catch(() => {});
  return info;
}

/** Makes the next calculation start afresh. Never fails. */
export async function clearAllTimezoneCaches(): Promise<void> {
  await Promise.allSettled([OLDER_STORAGE_KEY, STORAGE_KEY].map((key) => removeStorageItem(key)));
}
