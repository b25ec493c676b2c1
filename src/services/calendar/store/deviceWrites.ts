import { calendars } from '@/platform/calendars';
import type { DeviceEventDetails } from '@/platform/interfaces/calendars';
import { createEventHash, embedMetadataInNotes } from '../notes/metadataBlock';
import { toInstant } from '../timezones';
import type { StoredCalendarEvent } from './records';

function toDeviceDetails(copy: StoredCalendarEvent): DeviceEventDetails {
  const { title, location, url, alarms, timezone } = copy;
  return {
    title,
    notes: embedMetadataInNotes(copy),
    startDate: toInstant(copy.startDate, timezone).toISOString(),
    endDate: toInstant(copy.endDate, timezone).toISOString(),
    location,
    url,
    alarms,
  };
}

const written = (copy: StoredCalendarEvent, lastSyncedAt: string): StoredCalendarEvent => ({
  ...copy,
  lastSyncedAt,
  calendarSyncHash: createEventHash(copy),
});

/** Answers the copy as it is to be stored, with the id of its new device event. */
export async function createCalendarEvent(
  copy: StoredCalendarEvent,
  calendarId: string,
  now = new Date().toISOString(),
): Promise<StoredCalendarEvent> {
  const eventId = await calendars.createEvent(calendarId, toDeviceDetails(copy));
  return written({ ...copy, eventId }, now);
}

/** Answers the copy as it is to be stored. */
export async function updateCalendarEvent(copy: StoredCalendarEvent): Promise<StoredCalendarEvent> {
  await calendars.updateEvent(copy.eventId, toDeviceDetails(copy));
  return written(copy, new Date().toISOString());
}
