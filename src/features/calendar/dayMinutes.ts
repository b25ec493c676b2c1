// The timeline and the pickers use the time that a clock shows, and not the time that has passed since midnight. So ten
// o'clock is at the same height even on the day when summer time begins.

export const DAY_MINUTES = 24 * 60;
export const LAST_MINUTE = DAY_MINUTES - 1;
export const QUARTER = 15;
/** The time of day to show or to suggest when nothing else gives one. */
export const MORNING = 9 * 60;

/** A stretch of time within a day, in minutes after midnight by the clock. */
export interface Span {
  start: number;
  end: number;
}

/**
 * Times in the device's zone, as "YYYY-MM-DDTHH:mm:00". Texts in this form can be compared to find the earlier time.
 */
export interface EventTimeRange {
  start: string;
  end: string;
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

export const dayOf = (time: string) => time.slice(0, 10);
/** "HH:mm". */
export const clockOf = (time: string) => time.slice(11, 16);
export const minuteOf = (time: string) => Number(time.slice(11, 13)) * 60 + Number(time.slice(14, 16));
export const spanOf = ({ start, end }: EventTimeRange): Span => ({ start: minuteOf(start), end: minuteOf(end) });

/** Days since 1 January 1970. */
export const dayNumberOf = (day: string) => Date.parse(day) / 86_400_000;
export const dayAt = (dayNumber: number) => dayOf(new Date(dayNumber * 86_400_000).toISOString());

/** `minute` must lie within the day. */
export const timeOn = (day: string, minute: number) =>
  `${day}T${twoDigits(Math.floor(minute / 60))}:${twoDigits(minute % 60)}:00`;

export const rangeOn = (day: string, { start, end }: Span): EventTimeRange => ({
  start: timeOn(day, start),
  end: timeOn(day, end),
});

export const clampTimeToDay = (minute: number) => Math.min(Math.max(minute, 0), LAST_MINUTE);
export const roundToQuarter = (minutes: number) => Math.round(minutes / QUARTER) * QUARTER;
export const floorToQuarter = (minutes: number) => Math.floor(minutes / QUARTER) * QUARTER;

export const isMultiDay = ({ start, end }: EventTimeRange) => dayOf(start) !== dayOf(end);

const isMidnight = (time: string) => time.endsWith('T00:00:00');

/** Events have no whole-day flag, so this is decided by their times. */
export const isAllDay = ({ start, end }: EventTimeRange) =>
  isMidnight(start) && (isMidnight(end) || minuteOf(end) === LAST_MINUTE);
