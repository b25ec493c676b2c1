import dayjs from 'dayjs';
import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { discoverAppCalendars } from '../appCalendars';
import { DEFAULT_CATEGORY } from '../categories';
import { hasBlock } from '../notes/metadataBlock';
import { addToDeletedList, cleanupDeletedList } from './deletedList';
import { writeBlock } from './deviceWrites';
import { changeEvents } from './eventReminders';
import { getStorageEvents, rename, type SaveCopies } from './eventStore';
import { followEvents, settleMissingCopies } from './missingCopies';
import type { CalendarSyncResult, StoredCalendarEvent } from './records';
import { takeOver } from './takeOver';

const YEARS_EITHER_WAY = 2;

async function getCalendarEvents() {
  const appCalendars = await discoverAppCalendars();
  const from = dayjs().subtract(YEARS_EITHER_WAY, 'year').toDate();
  const to = dayjs().add(YEARS_EITHER_WAY, 'year').toDate();
  const ids = appCalendars.map(({ id }) => id);
  const events = await calendars.getEvents(ids, from, to);
  return { scope: { appCalendars, from, to }, deviceEvents: new Map(events.map((event) => [event.id, event])) };
}

/**
 * Adds a metadata block to the notes of each event without one, so that the event can be recognised under another id.
 * Skips occurrences, and events whose notes a calendar account has cut short: with a block, the notes would look
 * complete.
 */
async function writeBlocks(copies: StoredCalendarEvent[], deviceEvents: ReadonlyMap<string, DeviceCalendarEvent>) {
  const rewritten = new Map<StoredCalendarEvent, StoredCalendarEvent>();
  for (const copy of copies) {
    const event = deviceEvents.get(copy.eventId);
    if (!event || event.isOccurrence || hasBlock(event.notes) || event.notes.length < copy.notes.length) continue;
    try {
      const written = await writeBlock(copy);
      if (written) rewritten.set(copy, written);
    } catch (error) {
      console.error('Error updating calendar event:', error);
    }
  }
  return rewritten;
}

const summaryOf = (counts: Omit<CalendarSyncResult, 'errors' | 'summary'>, dropped: number) =>
  `Sync completed: ${counts.eventsCreated} created, ${counts.eventsUpdated} updated, ${counts.eventsRecovered} recovered, ` +
  `${counts.nativeDeletionsRespected} native deletions respected, ${dropped} total cleaned up`;

/** Runs a sync as part of a change of the store. Elsewhere, call `performSync`. */
export async function reconcile(save: SaveCopies, restoresYoung = false): Promise<CalendarSyncResult> {
  const stored = getStorageEvents();
  await cleanupDeletedList();
  // Lists the calendars only now that it is this change's turn. A save just before may have created a calendar, and
  // the event in it must not seem to be missing.
  const { scope, deviceEvents } = await getCalendarEvents();
  const categories = new Map(scope.appCalendars.map(({ id, type }) => [id, type]));
  const categoryOf = (calendarId: string) => categories.get(calendarId) ?? DEFAULT_CATEGORY;

  const followed = followEvents(stored, deviceEvents, categoryOf);
  const missing = followed.filter(({ eventId }) => !deviceEvents.has(eventId));
  const { successors, recovered, deletedIds, errors } = await settleMissingCopies(missing, scope, restoresYoung);
  const kept = followed.flatMap((copy, index) => {
    const successor = successors.get(copy);
    if (successor === null) return [];
    rename(stored[index]?.eventId ?? '', (successor ?? copy).eventId);
    return successor ?? copy;
  });
  const takenOver = takeOver(deviceEvents.values(), kept, categoryOf);

  const all = [...kept, ...takenOver];
  save(all);
  await addToDeletedList(deletedIds);
  const rewritten = await writeBlocks(all, deviceEvents);
  if (rewritten.size > 0) save(all.map((copy) => rewritten.get(copy) ?? copy));

  const counts = {
    eventsCreated: takenOver.length,
    eventsUpdated: rewritten.size + followed.filter((copy, index) => copy !== stored[index]).length,
    eventsRecovered: recovered,
    nativeDeletionsRespected: deletedIds.length,
  };
  return { ...counts, errors, summary: summaryOf(counts, followed.length - kept.length) };
}

/**
 * Brings the store and the app's device calendars into step. Throws when the store or the device cannot be read, and
 * has then changed nothing. Set `restoresYoung` at a launch: an event that vanished within five minutes of its last
 * write then counts as lost by the device, and is written again. At any other time, the user may just have deleted it
 * in another app.
 */
export const performSync = (restoresYoung = false) => changeEvents((save) => reconcile(save, restoresYoung));
