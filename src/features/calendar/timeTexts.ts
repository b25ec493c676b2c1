import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { dayjsIn } from '@/core/format';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import type { LanguageCodes } from '@/locales';
import { eventInstants } from '@/services/calendar';
import { convertTimezone, getTimezoneAbbreviation, toInstant, toWallClock } from '@/services/calendar/timezones';
import { clockOf, type EventTimeRange } from './dayMinutes';

dayjs.extend(relativeTime);

/**
 * Patterns are written in the English order. The other languages put the day before its month, and Turkish also puts
 * the weekday last.
 */
function inOrder(code: LanguageCodes, pattern: string): string {
  if (code === 'en') return pattern;
  const dayFirst = pattern.replace(/MMM DD?(, (?=YYYY))?/, (_, comma) => (comma ? 'D MMM ' : 'D MMM'));
  return code === 'tr' ? dayFirst.replace(/^(d+), (.*)$/, '$2 $1') : dayFirst;
}

/** Takes the language as a parameter, because dayjs's current language changes only after a screen has been drawn. */
export const formatIn = (code: LanguageCodes, time: string, pattern: string) =>
  dayjsIn(code, time).format(inOrder(code, pattern));

/** A duration in rounded words, such as "an hour". */
export const formatDurationWithLocale = (milliseconds: number, code: LanguageCodes) =>
  dayjsIn(code, milliseconds).from(0, true);

export const clockRange = ({ start, end }: EventTimeRange) => `${clockOf(start)} - ${clockOf(end)}`;

/** The times of the whole event in the device's zone, even if only one day's part of the event is given. */
export function wholeRangeOf(event: CalendarEventItem): EventTimeRange {
  const { start, end } = eventInstants(event);
  return { start: toWallClock(start), end: toWallClock(end) };
}

export interface ZoneTimes {
  /** Such as "CEST (UTC+02:00)", with the offset that holds at the start. */
  label: string;
  times: string;
}

/** Converts a range from the device's zone to another. Returns `null` if both zones are the same. */
export function foreignTimes(range: EventTimeRange, zone: string | undefined, deviceZone: string): ZoneTimes | null {
  if (!zone || zone === deviceZone) return null;
  const shift = (time: string) => convertTimezone(time, undefined, zone);
  return {
    label: getTimezoneAbbreviation(zone, toInstant(range.start)),
    times: clockRange({ start: shift(range.start), end: shift(range.end) }),
  };
}
