import dayjs, { type ConfigType } from 'dayjs';
import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { toInstant } from './timezones';

type Times = Pick<CalendarEventItem, 'start' | 'end' | 'originalStart' | 'originalEnd' | 'timezone'>;

/** A time as an `EventForm` holds it. */
export const toFormTime = (time: ConfigType) => dayjs(time).format('YYYY-MM-DDTHH:mm:00');

/** When the event starts and ends. For one day's part of a longer event, these are the times of the whole event. */
export function eventInstants({ start, end, originalStart, originalEnd, timezone }: Times) {
  return {
    start: originalStart ? toInstant(originalStart, timezone) : toInstant(start),
    end: originalEnd ? toInstant(originalEnd, timezone) : toInstant(end),
  };
}
