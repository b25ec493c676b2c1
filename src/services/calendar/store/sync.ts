import dayjs from 'dayjs';
import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent } from '@/platform/calendars/interface';
import { discoverAppCalendars } from '../appCalendars';
import { DEFAULT_CATEGORY } from '../categories';
import { createEventHash, extractTavorinMetadata } from '../notes/metadataBlock';
import { orElse } from '../orElse';
import { addToDeletedList, cleanupDeletedList, getDeletedEventIds } from './deletedList';
import { writeBlock } from './deviceWrites';
import { cancelRemindersOf, scheduleUpcomingReminders } from './eventReminders';
import { changeStore, type SaveCopies } from './eventStore';
import { followEvents, settleMissingCopies, wasInSight, withoutThoseElsewhere } from './missingCopies';
import type { CalendarSyncResult, StoredCalendarEvent } from './records';
import { type CategoryOfCalendar, takeOver, takeOverLaterEdit } from './takeOver';

const YEARS_EITHER_WAY = 2;

type DeviceEvents = ReadonlyMap<string, DeviceCalendarEvent>;

async function getCalendarEvents() {
  const appCalendars = await discoverAppCalendars();
  const from = dayjs().subtract(YEARS_EITHER_WAY, 'year').toDate();
  const to = dayjs().add(YEARS_EITHER_WAY, 'year').toDate();
  const ids = appCalendars.map(({ id }) => id);
  const events = await calendars.getEvents(ids, from, to);
  return { scope: { appCalendars, from, to }, deviceEvents: new Map(events.map((event) => [event.id, event])) };
}

/** An edit in the system's calendar app leaves the block as it was, and is neither taken over nor undone. */
function needsBlock(copy: StoredCalendarEvent, event: DeviceCalendarEvent, isFirstSync: boolean): boolean {
  if (event.isOccurrence) return false;
  const syncHash = extractTavorinMetadata(event.notes)?.syncHash;
  return syncHash ? syncHash !== copy.calendarSyncHash && syncHash !== createEventHash(copy) : isFirstSync;
}

/** Replaces each block that stems from older content. A first sync also gives one to each event that has none. */
async function writeBlocks(copies: StoredCalendarEvent[], deviceEvents: DeviceEvents, isFirstSync: boolean) {
  const rewritten = new Map<StoredCalendarEvent, StoredCalendarEvent>();
  for (const copy of copies) {
    const event = deviceEvents.get(copy.eventId);
    if (!event || !needsBlock(copy, event, isFirstSync)) continue;
    try {
      const written = await writeBlock(copy);
      if (written) rewritten.set(copy, written);
    } catch (error) {
      console.error('Error updating calendar event:', error);
    }
  }
  return rewritten;
}

function findLaterEdits(
  copies: readonly StoredCalendarEvent[],
  deviceEvents: DeviceEvents,
  categoryOf: CategoryOfCalendar,
) {
  const edits = new Map<StoredCalendarEvent, StoredCalendarEvent>();
  for (const copy of copies) {
    const event = deviceEvents.get(copy.eventId);
    const edited = event && takeOverLaterEdit(copy, event, categoryOf);
    if (edited) edits.set(copy, edited);
  }
  return edits;
}

const summaryOf = (counts: Omit<CalendarSyncResult, 'errors' | 'summary'>, dropped: number) =>
  `Sync completed: ${counts.eventsCreated} created, ${counts.eventsUpdated} updated, ${counts.eventsRecovered} recovered, ` +
  `${counts.nativeDeletionsRespected} native deletions respected, ${dropped} total cleaned up`;

async function reconcile(stored: readonly StoredCalendarEvent[], save: SaveCopies) {
  await cleanupDeletedList();
  // Listed here, in turn: a save just before may have made a calendar, and its event must not seem to be missing.
  const { scope, deviceEvents } = await getCalendarEvents();
  const categories = new Map(scope.appCalendars.map(({ id, type }) => [id, type]));
  const categoryOf = (calendarId: string) => categories.get(calendarId) ?? DEFAULT_CATEGORY;
  const copies = followEvents(stored, deviceEvents, categoryOf);

  const missing = copies.filter(({ eventId }) => !deviceEvents.has(eventId));
  const { successors, recovered, deletedIds, errors } = await settleMissingCopies(missing, scope);
  const edits = findLaterEdits(copies, deviceEvents, categoryOf);
  const successorOf = (copy: StoredCalendarEvent) => successors.get(copy) ?? edits.get(copy) ?? copy;
  const kept = copies.flatMap((copy) => (successors.get(copy) === null ? [] : successorOf(copy)));
  const takenOver = takeOver(deviceEvents.values(), kept, categoryOf);

  const all = [...kept, ...takenOver];
  save(all);
  await addToDeletedList(deletedIds);
  const heldIds = new Set(all.map(({ eventId }) => eventId));
  const outdated = [...stored.filter(({ eventId }) => !heldIds.has(eventId)), ...edits.keys()];
  const reminders = cancelRemindersOf(outdated).then(scheduleUpcomingReminders);

  const rewritten = await writeBlocks(all, deviceEvents, stored.length === 0);
  if (rewritten.size > 0) save(all.map((copy) => rewritten.get(copy) ?? copy));

  const counts = {
    eventsCreated: takenOver.length,
    eventsUpdated: rewritten.size + edits.size,
    eventsRecovered: recovered,
    nativeDeletionsRespected: deletedIds.length,
  };
  const dropped = copies.length - kept.length;
  return { result: { ...counts, errors, summary: summaryOf(counts, dropped) }, reminders };
}

let running: Promise<CalendarSyncResult> | undefined;

async function run(): Promise<CalendarSyncResult> {
  try {
    const { result, reminders } = await changeStore(reconcile);
    await reminders;
    return result;
  } finally {
    running = undefined;
  }
}

/**
 * Brings the store and the app's device calendars into step. A call during a sync joins it. Throws when the store or
 * the device cannot be read, and has then changed nothing.
 */
export function performSync(): Promise<CalendarSyncResult> {
  running ??= run();
  return running;
}

async function dropDeletedCopies(copies: readonly StoredCalendarEvent[], save: SaveCopies) {
  const { scope, deviceEvents } = await getCalendarEvents();
  if (scope.appCalendars.length === 0) return [];
  const listedIds = new Set(await getDeletedEventIds());
  const vanished = copies.filter(
    (copy) => !deviceEvents.has(copy.eventId) && !listedIds.has(copy.eventId) && wasInSight(copy, scope),
  );
  const deleted = new Set(await withoutThoseElsewhere(vanished, scope.appCalendars));
  await addToDeletedList([...deleted].map(({ eventId }) => eventId));
  if (deleted.size > 0) save(copies.filter((copy) => !deleted.has(copy)));
  return [...deleted];
}

/** Of a sync, only the dropping of copies whose event was deleted on the device, however young. Never fails. */
export async function detectAndRespectNativeDeletions() {
  const deleted = await orElse([], '❌ Error detecting native deletions:', () => changeStore(dropDeletedCopies));
  await cancelRemindersOf(deleted);
  return { deletionsDetected: deleted.length, eventsRespected: deleted.map(({ eventId }) => eventId) };
}
