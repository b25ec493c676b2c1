/*
 * Turns an event into the short texts and icons of its card: a status, a date, one or two zones,
 * and the alarms. Two views of its time are used. Comparisons with the present and offsets rest on
 * the instants from `eventInstants`, while dates and clock times come from `wholeRangeOf`, so an
 * event shown on one of its days is still described as a whole. The functions keep no state and
 * take the present time as an argument.
 */
import type { IconName } from '@/core/icons';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import type { TimezoneInfo } from '@/core/records/timezone';
import type { ColorName } from '@/core/theme/palette';
import type { LanguageCodes, LanguageFile } from '@/locales';
import { eventInstants } from '@/services/calendar';
import { alarmToMinutes } from '@/services/calendar/reminders';
import { formatTimezoneOffset, getTimezoneDisplayName, getTimezoneOffset } from '@/services/calendar/timezones';
import { isAllDay, isMultiDay } from '../dayMinutes';
import { clockRange, foreignTimes, formatDurationWithLocale, formatIn, wholeRangeOf } from '../timeTexts';

export interface Fact {
  icon: IconName;
  text: string;
  detail?: string;
}

interface Wording {
  t: LanguageFile;
  code: LanguageCodes;
}

/**
 * At the very instant of its end an event has not ended yet. `statusOf` makes the same comparison,
 * so both agree on what is past.
 */
export const hasEnded = (event: CalendarEventItem, now: Date) => eventInstants(event).end < now;

/** At the exact moment of its start or end, an event has no status. */
export function statusOf(
  event: CalendarEventItem,
  now: Date,
  { t: { locale }, code }: Wording,
): { color: ColorName; badge: Fact; time?: Fact } {
  const { start, end } = eventInstants(event);
  // The distance is taken without its sign, so it serves for times before and after `now`; the
  // words added by each case tell the direction.
  const distanceTo = (time: Date) => formatDurationWithLocale(Math.abs(time.getTime() - now.getTime()), code);

  if (end < now) {
    return {
      color: 'textLight',
      badge: { icon: 'check-circle', text: locale.past_event },
      time: { icon: 'time-past', text: `${distanceTo(end)} ${locale.time_ago}` },
    };
  }
  if (start > now) {
    return {
      color: 'tavorinBlue',
      badge: { icon: 'clock', text: locale.upcoming_event },
      time: { icon: 'hourglass-half', text: distanceTo(start) },
    };
  }
  if (start < now && end > now) {
    return {
      color: 'green',
      badge: { icon: 'play-circle', text: locale.ongoing_event },
      time: { icon: 'duration-alt', text: `${distanceTo(end)} ${locale.time_left}` },
    };
  }
  // Reached when `now` equals the start or the end. There is no `time`, so the card draws no
  // second badge.
  return { color: 'text', badge: { icon: 'clock', text: '' } };
}

/**
 * A timed event within one day has its clock range in the text, after the date. One over several
 * days has both dates in the text, which moves the clock range to the detail, as in "22:00 -
 * 11:00". An all-day event has the words for that as its detail in both cases.
 */
export function dateFact(event: CalendarEventItem, { t, code }: Wording): Fact {
  const range = wholeRangeOf(event);
  const dateOf = (time: string) => formatIn(code, time, 'dddd, ll');
  const detail = isAllDay(range) ? t.locale.all_day : undefined;
  const oneDay = detail ? dateOf(range.start) : `${dateOf(range.start)} • ${clockRange(range)}`;
  return {
    icon: 'calendar',
    text: isMultiDay(range) ? `${dateOf(range.start)} - ${dateOf(range.end)}` : oneDay,
    detail: isMultiDay(range) ? (detail ?? clockRange(range)) : detail,
  };
}

/** The device's zone, and the event's zone if it differs. Each is shown with its offset at the time of the event. */
export function zoneFacts(event: CalendarEventItem, zones: TimezoneInfo, { locale }: LanguageFile): Fact[] {
  const { start } = eventInstants(event);
  const range = wholeRangeOf(event);
  const { deviceTimezone } = zones;
  // An event without a zone counts as one in the device's zone.
  const { timezone = deviceTimezone } = event;
  // The offset is taken at the event's start, not at present, because it can change with the
  // season: Madrid has UTC+02:00 in July and UTC+01:00 in January.
  const getTimezoneWithOffset = (zone: string, role: string) =>
    `${getTimezoneDisplayName(zone, zones)} (${formatTimezoneOffset(getTimezoneOffset(zone, start))}) (${role})`;

  const device: Fact = { icon: 'mobile', text: getTimezoneWithOffset(deviceTimezone, locale.device_timezone) };
  const foreign = foreignTimes(range, timezone, deviceTimezone);
  // With no foreign times, the device's row needs no clock times, since the date's row gives them.
  // Otherwise both zones show theirs, to be compared.
  if (!foreign) return [device];
  return [
    { ...device, detail: clockRange(range) },
    { icon: 'language', text: getTimezoneWithOffset(timezone, locale.event_timezone), detail: foreign.times },
  ];
}

/** The event's alarms, in the order in which they ring. */
export function alarmFacts(event: CalendarEventItem, { t: { locale }, code }: Wording): Fact[] {
  const { start } = eventInstants(event);
  // Alarms that give no minutes are dropped by the empty list, and negative ones by the filter.
  // More minutes before the start means an earlier alarm, so the sort is descending: 0, 60 and 10
  // become 60, 10 and 0, and the 0 gets its own wording. The sort works on the new array and
  // leaves `event.alarms` as it is.
  return event.alarms
    .flatMap((alarm) => alarmToMinutes(alarm, start) ?? [])
    .filter((minutes) => minutes >= 0)
    .sort((a, b) => b - a)
    .map((minutes) => ({
      icon: 'bell',
      text: minutes ? `${formatDurationWithLocale(minutes * 60_000, code)} ${locale.before}` : locale.at_time_of_event,
    }));
}
