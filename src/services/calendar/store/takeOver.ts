import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { DeviceCalendarEvent } from '@/platform/interfaces/calendars';
import type { AppCalendarEntry } from '../appCalendars';
import { DEFAULT_CATEGORY } from '../categories';
import { extractLinkedContact } from '../notes/eventMetadata';
import { extractTavorinMetadata, extractUserNotes } from '../notes/metadataBlock';
import { alarmToMinutes } from '../reminders';
import { toInstant } from '../timezones';
import type { StoredCalendarEvent } from './records';

const DUPLICATE_GAP = 5 * 60_000;

function toCopy(event: DeviceCalendarEvent, calendarCategory: CalendarCategory): StoredCalendarEvent {
  const { id, title, notes, startDate, endDate, location, url, isOccurrence } = event;
  const now = new Date().toISOString();
  const createdAt = extractTavorinMetadata(notes)?.createdAt;
  return {
    eventId: id,
    ...extractLinkedContact(notes),
    title,
    notes: extractUserNotes(notes),
    startDate,
    endDate,
    location,
    url,
    alarms: event.alarms.map((alarm) => alarmToMinutes(alarm, startDate) ?? 0),
    calendarCategory,
    createdAt: typeof createdAt === 'string' ? createdAt : now,
    updatedAt: now,
    lastSyncedAt: now,
    ...(isOccurrence && { isOccurrence }),
  };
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
  appCalendars: readonly AppCalendarEntry[],
): StoredCalendarEvent[] {
  const knownIds = new Set(copies.map(({ eventId }) => eventId));
  const unknown = [...deviceEvents].filter(({ id }) => !knownIds.has(id));
  const titles = new Set(unknown.map(({ title }) => title));
  const categories = new Map(appCalendars.map(({ id, type }) => [id, type]));

  const duplicates = createDuplicateIndex();
  for (const copy of copies) if (titles.has(copy.title)) duplicates.add(copy);

  return unknown.flatMap((event) => {
    const copy = toCopy(event, categories.get(event.calendarId) ?? DEFAULT_CATEGORY);
    if (duplicates.has(copy)) return [];
    duplicates.add(copy);
    return [copy];
  });
}
