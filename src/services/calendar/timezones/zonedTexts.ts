import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import type { EventTimezoneInfo } from '@/core/records/timezone';
import { convertTimezone, toInstant, toWallClock } from './conversions';
import { getDeviceTimezone } from './offsets';

dayjs.extend(utc);

export const DEFAULT_TIMEZONE = 'UTC';

/** The device's zone at the first use of this module. `getDeviceTimezone` notices when the user travels. */
export const DEVICE_TIMEZONE = getDeviceTimezone();

/** What a zone's clocks show at `instant`. A text without "Z" or an offset is read as a time in the device's zone. */
export function formatDateInTimezone(instant: Date | string, zone?: string, pattern = 'YYYY-MM-DD HH:mm:ss'): string {
  const wallClock = toWallClock(typeof instant === 'string' ? toInstant(instant) : instant, zone);
  // This clock time is formatted as if it were UTC, where the clocks never skip an hour.
  return dayjs.utc(wallClock).format(pattern);
}

export const createTimezoneAwareDateString = (instant: Date | string, zone?: string, pattern = 'YYYY-MM-DDTHH:mm:ss') =>
  formatDateInTimezone(instant, zone, pattern);

/** The inverse of `createTimezoneAwareDateString`. */
export const parseTimezoneAwareDateString = (wallClock: string, zone?: string) => toInstant(wallClock, zone);

/**
 * Converts a clock time from `fromZone` to `toZone`: in winter, 10:00 in Madrid becomes 12:00 in Istanbul. The clock
 * time is given, and returned, as the instant at which the device's own clock shows it. An unreadable text is returned
 * as it is.
 */
function shifted(time: string, fromZone?: string, toZone?: string): string {
  const onDevice = toInstant(time);
  if (Number.isNaN(onDevice.getTime())) return time;
  return toInstant(convertTimezone(toWallClock(onDevice), fromZone, toZone)).toISOString();
}

export const convertEventTimeToDisplay = (time: string, stamp: EventTimezoneInfo, displayZone?: string) =>
  shifted(time, stamp.originalTimezone, displayZone);

export const convertDisplayTimeToEvent = (time: string, stamp: EventTimezoneInfo, displayZone?: string) =>
  shifted(time, displayZone, stamp.originalTimezone);
