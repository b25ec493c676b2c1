import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { type AppCalendarEntry, convertCalendarsToMap } from '../appCalendars';
import { extractTavorinMetadata } from '../notes/metadataBlock';
import { orElse } from '../orElse';
import { toInstant } from '../timezones';
import { getDeletedEventIds } from './deletedList';
import { createCalendarEvent, detach, isDetached } from './deviceWrites';
import type { StoredCalendarEvent } from './records';
import { type CategoryOfCalendar, inStepWith, renewCopy } from './takeOver';

const RECOVERY_PERIOD = 5 * 60_000;
/**
 * An event this close to the start or end of the fetched time does not count as gone when it is missing, as iOS and
 * Android differ on whether to return such events.
 */
const EDGE_MARGIN = 2 * 86_400_000;

export interface FetchScope {
  appCalendars: readonly AppCalendarEntry[];
  from: Date;
  to: Date;
}

/**
 * Whether the fetch would have shown the copy's event. Only then does a missing event mean that it is gone from the
 * device.
 */
function wasInSight(copy: StoredCalendarEvent, { appCalendars, from, to }: FetchScope): boolean {
  return (
    !isDetached(copy) &&
    toInstant(copy.startDate, copy.timezone).getTime() > from.getTime() + EDGE_MARGIN &&
    toInstant(copy.endDate, copy.timezone).getTime() < to.getTime() - EDGE_MARGIN &&
    !appCalendars.some(({ type, isHidden }) => isHidden && type === copy.calendarCategory)
  );
}

/**
 * Whether the app has just written the event. If `lastSyncedAt` is in the future, the device's clock has been set back
 * since, and the answer is no.
 */
function isYoung({ lastSyncedAt, calendarSyncHash }: StoredCalendarEvent): boolean {
  const age = Date.now() - Date.parse(lastSyncedAt);
  return calendarSyncHash !== undefined && age >= 0 && age < RECOVERY_PERIOD;
}

const blockOf = ({ notes }: DeviceCalendarEvent) => extractTavorinMetadata(notes);

const versionOf = ({ createdAt, calendarSyncHash }: StoredCalendarEvent) => `${createdAt} ${calendarSyncHash}`;
const deviceVersionOf = (event: DeviceCalendarEvent) => `${blockOf(event)?.createdAt} ${blockOf(event)?.syncHash}`;

/**
 * An event gets another id when its account is synced anew, the phone was restored or a sync was cut short. The block
 * in its notes tells which copy it belongs to: the one with the same creation time and hash or, if another phone has
 * edited the event, the one with the same creation time and title.
 */
function findUnderOtherIds(missing: readonly StoredCalendarEvent[], strangers: readonly DeviceCalendarEvent[]) {
  const found = new Map<StoredCalendarEvent, DeviceCalendarEvent>();
  const left = new Set(strangers);

  function match(signOf: (copy: StoredCalendarEvent) => string, signOfEvent: (event: DeviceCalendarEvent) => string) {
    const events = new Map([...left].map((event) => [signOfEvent(event), event]));
    for (const copy of missing) {
      const event = found.has(copy) ? undefined : events.get(signOf(copy));
      if (event && left.delete(event)) found.set(copy, event);
    }
  }

  match(versionOf, deviceVersionOf);
  match(
    ({ createdAt, title }) => `${createdAt} ${title}`,
    (event) => `${blockOf(event)?.createdAt} ${event.title}`,
  );
  return found;
}

/** Returns the copies, updated from their device events. */
export function followEvents(
  copies: readonly StoredCalendarEvent[],
  deviceEvents: ReadonlyMap<string, DeviceCalendarEvent>,
  categoryOf: CategoryOfCalendar,
): StoredCalendarEvent[] {
  // A missing occurrence is not looked for under another id. The app cannot change occurrences, so nothing is lost when
  // its copy is dropped and made anew. If a series no longer repeats, its event is taken over as a new one.
  const missing = copies.filter(({ eventId, isOccurrence }) => !isOccurrence && !deviceEvents.has(eventId));
  const heldIds = new Set(missing.length > 0 ? copies.map(({ eventId }) => eventId) : deviceEvents.keys());
  const moved = findUnderOtherIds(
    missing,
    [...deviceEvents.values()].filter(({ id }) => !heldIds.has(id)),
  );

  return copies.map((copy) => {
    const held = deviceEvents.get(copy.eventId);
    if (held) return inStepWith(copy, held, categoryOf);
    const event = moved.get(copy);
    // Replaces the whole copy, including its times: the user may have pasted the event to another day and deleted the
    // original.
    return event ? renewCopy(copy, event, categoryOf) : copy;
  });
}

/**
 * Returns `vanished` without the copies whose event, with its block, is now in a calendar that is not the app's. The
 * user has moved such an event, or renamed its calendar. Its copy stays in the store.
 */
async function withoutThoseElsewhere(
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
  const [from, to] = [new Date(Math.min(...times)), new Date(Math.max(...times))];
  const versions = new Set<string>();
  // On Android, one event with an empty repeat rule makes the whole read fail. So they are read one by one.
  for (const id of otherIds) {
    const events = await orElse([], 'Error reading another calendar:', () => calendars.getEvents([id], from, to));
    for (const event of events) versions.add(deviceVersionOf(event));
  }
  return vanished.filter((copy) => !versions.has(versionOf(copy)));
}

/**
 * Decides what becomes of copies whose event was not fetched. With `restoresYoung`, events that vanished just after the
 * app wrote them are created on the device again.
 */
export async function settleMissingCopies(
  missing: readonly StoredCalendarEvent[],
  scope: FetchScope,
  restoresYoung: boolean,
) {
  /** What takes the place of a copy; `null` drops the copy. */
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
      // None of the app's calendars is left. The user did not delete the event: it disappeared with its calendar. So
      // its copy is detached, and stays until the user saves or deletes the event. The app allows neither for an
      // occurrence, so its copy is not detached, and a sync drops the copy once the app has a calendar again.
      if (!copy.isOccurrence) successors.set(copy, detach(copy));
    } else if (restoresYoung && isYoung(copy) && !copy.isOccurrence) {
      // Occurrences are not restored: a deleted series would come back as hundreds of single events.
      try {
        const young = { ...copy, lastSyncedAt: new Date().toISOString() };
        successors.set(copy, await createCalendarEvent(young, map[copy.calendarCategory] ?? anyCalendarId));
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
