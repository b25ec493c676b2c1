import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { type AppCalendarEntry, convertCalendarsToMap } from '../appCalendars';
import { createEventHash, extractTavorinMetadata } from '../notes/metadataBlock';
import { toInstant } from '../timezones';
import { getDeletedEventIds } from './deletedList';
import { createCalendarEvent, detach, isDetached } from './deviceWrites';
import type { StoredCalendarEvent } from './records';
import { type CategoryOfCalendar, renewCopy } from './takeOver';
import { withoutZone } from './wholeDays';

const RECOVERY_PERIOD = 5 * 60_000;
/** The systems differ on events at the very edge of a fetch. */
const EDGE_MARGIN = 2 * 86_400_000;

export interface FetchScope {
  appCalendars: readonly AppCalendarEntry[];
  from: Date;
  to: Date;
}

/** Whether the fetch would have shown the copy's event. Only then does its absence mean anything. */
export function wasInSight(copy: StoredCalendarEvent, { appCalendars, from, to }: FetchScope): boolean {
  return (
    !isDetached(copy) &&
    toInstant(copy.startDate, copy.timezone).getTime() > from.getTime() + EDGE_MARGIN &&
    toInstant(copy.endDate, copy.timezone).getTime() < to.getTime() - EDGE_MARGIN &&
    !appCalendars.some(({ type, isHidden }) => isHidden && type === copy.calendarCategory)
  );
}

/** An event that vanishes this soon was lost by the device rather than deleted by the user. */
const isYoung = ({ createdAt, lastSyncedAt }: StoredCalendarEvent) =>
  [createdAt, lastSyncedAt].some((time) => Date.now() - Date.parse(time) < RECOVERY_PERIOD);

/** The same for a copy and for the block of its event, whatever id that has. */
const keyOfCopy = (copy: StoredCalendarEvent) => `${copy.createdAt} ${copy.calendarSyncHash ?? createEventHash(copy)}`;

function keyOfBlock(notes: string): string | undefined {
  const block = extractTavorinMetadata(notes);
  return block && `${block.createdAt} ${block.syncHash}`;
}

/**
 * The copies with the ids that their events have now: an account that is synced anew, a restored phone and a sync that
 * was cut short all leave an event under another id. Its block tells whose it is or, without one, its title and start.
 */
export function followEvents(
  copies: readonly StoredCalendarEvent[],
  deviceEvents: ReadonlyMap<string, DeviceCalendarEvent>,
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent[] {
  const heldIds = new Set(copies.map(({ eventId }) => eventId));
  const strangers = new Map<string, DeviceCalendarEvent>();
  if (copies.some(({ eventId }) => !deviceEvents.has(eventId))) {
    for (const event of deviceEvents.values()) {
      if (heldIds.has(event.id)) continue;
      strangers.set(keyOfBlock(event.notes) ?? `${event.title} ${Date.parse(event.startDate)}`, event);
    }
  }

  /** Each belongs to one copy at most. */
  function take(key: string) {
    const event = strangers.get(key);
    strangers.delete(key);
    return event;
  }

  return copies.map((copy) => {
    const held = deviceEvents.get(copy.eventId);
    if (held) return held.isAllDay ? withoutZone(copy) : copy;
    // A series that no longer repeats is a new event: the copies of its occurrences cannot be changed.
    if (copy.isOccurrence) return copy;
    const event = take(keyOfCopy(copy)) ?? take(`${copy.title} ${toInstant(copy.startDate, copy.timezone).getTime()}`);
    // Taken over anew, as it can also be one that the user has pasted to another day before deleting the first.
    return event ? renewCopy(copy, event, categoryOf) : copy;
  });
}

/**
 * The copies whose event has not left the app's calendars for another of the device's, with its block. It does when the
 * user moves it, or renames one of the app's calendars.
 */
export async function withoutThoseElsewhere(
  vanished: readonly StoredCalendarEvent[],
  appCalendars: readonly AppCalendarEntry[],
) {
  if (vanished.length === 0) return [];
  const ownIds = new Set(appCalendars.map(({ id }) => id));
  const otherIds = (await calendars.list()).flatMap(({ id, isWritable }) => (isWritable && !ownIds.has(id) ? id : []));
  const times = vanished.flatMap(({ startDate, endDate, timezone }) => [
    toInstant(startDate, timezone).getTime() - EDGE_MARGIN,
    toInstant(endDate, timezone).getTime() + EDGE_MARGIN,
  ]);
  const events = await calendars.getEvents(otherIds, new Date(Math.min(...times)), new Date(Math.max(...times)));
  const keys = new Set(events.map(({ notes }) => keyOfBlock(notes)));
  return vanished.filter((copy) => !keys.has(keyOfCopy(copy)));
}

/** Decides about the copies whose event was not fetched, and writes the young ones to the device again. */
export async function settleMissingCopies(missing: readonly StoredCalendarEvent[], scope: FetchScope) {
  /** What takes the place of a copy. */
  const successors = new Map<StoredCalendarEvent, StoredCalendarEvent | null>();
  const deletedIds: string[] = [];
  const errors: string[] = [];
  let recovered = 0;

  const map = convertCalendarsToMap(scope.appCalendars);
  const [anyCalendarId] = Object.values(map);
  const isLost = (copy: StoredCalendarEvent) => (anyCalendarId ? wasInSight(copy, scope) : !isDetached(copy));
  const vanished = await withoutThoseElsewhere(missing.filter(isLost), scope.appCalendars);
  const listedIds = new Set(await getDeletedEventIds());

  for (const copy of vanished) {
    if (listedIds.has(copy.eventId)) {
      successors.set(copy, null);
    } else if (!anyCalendarId) {
      // An event that went with its calendar was not deleted. An occurrence stays only until there is a calendar again,
      // as the app could never remove it.
      if (!copy.isOccurrence) successors.set(copy, detach(copy));
    } else if (isYoung(copy) && !copy.isOccurrence) {
      // A deleted series would come back as hundreds of single events.
      try {
        successors.set(copy, await createCalendarEvent(copy, map[copy.calendarCategory] ?? anyCalendarId));
        recovered += 1;
      } catch (error) {
        console.error('Error creating calendar event:', error);
        errors.push(`Failed to recover event: ${copy.title}`);
      }
    } else {
      successors.set(copy, null);
      deletedIds.push(copy.eventId);
    }
  }
  return { successors, recovered, deletedIds, errors };
}
