import type { DeviceCalendar, DeviceCalendarEvent } from '../../calendars/interface';

function tomorrowAt(hour: number): string {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, hour).toISOString();
}

function event(calendarId: string, title: string, hour: number): DeviceCalendarEvent {
  const times = { startDate: tomorrowAt(hour), endDate: tomorrowAt(hour + 1) };
  return { id: `${calendarId}-1`, calendarId, title, ...times, notes: '', location: '', url: '', alarms: [30] };
}

/** Neither calendar belongs to the app, although the title "Buyer leads" contains the word for an event category. */
const list: DeviceCalendar[] = [
  { id: 'personal', title: 'Personal', color: '#1BADF8', isWritable: true, isHidden: false },
  { id: 'shared', title: 'Buyer leads', color: '#4CAF50', isWritable: true, isHidden: false },
];

export const calendars = {
  lastId: 0,
  list,
  events: [event('personal', 'Dentist', 9), event('shared', 'Team call', 16)],
};
