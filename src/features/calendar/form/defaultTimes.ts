import dayjs from 'dayjs';
import { toDayText, toFormTime } from '@/services/calendar';
import { MORNING, timeOn } from '../dayMinutes';

// For a form that comes without times. One that the calendar context opens has them already.

/** Today the nearest full hour, on another day the morning, and without a day now. */
export function getDefaultStartDate(day?: string): string {
  const now = dayjs();
  if (!day) return toFormTime(now);
  if (day !== toDayText(now)) return timeOn(day, MORNING);
  return toFormTime(now.startOf('hour').add(now.minute() > 30 ? 1 : 0, 'hour'));
}

export const getDefaultEndDate = (start: string) =>
  toFormTime((dayjs(start).isValid() ? dayjs(start) : dayjs()).add(1, 'hour'));
