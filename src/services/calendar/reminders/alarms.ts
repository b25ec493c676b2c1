import dayjs from 'dayjs';
import type { EventAlarm } from '@/core/records/calendarEvent';

/**
 * The whole minutes from the alarm to `start`. Negative for an alarm after the start, null for one without a readable
 * time.
 */
export function alarmToMinutes(alarm: EventAlarm, start: Date | string): number | null {
  if (typeof alarm === 'number') return alarm;
  const minutes = alarm.date ? dayjs(start).diff(alarm.date, 'minute') : Number.NaN;
  return Number.isNaN(minutes) ? null : minutes;
}
