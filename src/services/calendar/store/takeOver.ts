import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { system } from '@/platform/system';
import { extractLinkedContact } from '../notes/eventMetadata';
import { extractTavorinMetadata, extractUserNotes, hasBlock, readVersion } from '../notes/metadataBlock';
import { alarmToMinutes } from '../reminders';
import { createEventTimezone, toInstant, toStoredTime } from '../timezones';
import type { StoredCalendarEvent } from './records';
import { onEveryClock, withoutZone } from './wholeDays';

export type CategoryOfCalendar = (calendarId: string) => CalendarCategory;

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** The event's times. With a zone from its block, they have the form in which the app itself would store them. */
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

/** A new copy of the event, which keeps what the device loses of the link. */
export const renewCopy = (
  copy: StoredCalendarEvent,
  event: DeviceCalendarEvent,
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent => ({
  ...toCopy(event, categoryOf(event.calendarId)),
  url: urlOf(event, copy.url),
  // With a new time, the event would seem just written: if another phone then deleted it, it would be restored here.
  lastSyncedAt: copy.lastSyncedAt,
});

/** Whether the copy has the app's last edit of the event, made on whichever phone, and the hash of its block. */
export function isInStep(
  { updatedAt, calendarSyncHash }: StoredCalendarEvent,
  { notes }: DeviceCalendarEvent,
): boolean {
  const version = readVersion(notes);
  return !version || (version === updatedAt && Boolean(calendarSyncHash));
}

/** Accounts that cut a text short leave at least this much of it. */
const SHORTEST_CUT = 200;

const withPlainBlanks = (text: string) => text.replace(/\s+/g, ' ').trim();

/** Whether the user has rewritten a text on the device. Accounts change line breaks, too, and cut long texts short. */
function isRewritten(text: string, held: string, isWhole = false): boolean {
  if (text === held) return false;
  const now = withPlainBlanks(text);
  const before = withPlainBlanks(held);
  return now !== before && (isWhole || now.length < SHORTEST_CUT || !before.startsWith(now));
}

/** Some accounts keep no seconds. */
const minuteOf = (time: string, zone?: string) => Math.floor(toInstant(time, zone).getTime() / 60_000);

const isMoved = ({ startDate, endDate, timezone }: StoredCalendarEvent, event: DeviceCalendarEvent) =>
  minuteOf(startDate, timezone) !== minuteOf(event.startDate) ||
  minuteOf(endDate, timezone) !== minuteOf(event.endDate);

/**
 * The copy with what the user has changed in the system's calendar app, or the same copy if that is nothing. Only these
 * fields are compared, since accounts alter the others by themselves.
 */
export function asOnDevice(stored: StoredCalendarEvent, event: DeviceCalendarEvent): StoredCalendarEvent {
  const copy = event.isAllDay ? withoutZone(stored) : stored;
  const changed: (keyof StoredCalendarEvent)[] = [];
  if (isRewritten(event.title, copy.title)) changed.push('title');
  if (isRewritten(event.location, copy.location)) changed.push('location');
  // The block stands last, so notes that still have it are whole.
  if (isRewritten(extractUserNotes(event.notes), copy.notes, hasBlock(event.notes))) changed.push('notes');
  if (isMoved(copy, event)) changed.push('startDate', 'endDate', 'timezone', 'timezoneInfo');
  if (changed.length === 0) return copy;

  const onDevice = toCopy(event, copy.calendarCategory, copy.timezone);
  return { ...copy, ...Object.fromEntries(changed.map((field) => [field, onDevice[field]])) };
}

/** The event on the device decides: of two edits that were made at once, an account may keep either. */
export const inStepWith = (copy: StoredCalendarEvent, event: DeviceCalendarEvent, categoryOf: CategoryOfCalendar) =>
  isInStep(copy, event) ? asOnDevice(copy, event) : renewCopy(copy, event, categoryOf);

/** What names an event and its duplicates: category, title and minute, first its own and then the four on each side. */
function namesOf({ calendarCategory, title, startDate, timezone }: StoredCalendarEvent): string[] {
  const minute = minuteOf(startDate, timezone);
  return [0, 1, 2, 3, 4, -1, -2, -3, -4].map((offset) => `${calendarCategory}|${minute + offset}|${title}`);
}

/** Copies of the device events that the store lacks, but not of duplicates: the same title within five minutes. */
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
