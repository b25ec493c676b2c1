import type { DeviceCalendar, DeviceCalendarEvent } from '../../calendars/interface';

function tomorrowAt(hour: number): string {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1, hour).toISOString();
}

function event(calendarId: string, title: string, hour: number): DeviceCalendarEvent {
  const times = { startDate: tomorrowAt(hour), endDate: tomorrowAt(hour + 1) };
  return { id: `${calendarId}-1`, calendarId, title, ...times, notes: '', location: '', url: '', alarms: [30] };
}

/**
 * The app takes a calendar for its own only if the title contains "Tavorin". So neither of these is the app's, although
 * "Buyer" is also the name of one of the app's calendar categories.
 */
const list: DeviceCalendar[] = [
  { id: 'personal', title: 'Personal', color: '#1BADF8', isWritable: true, isHidden: false },
  { id: 'shared', title: 'Buyer leads', color: '#4CAF50', isWritable: true, isHidden: false },
];

export const calendars = {
  lastId: 0,
  list,
  events: [event('personal', 'Dentist', 9), event('shared', 'Team call', 16)],
};
