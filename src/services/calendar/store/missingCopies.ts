import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { type AppCalendarEntry, convertCalendarsToMap } from '../appCalendars';
import { createEventHash, extractTavorinMetadata } from '../notes/metadataBlock';
import { toInstant } from '../timezones';
import { getDeletedEventIds } from './deletedList';
import { createCalendarEvent } from './deviceWrites';
import type { StoredCalendarEvent } from './records';
import type { CategoryOfCalendar } from './takeOver';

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
    copy.lastSyncedAt !== '' &&
    toInstant(copy.startDate, copy.timezone).getTime() > from.getTime() + EDGE_MARGIN &&
    toInstant(copy.endDate, copy.timezone).getTime() < to.getTime() - EDGE_MARGIN &&
    !appCalendars.some(({ type, isHidden }) => isHidden && type === copy.calendarCategory)
  );
}

/** An event that vanishes this soon was lost by the device rather than deleted by the user. */
const isYoung = ({ createdAt, lastSyncedAt }: StoredCalendarEvent) =>
  [createdAt, lastSyncedAt].some((time) => Date.now() - Date.parse(time) < RECOVERY_PERIOD);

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
      if (heldIds.has(event.id) || event.isOccurrence) continue;
      const block = extractTavorinMetadata(event.notes);
      const key = block ? `${block.createdAt} ${block.syncHash}` : `${event.title} ${Date.parse(event.startDate)}`;
      strangers.set(key, event);
    }
  }

  /** Each belongs to one copy at most. */
  function take(key: string) {
    const event = strangers.get(key);
    strangers.delete(key);
    return event;
  }

  function follow(copy: StoredCalendarEvent): StoredCalendarEvent {
    const lastSyncedAt = copy.lastSyncedAt || copy.updatedAt;
    if (deviceEvents.has(copy.eventId)) return copy.lastSyncedAt ? copy : { ...copy, lastSyncedAt };
    const event =
      take(`${copy.createdAt} ${copy.calendarSyncHash ?? createEventHash(copy)}`) ??
      take(`${copy.title} ${toInstant(copy.startDate, copy.timezone).getTime()}`);
    return event ? { ...copy, lastSyncedAt, eventId: event.id, calendarCategory: categoryOf(event.calendarId) } : copy;
  }

  return copies.map(follow);
}

/**
 * The events that have left the app's calendars for another of the device's: the user has renamed one of the app's, or
 * moved them. They still bear its block.
 */
async function findIdsElsewhere(vanished: readonly StoredCalendarEvent[], appCalendars: readonly AppCalendarEntry[]) {
  const ownIds = new Set(appCalendars.map(({ id }) => id));
  const otherIds = (await calendars.list()).flatMap(({ id }) => (ownIds.has(id) ? [] : id));
  const times = vanished.flatMap(({ startDate, endDate, timezone }) => [
    toInstant(startDate, timezone).getTime() - EDGE_MARGIN,
    toInstant(endDate, timezone).getTime() + EDGE_MARGIN,
  ]);
  const events = await calendars.getEvents(otherIds, new Date(Math.min(...times)), new Date(Math.max(...times)));
  return new Set(events.flatMap(({ id, notes }) => (extractTavorinMetadata(notes) ? id : [])));
}

/** An event that went with its calendar was not deleted. The copy stays, and its next save makes the event again. */
const detached = (copy: StoredCalendarEvent): StoredCalendarEvent => ({ ...copy, lastSyncedAt: '' });

/** Decides about the copies whose event was not fetched, and writes the young ones to the device again. */
export async function settleMissingCopies(missing: readonly StoredCalendarEvent[], scope: FetchScope) {
  /** What takes the place of a copy. */
  const successors = new Map<StoredCalendarEvent, StoredCalendarEvent | null>();
  const deletedIds: string[] = [];
  const errors: string[] = [];
  let recovered = 0;

  const map = convertCalendarsToMap(scope.appCalendars);
  const [anyCalendarId] = Object.values(map);
  if (!anyCalendarId) {
    for (const copy of missing) successors.set(copy, detached(copy));
    return { successors, recovered, deletedIds, errors };
  }

  const vanished = missing.filter((copy) => wasInSight(copy, scope));
  const idsElsewhere = vanished.length > 0 ? await findIdsElsewhere(vanished, scope.appCalendars) : undefined;
  const listedIds = new Set(await getDeletedEventIds());

  for (const copy of vanished) {
    if (listedIds.has(copy.eventId)) {
      successors.set(copy, null);
    } else if (idsElsewhere?.has(copy.eventId)) {
      successors.set(copy, detached(copy));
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
