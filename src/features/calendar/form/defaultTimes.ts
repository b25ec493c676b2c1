import dayjs from 'dayjs';
import { toDayText, toFormTime } from '@/services/calendar';
import { MORNING, timeOn } from '../dayMinutes';

// The start and end of an event form that is opened without times. So far the calendar context always passes times, and
// no screen calls these functions.

/** For today the nearest full hour, for another day the morning, and without a day the present time. */
export function getDefaultStartDate(day?: string): string {
  const now = dayjs();
  if (!day) return toFormTime(now);
  if (day !== toDayText(now)) return timeOn(day, MORNING);
  return toFormTime(now.startOf('hour').add(now.minute() > 30 ? 1 : 0, 'hour'));
}

export const getDefaultEndDate = (start: string) =>
  toFormTime((dayjs(start).isValid() ? dayjs(start) : dayjs()).add(1, 'hour'));
