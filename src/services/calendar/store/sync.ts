import dayjs from 'dayjs';
import { calendars } from '@/platform/calendars';
import type { DeviceCalendarEvent } from '@/platform/interfaces/calendars';
import { discoverAppCalendars } from '../appCalendars';
import { createEventHash, extractTavorinMetadata } from '../notes/metadataBlock';
import { addToDeletedList, cleanupDeletedList } from './deletedList';
import { updateCalendarEvent } from './deviceWrites';
import { changeReminders } from './eventReminders';
import { changeStore, type SaveCopies } from './eventStore';
import { settleMissingCopies } from './missingCopies';
import type { CalendarSyncResult, StoredCalendarEvent } from './records';
import { takeOver } from './takeOver';

const YEARS_EITHER_WAY = 2;
/** The systems cap pending notifications, and one daily event would use them all. */
const OCCURRENCE_REMINDER_DAYS = 14;

type DeviceEvents = ReadonlyMap<string, DeviceCalendarEvent>;

async function getCalendarEvents() {
  const appCalendars = await discoverAppCalendars();
  const from = dayjs().subtract(YEARS_EITHER_WAY, 'year').toDate();
  const to = dayjs().add(YEARS_EITHER_WAY, 'year').toDate();
  const ids = appCalendars.map(({ id }) => id);
  const events = await calendars.getEvents(ids, from, to);
  return { scope: { appCalendars, from, to }, deviceEvents: new Map(events.map((event) => [event.id, event])) };
}

/**
 * Writes a copy over a device event whose block stems from other content; on a first sync, over every event, to give
 * it a block. An edit made on the device leaves the block as it was, and is neither taken over nor undone.
 */
async function rewriteDeviceEvents(copies: StoredCalendarEvent[], deviceEvents: DeviceEvents, isFirstSync: boolean) {
  const rewritten = new Map<StoredCalendarEvent, StoredCalendarEvent>();
  for (const copy of copies) {
    const event = deviceEvents.get(copy.eventId);
    // A write would turn these into single timed events.
    if (!event || event.isAllDay || event.isOccurrence) continue;
    const syncHash = extractTavorinMetadata(event.notes)?.syncHash;
    if (!isFirstSync && (!syncHash || syncHash === createEventHash(copy))) continue;
    try {
      rewritten.set(copy, await updateCalendarEvent(copy));
    } catch (error) {
      console.error('Error updating calendar event:', error);
    }
  }
  return rewritten;
}

function deservingReminders(copies: StoredCalendarEvent[]) {
  const horizon = dayjs().add(OCCURRENCE_REMINDER_DAYS, 'day');
  return copies.filter(({ isOccurrence, startDate }) => !isOccurrence || horizon.isAfter(startDate));
}

async function reconcile(copies: readonly StoredCalendarEvent[], save: SaveCopies) {
  await cleanupDeletedList();
  // Listed here, in turn: a save just before may have made a calendar, and its event must not seem to be missing.
  const { scope, deviceEvents } = await getCalendarEvents();

  const missing = copies.filter(({ eventId }) => !deviceEvents.has(eventId));
  const { successors, deletedIds, errors } = await settleMissingCopies(missing, scope);
  const recovered = [...successors.values()].flat();
  const kept = copies.flatMap((copy) => successors.get(copy) ?? copy);
  const takenOver = takeOver(deviceEvents.values(), kept, scope.appCalendars);

  const all = [...kept, ...takenOver];
  save(all);
  await addToDeletedList(deletedIds);
  const added = [...recovered, ...deservingReminders(takenOver)];
  const reminders = changeReminders(added, [...successors.keys()]);

  const rewritten = await rewriteDeviceEvents(all, deviceEvents, copies.length === 0);
  if (rewritten.size > 0) save(all.map((copy) => rewritten.get(copy) ?? copy));

  const result: CalendarSyncResult = {
    eventsCreated: takenOver.length,
    eventsUpdated: rewritten.size,
    eventsRecovered: recovered.length,
    nativeDeletionsRespected: deletedIds.length,
    errors,
  };
  return { result, reminders };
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
