import dayjs from 'dayjs';
import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent, DeviceEventDetails } from '@/platform/calendars/interface';
import { discoverAppCalendars } from '../appCalendars';
import { createEventHash, embedMetadataInNotes, replaceBlock } from '../notes/metadataBlock';
import { toInstant } from '../timezones';
import type { StoredCalendarEvent } from './records';

/**
 * An id is no proof that an event is the app's: after a reset, Android gives the same ids to the person's own events.
 * One outside the app's calendars counts as gone.
 */
export async function findOwnEvent(eventId: string): Promise<DeviceCalendarEvent | null> {
  const event = await calendars.getEvent(eventId);
  return event && (await discoverAppCalendars()).some(({ id }) => id === event.calendarId) ? event : null;
}

/** An event that is gone counts as removed. */
export async function deleteCalendarEvent(eventId: string): Promise<void> {
  if (await findOwnEvent(eventId)) await calendars.removeEvent(eventId);
}

/** What a write takes the place of: a device event, and the copy that the form was opened with. */
export interface Predecessor {
  event: DeviceCalendarEvent;
  copy?: StoredCalendarEvent;
}

const instantsOf = ({ startDate, endDate, timezone }: StoredCalendarEvent) => ({
  start: dayjs(toInstant(startDate, timezone)),
  end: dayjs(toInstant(endDate, timezone)),
});

/** A whole-day event stays one unless it is given other times than whole days. */
function timesOf(copy: StoredCalendarEvent, replaced?: Predecessor) {
  const { start, end } = instantsOf(copy);
  const times = { startDate: start.toISOString(), endDate: end.toISOString() };
  if (!replaced?.event.isAllDay) return times;

  // After a journey the copy's times are no longer midnights, while the device's are.
  const before = replaced.copy && instantsOf(replaced.copy);
  if (before && start.isSame(before.start, 'minute') && end.isSame(before.end, 'minute')) {
    return { startDate: replaced.event.startDate, endDate: replaced.event.endDate, isAllDay: true };
  }

  // The form ends a day at 23:59 or at midnight.
  const lastMinute = end.isSame(end.startOf('day')) ? end.subtract(1, 'minute') : end;
  const isWholeDays = start.isSame(start.startOf('day')) && lastMinute.format('HH:mm') === '23:59' && end > start;
  return isWholeDays ? { ...times, endDate: lastMinute.second(59).toISOString(), isAllDay: true } : times;
}

function toDeviceDetails(copy: StoredCalendarEvent, replaced?: Predecessor): DeviceEventDetails {
  const { title, location, url, alarms } = copy;
  const notes = embedMetadataInNotes(copy, replaced?.event.notes);
  return { title, notes, ...timesOf(copy, replaced), location, url, alarms };
}

const written = (copy: StoredCalendarEvent, lastSyncedAt = new Date().toISOString()): StoredCalendarEvent => ({
  ...copy,
  lastSyncedAt,
  calendarSyncHash: createEventHash(copy),
});

/** Answers the copy as it is to be stored, with the id of its new device event. */
export async function createCalendarEvent(
  copy: StoredCalendarEvent,
  calendarId: string,
  { now, replaces }: { now?: string; replaces?: Predecessor } = {},
): Promise<StoredCalendarEvent> {
  const eventId = await calendars.createEvent(calendarId, toDeviceDetails(copy, replaces), replaces?.event.id);
  return written({ ...copy, eventId }, now);
}

/** Answers the copy as it is to be stored. Fails when its event is gone. */
export async function updateCalendarEvent(
  copy: StoredCalendarEvent,
  previous: StoredCalendarEvent,
): Promise<StoredCalendarEvent> {
  const current = await findOwnEvent(copy.eventId);
  if (!current) throw new Error(`The app's calendars have no event with the id ${copy.eventId}`);
  const { url, ...details } = toDeviceDetails(copy, { event: current, copy: previous });
  // A link that came from the device came decoded.
  await calendars.updateEvent(copy.eventId, url === current.url ? details : { ...details, url });
  return written(copy);
}

/** Gives a fetched event the copy's block, and changes nothing else. Null when that would have cost it an alarm. */
export async function writeBlock(copy: StoredCalendarEvent): Promise<StoredCalendarEvent | null> {
  return (await calendars.updateNotes(copy.eventId, (notes) => replaceBlock(notes, copy))) ? written(copy) : null;
}
