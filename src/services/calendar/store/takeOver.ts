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

const DUPLICATE_GAP = 5 * 60_000;

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The times as the app would have stored them itself, where the block names the event's zone. */
function timesOf({ startDate, endDate }: DeviceCalendarEvent, timezone: string | undefined) {
  if (!timezone) return { startDate, endDate };
  const [start, end] = [new Date(startDate), new Date(endDate)];
  const timezoneInfo = createEventTimezone(timezone, start);
  return { startDate: toStoredTime(start, timezone), endDate: toStoredTime(end, timezone), timezone, timezoneInfo };
}

/**
 * A block from another device is kept as it is, so that there is nothing to write back. Without one, `position` gives
 * each of several events a time of its own, by which it is known again under another id.
 */
function toCopy(event: DeviceCalendarEvent, calendarCategory: CalendarCategory, position = 0): StoredCalendarEvent {
  const { id, title, notes, startDate, location, url, isOccurrence } = event;
  const now = new Date(Date.now() - position).toISOString();
  const block = extractTavorinMetadata(notes);
  const copy = {
    eventId: id,
    ...extractLinkedContact(notes),
    title,
    notes: extractUserNotes(notes),
    ...timesOf(event, isOccurrence ? undefined : textOf(block?.timezone)),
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
  const { title, location, startDate, endDate, timezone, timezoneInfo } = toCopy(event, copy.calendarCategory);
  return { ...copy, title, location, startDate, endDate, timezone, timezoneInfo };
}

/** Starts are filed in slots as long as the gap, so that a test looks at three slots and not at every copy. */
function createDuplicateIndex() {
  const slots = new Map<string, number[]>();

  function locate({ calendarCategory, title, startDate, timezone }: StoredCalendarEvent) {
    const start = toInstant(startDate, timezone).getTime();
    return {
      start,
      slot: (step: number) => `${calendarCategory}|${Math.floor(start / DUPLICATE_GAP) + step}|${title}`,
    };
  }

  return {
    add(copy: StoredCalendarEvent) {
      const { start, slot } = locate(copy);
      slots.set(slot(0), [...(slots.get(slot(0)) ?? []), start]);
    },
    has(copy: StoredCalendarEvent) {
      const { start, slot } = locate(copy);
      return [-1, 0, 1].some((step) => slots.get(slot(step))?.some((other) => Math.abs(other - start) < DUPLICATE_GAP));
    },
  };
}

/** Copies of the device events that the store lacks, but for those that repeat a title, a category and a start. */
export function takeOver(
  deviceEvents: Iterable<DeviceCalendarEvent>,
  copies: readonly StoredCalendarEvent[],
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent[] {
  const knownIds = new Set(copies.map(({ eventId }) => eventId));
  const unknown = [...deviceEvents].filter(({ id }) => !knownIds.has(id));
  const titles = new Set(unknown.map(({ title }) => title));

  const duplicates = createDuplicateIndex();
  for (const copy of copies) if (titles.has(copy.title)) duplicates.add(copy);

  return unknown.flatMap((event, position) => {
    const copy = toCopy(event, categoryOf(event.calendarId), position);
    if (duplicates.has(copy)) return [];
    duplicates.add(copy);
    return [copy];
  });
}
