// This is the library's older interface. It returns a list as plain records, whereas the newer one creates a native
// object for each.
import * as Calendar from 'expo-calendar/legacy';
import { system } from '../system';
import { createTaskQueue } from '../taskQueue';
import type { Calendars, DeviceCalendarEvent, DeviceEventUpdate } from './interface';

const OCCURRENCE_MARK = '@@';

/** Reads a time from the library. On a phone in Arabic or Persian, Android writes it with that language's digits. */
const readTime = (time: string | Date) =>
  new Date(String(time).replace(/[٠-٩۰-۹]/g, (figure) => String(figure.charCodeAt(0) % 16)));

/**
 * Turns a midnight in UTC into the device's own midnight of the same date. Android stores whole days from midnight to
 * midnight in UTC, whatever the device's zone.
 */
function localMidnight(utcMidnight: Date): number {
  return new Date(utcMidnight.getUTCFullYear(), utcMidnight.getUTCMonth(), utcMidnight.getUTCDate()).getTime();
}

function boundsOf({ startDate, endDate, allDay }: Calendar.Event): [Date, Date] {
  const [start, end] = [readTime(startDate), readTime(endDate || startDate)];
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

/** The times with which Android stores a whole-day event. This is the inverse of `boundsOf`. */
function androidWholeDays(start: Date, end: Date) {
  const utcMidnight = (day: Date, daysLater: number) =>
    new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate() + daysLater)).toISOString();
  return { startDate: utcMidnight(start, 0), endDate: utcMidnight(end, 1), timeZone: 'UTC', endTimeZone: 'UTC' };
}

/**
 * Turns an alarm that was read into one that can be written. On iOS an alarm can belong to a place, whose position iOS
 * returns as `coord` but accepts only as `coords`. iOS also accepts only whole minutes.
 */
function toWritableAlarm({ structuredLocation, ...alarm }: Calendar.Alarm): Calendar.Alarm {
  const { coord, ...place }: Calendar.AlarmLocation & { coord?: Calendar.AlarmLocation['coords'] } =
    structuredLocation ?? {};
  const hasPosition = typeof coord?.latitude === 'number';
  return {
    ...alarm,
    relativeOffset: Math.round(alarm.relativeOffset ?? 0),
    ...(hasPosition && { structuredLocation: { ...place, title: place.title ?? '', coords: coord } }),
  };
}

const survivesWrite = ({ structuredLocation, relativeOffset = 0 }: Calendar.Alarm) =>
  !structuredLocation && Number.isInteger(relativeOffset);

/** Both systems replace all of an event's alarms at every write, so those that stay are written again as they were. */
function toLibraryAlarms({ alarms, startDate }: DeviceEventUpdate, held: Calendar.Alarm[]): Calendar.Alarm[] {
  const minutesOf = ({ absoluteDate, relativeOffset = 0 }: Calendar.Alarm) =>
    absoluteDate
      ? Math.trunc((Date.parse(startDate) - Date.parse(absoluteDate)) / 60_000)
      : Math.round(-relativeOffset);

  return [...new Set(alarms)].flatMap((minutes) => {
    const same = held.filter((alarm) => minutesOf(alarm) === minutes).map(toWritableAlarm);
    return same.length > 0 ? same : { relativeOffset: 0 - minutes, method: Calendar.AlarmMethod.ALERT };
  });
}

function toLibraryEvent(details: DeviceEventUpdate, heldAlarms: Calendar.Alarm[] = []) {
  const { isAllDay = false, ...fields } = details;
  return {
    ...fields,
    allDay: isAllDay,
    alarms: toLibraryAlarms(details, heldAlarms),
    ...(isAllDay && system.isAndroid && androidWholeDays(new Date(details.startDate), new Date(details.endDate))),
  };
}

/**
 * The time zone fields of an update. Android resets the event's zone if they are missing. iOS keeps the zone, and may
 * refuse the zone name that it returned itself.
 */
const zoneOf = ({ timeZone, endTimeZone }: Calendar.Event) =>
  system.isAndroid && { timeZone, endTimeZone: endTimeZone ?? timeZone };

const changeOf = (current: Calendar.Event, details: DeviceEventUpdate) => ({
  availability: current.availability,
  ...(!current.allDay && zoneOf(current)),
  ...toLibraryEvent(details, current.alarms ?? []),
});

const isNotFound = (error: unknown) =>
  error instanceof Error && 'code' in error && String(error.code).endsWith('EVENT_NOT_FOUND');

/** Returns the event with this id or, for an occurrence, the whole series. Null if the event is gone. */
function findEvent(id: string): Promise<Calendar.Event | null> {
  const [seriesId = id] = id.split(OCCURRENCE_MARK);
  return Calendar.getEventAsync(seriesId).catch((error) => {
    if (isNotFound(error)) return null;
    throw error;
  });
}

/** Returns null if the event is gone. Throws if it repeats. */
async function findWritableEvent(id: string): Promise<Calendar.Event | null> {
  const event = await findEvent(id);
  if (event && (event.recurrenceRule || id.includes(OCCURRENCE_MARK))) {
    throw new Error('A repeating event cannot be changed');
  }
  return event;
}

/** Throws when the event is gone: Android would report the update as a success. */
async function requireWritableEvent(id: string): Promise<Calendar.Event> {
  const event = await findWritableEvent(id);
  if (!event) throw new Error(`No event has the id ${id}`);
  return event;
}

async function moveEvent(id: string, calendarId: string, details: DeviceEventUpdate): Promise<string> {
  const change = changeOf(await requireWritableEvent(id), details);
  if (system.isIOS) return Calendar.updateEventAsync(id, { ...change, calendarId });

  // Android cannot move an event to another calendar, so a new one is created there. The old event is deleted only
  // afterwards, so that it still exists if the creation fails.
  const newId = await Calendar.createEventAsync(calendarId, change);
  try {
    await Calendar.deleteEventAsync(id);
  } catch (error) {
    // The old event could not be deleted, so the new one goes: the user must not be left with both.
    await Calendar.deleteEventAsync(newId);
    throw error;
  }
  return newId;
}

async function updateNotes(id: string, change: (notes: string) => string): Promise<boolean> {
  const current = await requireWritableEvent(id);
  const { title, location, allDay, availability } = current;
  const alarms = current.alarms ?? [];
  if (!alarms.every(survivesWrite)) return false;
  // iOS resets each of these fields if the update leaves it out, but keeps the times and the link.
  const kept = system.isIOS && { title: title ?? '', location: location ?? '', allDay, availability };
  await Calendar.updateEventAsync(id, { ...kept, ...zoneOf(current), alarms, notes: change(current.notes ?? '') });
  return true;
}

const isICloud = ({ type, name }: Calendar.Source) => type === 'mobileme' || (type === 'caldav' && name === 'iCloud');

/**
 * Some accounts refuse new calendars. So this tries the default account first, then iCloud, then the device itself.
 * iOS returns two sources for iCloud. The one for reminders refuses calendars too, and then the other is tried.
 */
async function createOnIos(details: Partial<Calendar.Calendar>): Promise<string> {
  try {
    return await Calendar.createCalendarAsync(details);
  } catch (refusal) {
    const sources = await Calendar.getSourcesAsync();
    for (const source of [...sources.filter(isICloud), ...sources.filter(({ type }) => type === 'local')]) {
      const id = await Calendar.createCalendarAsync({ ...details, sourceId: source.id }).catch(() => null);
      if (id) return id;
    }
    throw refusal;
  }
}

/**
 * Runs one call at a time. On Android the library has a single formatter for all times, which two calls at once would
 * mix up.
 */
const inTurn = createTaskQueue();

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
    const details = { title, name: title, color, entityType: Calendar.EntityTypes.EVENT };
    if (system.isIOS) return createOnIos(details);
    return Calendar.createCalendarAsync({
      ...details,
      // Android deletes a calendar whose account it does not know, unless that account is marked as local.
      source: { name: account, type: account, isLocalAccount: true },
      ownerAccount: account,
      accessLevel: Calendar.CalendarAccessLevel.OWNER,
      isVisible: true,
      isSynced: true,
    });
  },
  async getEvents(calendarIds, from, to) {
    if (calendarIds.length === 0) return [];
    const events = await inTurn(() => Calendar.getEventsAsync([...calendarIds], from, to));
    // The events are filtered by calendar here too, as iOS returns those of all calendars if it knows none of the ids.
    return events.filter(({ calendarId }) => calendarIds.includes(calendarId)).map(toDeviceEvent);
  },
  async getEvent(id) {
    const event = await inTurn(() => findEvent(id));
    return event && toDeviceEvent(event);
  },
  createEvent: (calendarId, details) => inTurn(() => Calendar.createEventAsync(calendarId, toLibraryEvent(details))),
  async updateEvent(id, details) {
    await inTurn(async () => Calendar.updateEventAsync(id, changeOf(await requireWritableEvent(id), details)));
  },
  moveEvent: (id, calendarId, details) => inTurn(() => moveEvent(id, calendarId, details)),
  updateNotes: (id, change) => inTurn(() => updateNotes(id, change)),
  async removeEvent(id) {
    if (await inTurn(() => findWritableEvent(id))) await Calendar.deleteEventAsync(id);
  },
};
