import type { CalendarEventItem } from '@/core/records/calendarEvent';

/** An event as the screens get it. Its stored times are its shown ones unless they are given. */
export function calendarItem(fields: Partial<CalendarEventItem> & { start: string; end: string }): CalendarEventItem {
  return {
    id: 'event',
    title: 'Viewing',
    summary: '',
    color: '#4CAF50',
    originalStart: fields.start,
    originalEnd: fields.end,
    alarms: [],
    location: '',
    url: '',
    calendarId: 'buyer',
    category: 'BUYER',
    hasMetadata: true,
    ...fields,
  };
}
