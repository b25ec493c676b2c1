import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { toInstant } from './timezones';

type Times = Pick<CalendarEventItem, 'start' | 'end' | 'originalStart' | 'originalEnd' | 'timezone'>;

/** When the whole event starts and ends, also when given one day's piece of it. */
export function eventInstants({ start, end, originalStart, originalEnd, timezone }: Times) {
  return {
    start: originalStart ? toInstant(originalStart, timezone) : toInstant(start),
    end: originalEnd ? toInstant(originalEnd, timezone) : toInstant(end),
  };
}
