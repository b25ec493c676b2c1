import { calendars } from '@/platform/calendars';
import { addToDeletedList } from './deletedList';
import {
  createCalendarEvent,
  deleteCalendarEvent,
  findOwnEvent,
  type Predecessor,
  updateCalendarEvent,
} from './deviceWrites';
import { changeReminders, replaceReminders } from './eventReminders';
import { changeStore } from './eventStore';
import type { EventRecord, StoredCalendarEvent } from './records';

// Each write goes to the device, then to the store, then to the reminders, and throws when one of the first two fails.

const without = (copies: readonly StoredCalendarEvent[], id: string) => copies.filter(({ eventId }) => eventId !== id);

/** Throws for a repeating event, before anything has been changed. */
function findWritableCopy(copies: readonly StoredCalendarEvent[], id: string) {
  const copy = copies.find(({ eventId }) => eventId === id);
  if (copy?.isOccurrence) throw new Error('A repeating event cannot be changed');
  return copy;
}

function addToDevice(record: EventRecord, calendarId: string, replaces?: Predecessor) {
  if (!record.startDate || !record.endDate) throw new Error('Start date and end date are required');
  const now = new Date().toISOString();
  const draft = { ...record, eventId: '', createdAt: now, updatedAt: now, lastSyncedAt: now };
  return createCalendarEvent(draft, calendarId, { now, replaces });
}

/** Answers the new event's id. Should only the store fail, the next sync takes the device event over. */
export async function createEvent(record: EventRecord, calendarId: string): Promise<string> {
  const created = await changeStore(async (copies, save) => {
    const copy = await addToDevice(record, calendarId);
    save([...without(copies, copy.eventId), copy]);
    return copy;
  });
  await changeReminders([created], []);
  return created.eventId;
}

export async function updateEvent(eventId: string, record: EventRecord): Promise<void> {
  const { copy, previous } = await changeStore(async (copies, save) => {
    const previous = findWritableCopy(copies, eventId);
    if (!previous) throw new Error(`Event not found in storage: ${eventId}`);
    const { contactId, contactRecordId } = record;
    const updatedAt = new Date().toISOString();
    const copy = await updateCalendarEvent({ ...previous, ...record, contactId, contactRecordId, updatedAt }, previous);
    save(copies.map((each) => (each === previous ? copy : each)));
    return { copy, previous };
  });
  await replaceReminders(copy, previous);
}

/** Puts the event in another calendar, and answers its new id. A failure leaves the old event as it was. */
export async function moveEvent(eventId: string, record: EventRecord, calendarId: string): Promise<string> {
  const { copy, previous } = await changeStore(async (copies, save) => {
    const previous = findWritableCopy(copies, eventId);
    // Looked up beforehand: the new event may be given the id of an old one that is gone.
    const oldEvent = await findOwnEvent(eventId);
    // The new one comes first, so that no failure leaves the user with neither.
    const copy = await addToDevice(record, calendarId, oldEvent ? { event: oldEvent, copy: previous } : undefined);
    try {
      if (oldEvent) await calendars.removeEvent(eventId);
    } catch (error) {
      // Nor should it leave them with both.
      await calendars.removeEvent(copy.eventId);
      throw error;
    }
    if (eventId !== copy.eventId) await addToDeletedList([eventId]);
    save([...without(without(copies, eventId), copy.eventId), copy]);
    return { copy, previous };
  });
  await changeReminders([copy], [previous ?? { eventId }]);
  return copy.eventId;
}

/** The copy goes even when the device keeps its event; the next sync then takes that over again. */
export async function deleteEvent(eventId: string): Promise<void> {
  const { copy, removal } = await changeStore(async (copies, save) => {
    const copy = findWritableCopy(copies, eventId);
    const [removal] = await Promise.allSettled([deleteCalendarEvent(eventId)]);
    // Listed first, so that a young copy is not recovered if saving fails.
    await addToDeletedList([eventId]);
    save(without(copies, eventId));
    return { copy, removal };
  });
  await changeReminders([], [copy ?? { eventId }]);
  if (removal.status === 'rejected') throw removal.reason;
}
