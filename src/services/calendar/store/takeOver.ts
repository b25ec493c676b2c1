import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { system } from '@/platform/system';
import { extractLinkedContact } from '../notes/eventMetadata';
import {
  extractTavorinMetadata,
  extractUserNotes,
  hasBlock,
  keepsLineBreaks,
  readVersion,
} from '../notes/metadataBlock';
import { alarmToMinutes } from '../reminders';
import { createEventTimezone, toInstant, toStoredTime } from '../timezones';
import type { StoredCalendarEvent } from './records';
import { onEveryClock, withoutZone } from './wholeDays';

export type CategoryOfCalendar = (calendarId: string) => CalendarCategory;

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/**
 * The event's times for its copy. With a `timezone`, they are times on the clocks of that zone. Without one, they stay
 * ISO instants.
 */
function timesOf({ startDate, endDate }: DeviceCalendarEvent, timezone: string | undefined) {
  if (!timezone) return { startDate, endDate };
  const [start, end] = [new Date(startDate), new Date(endDate)];
  const timezoneInfo = createEventTimezone(timezone, start);
  return { startDate: toStoredTime(start, timezone), endDate: toStoredTime(end, timezone), timezone, timezoneInfo };
}

export const alarmMinutesOf = ({ alarms, startDate }: DeviceCalendarEvent) =>
  alarms.map((alarm) => alarmToMinutes(alarm, startDate) ?? 0);

/**
 * Makes a copy of a device event. Takes `createdAt`, `updatedAt` and the hash from the block that the app keeps at
 * the end of the event's notes, even if another phone wrote it. The copy then agrees with the block, and nothing needs
 * to be written back.
 */
function toCopy(
  event: DeviceCalendarEvent,
  calendarCategory: CalendarCategory,
  heldZone?: string,
): StoredCalendarEvent {
  const { id, title, notes, location, url, isOccurrence } = event;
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
    alarms: alarmMinutesOf(event),
    calendarCategory,
    createdAt: textOf(block?.createdAt) ?? now,
    updatedAt: textOf(block?.updatedAt) ?? now,
    lastSyncedAt: now,
    calendarSyncHash: textOf(block?.syncHash),
    ...(isOccurrence && { isOccurrence }),
  };
  return event.isAllDay ? onEveryClock(copy) : copy;
}

/**
 * Returns the link `held` by the copy, unless the user has changed it on the device. The device does not keep a link
 * whole: iOS decodes it, and Android does not store it at all.
 */
function urlOf({ url }: DeviceCalendarEvent, held: string): string {
  try {
    return system.isAndroid || decodeURIComponent(held) === url ? held : url;
  } catch {
    return url;
  }
}

/** Makes a new copy of the event. Keeps the old copy's link, unless the user has changed the link on the device. */
export const renewCopy = (
  copy: StoredCalendarEvent,
  event: DeviceCalendarEvent,
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent => ({
  ...toCopy(event, categoryOf(event.calendarId)),
  url: urlOf(event, copy.url),
  // A new time would make the event look just written. If another phone then deleted it, this one would restore it.
  lastSyncedAt: copy.lastSyncedAt,
});

/**
 * Whether the copy has a hash and contains the app's latest edit of the event, made on this phone or another. An event
 * without a block is always in step.
 */
export function isInStep(
  { updatedAt, calendarSyncHash }: StoredCalendarEvent,
  { notes }: DeviceCalendarEvent,
): boolean {
  const version = readVersion(notes);
  return !version || (version === updatedAt && Boolean(calendarSyncHash));
}

/** Calendar accounts that shorten a text keep at least this many characters. */
const SHORTEST_CUT = 200;

const withPlainBlanks = (text: string) => text.replace(/\s+/g, ' ').trim();

/**
 * Whether the user has rewritten a text on the device. What accounts do by themselves does not count: they change line
 * breaks and shorten long texts.
 */
function isRewritten(text: string, held: string, isWhole = false): boolean {
  if (text === held) return false;
  const now = withPlainBlanks(text);
  const before = withPlainBlanks(held);
  return now !== before && (isWhole || now.length < SHORTEST_CUT || !before.startsWith(now));
}

const linesOf = (notes: string) => extractUserNotes(notes).split('\n').map(withPlainBlanks).join('\n');

function hasNewNotes({ notes }: DeviceCalendarEvent, held: string): boolean {
  // The block is at the end of the notes, so notes that still have it were not shortened.
  if (isRewritten(extractUserNotes(notes), held, hasBlock(notes))) return true;
  return keepsLineBreaks(notes) && linesOf(notes) !== linesOf(held);
}

/** Times are compared by the minute, as some accounts drop the seconds. */
const minuteOf = (time: string, zone?: string) => Math.floor(toInstant(time, zone).getTime() / 60_000);

const isMoved = ({ startDate, endDate, timezone }: StoredCalendarEvent, event: DeviceCalendarEvent) =>
  minuteOf(startDate, timezone) !== minuteOf(event.startDate) ||
  minuteOf(endDate, timezone) !== minuteOf(event.endDate);

/**
 * The copy with what the user has changed in the system's calendar app, or the same copy if nothing was changed there.
 * Only title, location, notes and times are compared, since accounts alter the other fields by themselves.
 */
export function asOnDevice(stored: StoredCalendarEvent, event: DeviceCalendarEvent): StoredCalendarEvent {
  const copy = event.isAllDay ? withoutZone(stored) : stored;
  const changed: (keyof StoredCalendarEvent)[] = [];
  if (isRewritten(event.title, copy.title)) changed.push('title');
  if (isRewritten(event.location, copy.location)) changed.push('location');
  if (hasNewNotes(event, copy.notes)) changed.push('notes');
  if (isMoved(copy, event)) changed.push('startDate', 'endDate', 'timezone', 'timezoneInfo');
  if (changed.length === 0) return copy;

  const onDevice = toCopy(event, copy.calendarCategory, copy.timezone);
  return { ...copy, ...Object.fromEntries(changed.map((field) => [field, onDevice[field]])) };
}

/**
 * Updates the copy from the device event. If the two hold different edits, the device event's edit wins: when two
 * phones edit an event at once, the calendar account keeps only one of the edits, and it may be the other phone's.
 */
export const inStepWith = (copy: StoredCalendarEvent, event: DeviceCalendarEvent, categoryOf: CategoryOfCalendar) =>
  isInStep(copy, event) ? asOnDevice(copy, event) : renewCopy(copy, event, categoryOf);

/**
 * The keys by which duplicates of an event are found: category, minute and title. The key with the event's own minute
 * comes first, then those for the four minutes on each side.
 */
function namesOf({ calendarCategory, title, startDate, timezone }: StoredCalendarEvent): string[] {
  const minute = minuteOf(startDate, timezone);
  return [0, 1, 2, 3, 4, -1, -2, -3, -4].map((offset) => `${calendarCategory}|${minute + offset}|${title}`);
}

/**
 * Returns copies of the device events that the store lacks. Leaves out duplicates: events of one category
 * with the same title that start within five minutes of each other.
 */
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
