import type { DeviceCalendar, DeviceCalendarEvent } from '@/platform/calendars/interface';
import { simulator } from '@/platform/simulator';
import { setDeviceZone } from './deviceZone';

/** A phone in Istanbul on 20 March 2025 at 10:07, with fake timers, that allows calendars and notifications. */
export function resetCalendarDevice() {
  simulator.reset();
  simulator.write('permissions', { calendar: 'granted', notifications: 'granted' });
  setDeviceZone('Europe/Istanbul');
  jest.useFakeTimers({ now: new Date('2025-03-20T07:07Z') });
}

export const deviceCalendars = () => simulator.read('calendars').list;

/** Without those of the sample calendars. */
export const deviceEvents = () =>
  simulator.read('calendars').events.filter(({ calendarId }) => !['personal', 'shared'].includes(calendarId));

export const pendingReminderIds = () => simulator.read('localNotifications').pending.map(({ id }) => id);

export function addDeviceCalendar(id: string, title: string, fields: Partial<DeviceCalendar> = {}) {
  const list = [...deviceCalendars(), { id, title, isWritable: true, isHidden: false, ...fields }];
  simulator.write('calendars', { list });
}

/** An hour long, on the next day unless `fields` say otherwise. */
export function deviceEvent(id: string, calendarId: string, fields: Partial<DeviceCalendarEvent> = {}) {
  const { startDate = '2025-03-21T09:00:00.000Z' } = fields;
  const endDate = new Date(Date.parse(startDate) + 3_600_000).toISOString();
  return { id, calendarId, title: id, startDate, endDate, notes: '', location: '', url: '', alarms: [], ...fields };
}

/** What the user does in the system's calendar app. */
export function changeDeviceEvents(change: (events: DeviceCalendarEvent[]) => DeviceCalendarEvent[]) {
  simulator.write('calendars', { events: change(simulator.read('calendars').events) });
}

export const addDeviceEvents = (...added: DeviceCalendarEvent[]) => changeDeviceEvents((all) => [...all, ...added]);
export const deleteOnDevice = (id: string) => changeDeviceEvents((all) => all.filter((event) => event.id !== id));
