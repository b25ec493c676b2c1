import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent, DeviceEventDetails, DeviceEventUpdate } from '@/platform/calendars/interface';
import { discoverAppCalendars } from '../appCalendars';
import { createEventHash, embedMetadataInNotes, replaceBlock } from '../notes/metadataBlock';
import { toInstant } from '../timezones';
import type { StoredCalendarEvent } from './records';
import { alarmMinutesOf } from './takeOver';
import { endOfWholeDays, onEveryClock } from './wholeDays';

const DETACHED = 'detached_';

export const isDetached = ({ eventId }: Pick<StoredCalendarEvent, 'eventId'>) => eventId.startsWith(DETACHED);

/**
 * For a copy whose event has disappeared with all of the app's calendars. Gives the copy an id that no event can have,
 * since Android may give the old id to another event once the phone's calendar data is erased. The next save of the
 * copy creates the event again, if it has not come back by then.
 */
export const detach = (copy: StoredCalendarEvent): StoredCalendarEvent => ({
  ...copy,
  eventId: `${DETACHED}${copy.createdAt}_${copy.eventId}`,
});

/**
 * Finds an event in the app's calendars; one in any other calendar counts as gone. The id alone proves nothing: once
 * the phone's calendar data is erased, Android may give the same id to one of the user's own events.
 */
export async function findOwnEvent(eventId: string): Promise<DeviceCalendarEvent | null> {
  if (isDetached({ eventId })) return null;
  const event = await calendars.getEvent(eventId);
  return event && (await discoverAppCalendars()).some(({ id }) => id === event.calendarId) ? event : null;
}

function toDeviceDetails(copy: StoredCalendarEvent, deviceNotes?: string): DeviceEventDetails {
  const { title, startDate, endDate, timezone, location, url, alarms } = copy;
  return {
    title,
    notes: embedMetadataInNotes(copy, deviceNotes),
    startDate: toInstant(startDate, timezone).toISOString(),
    endDate: toInstant(endDate, timezone).toISOString(),
    location,
    url,
    alarms,
  };
}

const written = (copy: StoredCalendarEvent): StoredCalendarEvent => ({
  ...copy,
  calendarSyncHash: createEventHash(copy),
});

// Each write returns the copy as it must be stored, with the id that its device event has now.

export async function createCalendarEvent(copy: StoredCalendarEvent, calendarId: string) {
  return written({ ...copy, eventId: await calendars.createEvent(calendarId, toDeviceDetails(copy)) });
}

/**
 * Returns the update for the device event, and the copy to store. A whole-day event stays a whole-day event, unless the
 * user has given it other times than whole days. `previous` is the copy before the edit: alarms and a link that the edit
 * leaves alone stay as they are on the device, where the user may have changed them. Without `previous`, all of the copy
 * is written.
 */
function toUpdate(edited: StoredCalendarEvent, current: DeviceCalendarEvent, previous?: StoredCalendarEvent) {
  const endDate = current.isAllDay ? endOfWholeDays(edited) : undefined;
  const copy = endDate ? onEveryClock(edited) : edited;
  const { url, ...details } = toDeviceDetails(copy, current.notes);
  // The alarms of a whole day count from midnight. If the event now has a time of day, they would ring at odd hours.
  const keepsAlarms = (!current.isAllDay || endDate) && copy.alarms === previous?.alarms;
  const update: DeviceEventUpdate = {
    ...details,
    ...(endDate && { endDate, isAllDay: true }),
    ...(keepsAlarms && { alarms: alarmMinutesOf(current) }),
    // The device returns a link decoded, so a link that was read from there must not be written back.
    ...(url !== (previous ?? current).url && { url }),
  };
  return { copy, update };
}

export async function updateCalendarEvent(
  edited: StoredCalendarEvent,
  current: DeviceCalendarEvent,
  previous?: StoredCalendarEvent,
) {
  const { copy, update } = toUpdate(edited, current, previous);
  await calendars.updateEvent(current.id, update);
  return written({ ...copy, eventId: current.id });
}

export async function moveCalendarEvent(
  edited: StoredCalendarEvent,
  current: DeviceCalendarEvent,
  previous: StoredCalendarEvent | undefined,
  calendarId: string,
) {
  const { copy, update } = toUpdate(edited, current, previous);
  return written({ ...copy, eventId: await calendars.moveEvent(current.id, calendarId, update) });
}

/**
 * Writes only the copy's metadata block, into the notes of its device event. Returns null and writes nothing if the
 * event would lose an alarm.
 */
export async function writeBlock(copy: StoredCalendarEvent): Promise<StoredCalendarEvent | null> {
  return (await calendars.updateNotes(copy.eventId, (notes) => replaceBlock(notes, copy))) ? written(copy) : null;
}
