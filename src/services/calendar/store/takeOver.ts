import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { system } from '@/platform/system';
import { extractLinkedContact } from '../notes/eventMetadata';
import { extractTavorinMetadata, extractUserNotes, readVersion } from '../notes/metadataBlock';
import { alarmToMinutes } from '../reminders';
import { createEventTimezone, toInstant, toStoredTime } from '../timezones';
import type { StoredCalendarEvent } from './records';
import { onEveryClock, withoutZone } from './wholeDays';

export type CategoryOfCalendar = (calendarId: string) => CalendarCategory;

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The times as the app would have stored them itself, where the block names the event's zone. */
function timesOf({ startDate, endDate }: DeviceCalendarEvent, timezone: string | undefined) {
  if (!timezone) return { startDate, endDate };
  const [start, end] = [new Date(startDate), new Date(endDate)];
  const timezoneInfo = createEventTimezone(timezone, start);
  return { startDate: toStoredTime(start, timezone), endDate: toStoredTime(end, timezone), timezone, timezoneInfo };
}

/** A block from another device is kept as it is, so that there is nothing to write back. */
function toCopy(
  event: DeviceCalendarEvent,
  calendarCategory: CalendarCategory,
  heldZone?: string,
): StoredCalendarEvent {
  const { id, title, notes, startDate, location, url, isOccurrence } = event;
  const now = new Date().toISOString();
  const block = extractTavorinMetadata(notes);
  const copy = {
    eventId: id,
    ...extractLinkedContact(notes),
    title,
    notes: extractUserNotes(notes),
    ...timesOf(event, isOccurrence ? undefined : (textOf(block?.timezone) ?? heldZone)),
    location,
    url,
    alarms: event.alarms.map((alarm) => alarmToMinutes(alarm, startDate) ?? 0),
    calendarCategory,
    createdAt: textOf(block?.createdAt) ?? now,
    updatedAt: textOf(block?.updatedAt) ?? now,
    lastSyncedAt: now,
    calendarSyncHash: textOf(block?.syncHash),
    ...(isOccurrence && { isOccurrence }),
  };
  return event.isAllDay ? onEveryClock(copy) : copy;
}

/** The device loses some of a link: iOS its encoding, and Android all of it. */
function urlOf({ url }: DeviceCalendarEvent, held: string): string {
  try {
    return system.isAndroid || decodeURIComponent(held) === url ? held : url;
  } catch {
    return url;
  }
}

/** The copy as its event is now, with what the device loses. */
export const renewCopy = (
  copy: StoredCalendarEvent,
  event: DeviceCalendarEvent,
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent => ({
  ...toCopy(event, categoryOf(event.calendarId)),
  url: urlOf(event, copy.url),
  // With a new time, a deletion on another phone just after its edit would be undone here.
  lastSyncedAt: copy.lastSyncedAt,
});

/** Whether the copy is of the event's last edit in the app, on whichever phone, and knows of its block. */
export function isInStep(
  { updatedAt, calendarSyncHash }: StoredCalendarEvent,
  { notes }: DeviceCalendarEvent,
): boolean {
  const version = readVersion(notes);
  return !version || (version === updatedAt && Boolean(calendarSyncHash));
}

/** The device has the last word: an account may keep either of two edits that were made at once. */
export function inStepWith(copy: StoredCalendarEvent, event: DeviceCalendarEvent, categoryOf: CategoryOfCalendar) {
  if (!isInStep(copy, event)) return renewCopy(copy, event, categoryOf);
  return event.isAllDay ? withoutZone(copy) : copy;
}

/** The copy with what the user may have changed in the system's calendar app. Accounts alter the other fields by themselves. */
export function asOnDevice(copy: StoredCalendarEvent, event: DeviceCalendarEvent): StoredCalendarEvent {
  const onDevice = toCopy(event, copy.calendarCategory, copy.timezone);
  const { title, notes, location, startDate, endDate, timezone, timezoneInfo } = onDevice;
  return { ...copy, title, notes, location, startDate, endDate, timezone, timezoneInfo };
}

/** What names it and its repeats: its category and title, at its own minute and at each of the four on either side. */
function namesOf({ calendarCategory, title, startDate, timezone }: StoredCalendarEvent): string[] {
  const minute = Math.floor(toInstant(startDate, timezone).getTime() / 60_000);
  return [0, 1, 2, 3, 4, -1, -2, -3, -4].map((offset) => `${calendarCategory}|${minute + offset}|${title}`);
}

/** Copies of the device events that the store lacks, but for those that repeat a title within five minutes. */
export function takeOver(
  deviceEvents: Iterable<DeviceCalendarEvent>,
  copies: readonly StoredCalendarEvent[],
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent[] {
  const knownIds = new Set(copies.map(({ eventId }) => eventId));
  const unknown = [...deviceEvents].filter(({ id }) => !knownIds.has(id));
  const titles = new Set(unknown.map(({ title }) => title));
  const taken = new Set(copies.flatMap((copy) => (titles.has(copy.title) ? namesOf(copy) : [])));

  return unknown.flatMap((event) => {
    const copy = toCopy(event, categoryOf(event.calendarId));
    const names = namesOf(copy);
    if (names[0] && taken.has(names[0])) return [];
    for (const name of names) taken.add(name);
    return [copy];
  });
}
