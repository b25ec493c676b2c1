import { type AppCalendarEntry, convertCalendarsToMap } from '../appCalendars';
import { toInstant } from '../timezones';
import { getDeletedEventIds } from './deletedList';
import { createCalendarEvent } from './deviceWrites';
import type { StoredCalendarEvent } from './records';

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
    toInstant(copy.startDate, copy.timezone).getTime() > from.getTime() + EDGE_MARGIN &&
    toInstant(copy.endDate, copy.timezone).getTime() < to.getTime() - EDGE_MARGIN &&
    !appCalendars.some(({ type, isHidden }) => isHidden && type === copy.calendarCategory)
  );
}

/** An event that vanishes this soon was lost by the device rather than deleted by the user. */
const isYoung = ({ createdAt, lastSyncedAt }: StoredCalendarEvent) =>
  [createdAt, lastSyncedAt].some((time) => Date.now() - Date.parse(time) < RECOVERY_PERIOD);

/** Decides about the copies whose event was not fetched, and writes the young ones to the device again. */
export async function settleMissingCopies(missing: readonly StoredCalendarEvent[], scope: FetchScope) {
  const listedIds = new Set(await getDeletedEventIds());
  const map = convertCalendarsToMap(scope.appCalendars);
  /** What takes the place of a copy: the recovered one, or nothing. */
  const successors = new Map<StoredCalendarEvent, StoredCalendarEvent[]>();
  const deletedIds: string[] = [];
  const errors: string[] = [];

  for (const copy of missing) {
    const calendarId = map[copy.calendarCategory] ?? Object.values(map)[0];
    if (!calendarId || !wasInSight(copy, scope)) continue;

    // A deleted series would come back as hundreds of single events.
    const isRecoverable = isYoung(copy) && !copy.isOccurrence;
    if (listedIds.has(copy.eventId)) {
      successors.set(copy, []);
    } else if (isRecoverable) {
      try {
        successors.set(copy, [await createCalendarEvent(copy, calendarId)]);
      } catch (error) {
        console.error('Error creating calendar event:', error);
        errors.push(`Failed to recover event: ${copy.title}`);
      }
    } else {
      successors.set(copy, []);
      deletedIds.push(copy.eventId);
    }
  }
  return { successors, deletedIds, errors };
}
