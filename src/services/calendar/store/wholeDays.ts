import dayjs from 'dayjs';
import { toInstant, toWallClock } from '../timezones';
import type { StoredCalendarEvent } from './records';

// A whole-day event belongs to no time zone: it is on the same date wherever the user goes. So the app's stored copy of
// such an event has no `timezone`, and its times are read in whatever zone the device is in.

export function onEveryClock({ timezone, timezoneInfo, ...copy }: StoredCalendarEvent): StoredCalendarEvent {
  const onDevice = (time: string) => toWallClock(toInstant(time, timezone));
  return { ...copy, startDate: onDevice(copy.startDate), endDate: onDevice(copy.endDate) };
}

/**
 * The end of the last day if the event lasts whole days, otherwise `undefined`. The form ends a day at 23:59 or at
 * midnight.
 */
export function endOfWholeDays({ startDate, endDate, timezone }: StoredCalendarEvent): string | undefined {
  const [start, end] = [dayjs(toInstant(startDate, timezone)), dayjs(toInstant(endDate, timezone))];
  const lastMinute = end.isSame(end.startOf('day')) ? end.subtract(1, 'minute') : end;
  const isWholeDays = start.isSame(start.startOf('day')) && lastMinute.format('HH:mm') === '23:59' && end > start;
  return isWholeDays ? lastMinute.second(59).toISOString() : undefined;
}

/**
 * Removes the time zone from a copy that lasts whole days. An earlier version stored whole days as instants. These are
 * recognised only while the device is in the zone where they were stored: 21:00 UTC is midnight in Istanbul, but not in
 * London.
 */
export const withoutZone = (copy: StoredCalendarEvent): StoredCalendarEvent =>
  (copy.timezone || copy.startDate.endsWith('Z')) && endOfWholeDays(copy) ? onEveryClock(copy) : copy;
