import type { CalendarCategory } from '@/core/records/calendarEvent';
import type { LanguageFile } from '@/locales';
import { calendars } from '@/platform/calendars';
import { discoverAppCalendars, findOrCreateCalendar } from '../appCalendars';
import { allowReminders } from '../reminders';
import { toInstant } from '../timezones';
import { addToDeletedList } from './deletedList';
import { createCalendarEvent, findOwnEvent, moveCalendarEvent, updateCalendarEvent } from './deviceWrites';
import { layEditOver } from './edits';
import { changeEvents, scheduleUpcomingReminders } from './eventReminders';
import { findCopy, getStorageEvents, rename, type SaveCopies } from './eventStore';
import type { EventRecord, SavedEvent, StoredCalendarEvent } from './records';
import { reconcile } from './sync';
import { asOnDevice, isInStep } from './takeOver';

// Each write goes to the device, then to the store, then to the reminders, and throws when one of the first two fails.

function newCopy(record: EventRecord): StoredCalendarEvent {
  if (!record.startDate || !record.endDate) throw new Error('Start date and end date are required');
  const now = new Date().toISOString();
  return { ...record, eventId: '', createdAt: now, updatedAt: now, lastSyncedAt: now };
}

/**
 * Stores `copy` in place of `previous`. Also replaces any copy with the same id, as the device has now given that id to
 * this event.
 */
const store = (save: SaveCopies, copy: StoredCalendarEvent, previous?: StoredCalendarEvent) =>
  save([...getStorageEvents().filter((each) => each !== previous && each.eventId !== copy.eventId), copy]);

/**
 * Finds or creates the category's calendar. If the device has none of the app's calendars, a sync runs first and marks
 * the copies as detached (see `detach`). Without that, the next sync would not find their events in the new calendar,
 * and would drop the copies as if the user had deleted the events.
 */
async function calendarFor(category: CalendarCategory, t: LanguageFile, save: SaveCopies): Promise<string> {
  if ((await discoverAppCalendars()).length === 0) await reconcile(save);
  return findOrCreateCalendar(category, t);
}

export const ensureCalendar = (category: CalendarCategory, t: LanguageFile) =>
  changeEvents((save) => calendarFor(category, t, save));

const savedEvent = ({ eventId, startDate, timezone }: StoredCalendarEvent): SavedEvent => ({
  eventId,
  start: toInstant(startDate, timezone),
});

/** If the device has the new event but its copy cannot be stored, the next sync makes the copy. */
export const createEvent = (record: EventRecord, t: LanguageFile): Promise<SavedEvent> =>
  changeEvents(async (save) => {
    const draft = newCopy(record);
    const copy = await createCalendarEvent(draft, await calendarFor(record.calendarCategory, t, save));
    store(save, copy);
    return savedEvent(copy);
  });

/**
 * Finds the copy and its device event. If one is missing or the copy is out of date, syncs and looks again: another
 * phone, or the user in the system's calendar app, may have changed the event since the last sync. Throws if the event
 * repeats.
 */
async function findEvent(eventId: string, save: SaveCopies) {
  async function look() {
    const copy = findCopy(eventId);
    if (copy?.isOccurrence) throw new Error('A repeating event cannot be changed');
    return { copy, createdAt: copy?.createdAt, event: await findOwnEvent(copy?.eventId ?? eventId) };
  }
  const found = await look();
  if (found.copy && found.event && isInStep(found.copy, found.event)) return found;
  await reconcile(save);
  // With its old `createdAt`, an event that has to be created again stays the same event for other phones.
  return { ...(await look()), createdAt: found.createdAt };
}

/**
 * Writes what differs between `record` and `opened`, the event that the form was opened with. Without `opened`, writes
 * the whole record. An event that is gone from the device is created again.
 */
export async function updateEvent(
  eventId: string,
  record: EventRecord,
  t: LanguageFile,
  opened?: EventRecord,
): Promise<SavedEvent> {
  const saved = await changeEvents(async (save) => {
    const { copy: previous, event, createdAt } = await findEvent(eventId, save);
    const { edited, isMerged } = layEditOver(
      previous && event ? asOnDevice(previous, event) : previous,
      record,
      opened,
    );
    const draft = { ...newCopy(edited), ...(createdAt && { createdAt }) };
    const category = draft.calendarCategory;
    const unedited = opened && previous;

    let copy: StoredCalendarEvent;
    if (!event) copy = await createCalendarEvent(draft, await calendarFor(category, t, save));
    else if (!previous || previous.calendarCategory === category)
      copy = await updateCalendarEvent(draft, event, unedited);
    else copy = await moveCalendarEvent(draft, event, unedited, await calendarFor(category, t, save));

    if (previous && copy.eventId !== previous.eventId) await addToDeletedList([previous.eventId]);
    rename(previous?.eventId ?? eventId, copy.eventId);
    store(save, copy, previous);
    return { ...savedEvent(copy), isMerged };
  });
  if (record.alarms.length > 0 && (await allowReminders())) await scheduleUpcomingReminders();
  return saved;
}

/** Removes the copy even if the device fails to delete the event. The next sync then makes a new copy of the event. */
export async function deleteEvent(eventId: string): Promise<void> {
  const [removal] = await changeEvents(async (save) => {
    const { copy, event } = await findEvent(eventId, save);
    // The id goes on the list of deleted events first. Otherwise, if the app is closed before the copy is removed, the
    // next sync could create the event on the device again.
    await addToDeletedList([copy?.eventId ?? eventId]);
    const outcome = await Promise.allSettled([event && calendars.removeEvent(event.id)]);
    save(getStorageEvents().filter((each) => each !== copy));
    return outcome;
  });
  if (removal.status === 'rejected') throw removal.reason;
}
