import dayjs from 'dayjs';
import { getZoneOffsetMinutes, wallClockToInstant } from '@/core/format';
import type { EventTimezoneInfo } from '@/core/records/timezone';
import { formatTimezoneOffset, getDeviceTimezone, getTimezoneOffset, isDaylightSavingTime } from './offsets';

// A `Date` here is always a true instant, and a wall-clock time is always a text, "YYYY-MM-DDTHH:mm:ss". A `Date`
// shifted to stand for another zone's clock could not hold the hour that the device's own clock skips in spring.
// No zone, or one that the device does not know, means the device's zone.

const WALL_CLOCK = 'YYYY-MM-DDTHH:mm:ss';

/**
 * The instant at which a zone's clocks show `wallClock`. If the text ends in "Z" or an offset, that counts and not the
 * zone.
 */
export function toInstant(wallClock: string, zone?: string): Date {
  try {
    if (zone) return wallClockToInstant(wallClock, zone);
  } catch {
    // The device does not know the zone, so its own zone is used below.
  }
  return dayjs(wallClock).toDate();
}

/** What a zone's clocks show at an instant. */
export function toWallClock(instant: Date, zone?: string): string {
  try {
    if (zone) {
      const shown = new Date(instant.getTime() + getZoneOffsetMinutes(zone, instant) * 60_000);
      return shown.toISOString().slice(0, WALL_CLOCK.length);
    }
  } catch {
    // The device does not know the zone, so its own zone is used below.
  }
  return dayjs(instant).format(WALL_CLOCK);
}

/**
 * As `toWallClock`, but also exact for the hour that the clocks show twice in autumn: a time in its second pass ends in
 * the zone's offset, such as "2025-10-26T02:30:00+01:00" in Berlin.
 */
export function toStoredTime(instant: Date, zone: string): string {
  const wallClock = toWallClock(instant, zone);
  if (toInstant(wallClock, zone).getTime() === instant.getTime()) return wallClock;
  return wallClock + formatTimezoneOffset(getTimezoneOffset(zone, instant)).replace('UTC', '');
}

/** What the clocks of `toZone` show while those of `fromZone` show `wallClock`. An unreadable text stays as it is. */
export function convertTimezone(wallClock: string, fromZone?: string, toZone?: string): string {
  const instant = toInstant(wallClock, fromZone);
  return Number.isNaN(instant.getTime()) ? wallClock : toWallClock(instant, toZone);
}

/** `start` is the event's instant, or its time on the clocks of `zone`. */
export function createEventTimezone(zone = getDeviceTimezone(), start: Date | string = new Date()): EventTimezoneInfo {
  const instant = typeof start === 'string' ? toInstant(start, zone) : start;
  return {
    originalTimezone: zone,
    utcOffset: getTimezoneOffset(zone, instant),
    isDST: isDaylightSavingTime(zone, instant),
  };
}
