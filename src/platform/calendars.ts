// The library's older interface: it reads a list as plain records, where the newer one makes a native object of each.
import * as Calendar from 'expo-calendar/legacy';
import type { Calendars, DeviceCalendarEvent, DeviceEventDetails } from './interfaces/calendars';
import { system } from './system';

const OCCURRENCE_MARK = '@@';

/** Android keeps a whole day as midnight to midnight in UTC, whatever the device's zone. */
function localMidnight(utcMidnight: Date): number {
  return new Date(utcMidnight.getUTCFullYear(), utcMidnight.getUTCMonth(), utcMidnight.getUTCDate()).getTime();
}

function boundsOf({ startDate, endDate, allDay }: Calendar.Event): [Date, Date] {
  const [start, end] = [new Date(startDate), new Date(endDate || startDate)];
  return allDay && system.isAndroid
    ? [new Date(localMidnight(start)), new Date(localMidnight(end) - 1000)]
    : [start, end];
}

function toDeviceEvent(event: Calendar.Event): DeviceCalendarEvent {
  const [start, end] = boundsOf(event);
  const isOccurrence = Boolean(event.recurrenceRule);
  return {
    // Both systems give every occurrence the id of its series.
    id: isOccurrence ? `${event.id}${OCCURRENCE_MARK}${start.toISOString()}` : event.id,
    calendarId: event.calendarId,
    title: event.title ?? '',
    notes: event.notes ?? '',
    startDate: start.toISOString(),
    endDate: end.toISOString(),
    location: event.location ?? '',
    url: event.url ?? '',
    alarms: (event.alarms ?? []).map(({ absoluteDate, relativeOffset = 0 }) =>
      absoluteDate ? { date: absoluteDate } : Math.round(0 - relativeOffset),
    ),
    isAllDay: event.allDay,
    isOccurrence,
  };
}

const toLibraryEvent = ({ alarms, ...details }: DeviceEventDetails) => ({
  ...details,
  allDay: false,
  alarms: alarms.map((minutes) => ({ relativeOffset: 0 - minutes, method: Calendar.AlarmMethod.ALERT })),
});

const isNotFound = (error: unknown) =>
  error instanceof Error && 'code' in error && String(error.code).endsWith('EVENT_NOT_FOUND');

/** Null when it is gone. Throws for a repeating event. */
async function findWritableEvent(id: string): Promise<Calendar.Event | null> {
  const [seriesId = id] = id.split(OCCURRENCE_MARK);
  const event = await Calendar.getEventAsync(seriesId).catch((error) => {
    if (isNotFound(error)) return null;
    throw error;
  });
  if (event && (event.recurrenceRule || seriesId !== id)) throw new Error('A repeating event cannot be changed');
  return event;
}

export const calendars: Calendars = {
  async list() {
    return (await Calendar.getCalendarsAsync(Calendar.EntityTypes.EVENT)).map((calendar) => ({
      id: calendar.id,
      title: calendar.title ?? '',
      color: calendar.color?.toUpperCase(),
      isWritable: calendar.allowsModifications,
      isHidden: calendar.isVisible === false,
    }));
  },
  create({ title, color, account }) {
    // Android deletes a calendar whose account it does not know, unless that account is marked as local.
    const onAndroid = {
      source: { name: account, type: account, isLocalAccount: true },
      ownerAccount: account,
      accessLevel: Calendar.CalendarAccessLevel.OWNER,
      isVisible: true,
      isSynced: true,
    };
    const entityType = Calendar.EntityTypes.EVENT;
    return Calendar.createCalendarAsync({ title, name: title, color, entityType, ...(system.isAndroid && onAndroid) });
  },
  async getEvents(calendarIds, from, to) {
    if (calendarIds.length === 0) return [];
    const events = await Calendar.getEventsAsync([...calendarIds], from, to);
    // When none of the ids is known any more, iOS answers from every calendar.
    return events.filter(({ calendarId }) => calendarIds.includes(calendarId)).map(toDeviceEvent);
  },
  createEvent: (calendarId, details) => Calendar.createEventAsync(calendarId, toLibraryEvent(details)),
  async updateEvent(id, details) {
    // Android reports success for an event that is gone.
    const current = await findWritableEvent(id);
    if (!current) throw new Error(`No event has the id ${id}`);
    // What an update does not name is reset: the availability on iOS, the zone on Android.
    const keepsZone = system.isAndroid && !current.allDay;
    await Calendar.updateEventAsync(id, {
      ...toLibraryEvent(details),
      availability: current.availability,
      ...(keepsZone && { timeZone: current.timeZone, endTimeZone: current.endTimeZone }),
    });
  },
  async removeEvent(id) {
    if (await findWritableEvent(id)) await Calendar.deleteEventAsync(id);
  },
};
