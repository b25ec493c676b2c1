import { addToDeletedList } from './deletedList';
import { createCalendarEvent, deleteCalendarEvent, moveCalendarEvent, updateCalendarEvent } from './deviceWrites';
import { cancelRemindersOf, replaceReminders, scheduleUpcomingReminders } from './eventReminders';
import { changeStore } from './eventStore';
import type { EventRecord, StoredCalendarEvent } from './records';

// Each write goes to the device, then to the store, then to the reminders, and throws when one of the first two fails.

const without = (copies: readonly StoredCalendarEvent[], ...ids: string[]) =>
  copies.filter(({ eventId }) => !ids.includes(eventId));

/** Throws for a repeating event, before anything has been changed. */
function findWritableCopy(copies: readonly StoredCalendarEvent[], id: string) {
  const copy = copies.find(({ eventId }) => eventId === id);
  if (copy?.isOccurrence) throw new Error('A repeating event cannot be changed');
  return copy;
}

function newCopy(record: EventRecord, eventId = ''): StoredCalendarEvent {
  if (!record.startDate || !record.endDate) throw new Error('Start date and end date are required');
  const now = new Date().toISOString();
  return { ...record, eventId, createdAt: now, updatedAt: now, lastSyncedAt: now };
}

/** Answers the new event's id. Should only the store fail, the next sync takes the device event over. */
export async function createEvent(record: EventRecord, calendarId: string): Promise<string> {
  const { eventId } = await changeStore(async (copies, save) => {
    const draft = newCopy(record);
    const copy = await createCalendarEvent(draft, calendarId, draft.createdAt);
    save([...without(copies, copy.eventId), copy]);
    return copy;
  });
  await scheduleUpcomingReminders();
  return eventId;
}

/** Answers false, and changes nothing, when the event is gone from the device. */
export async function updateEvent(eventId: string, record: EventRecord): Promise<boolean> {
  const change = await changeStore(async (copies, save) => {
    const previous = findWritableCopy(copies, eventId);
    if (!previous) throw new Error(`Event not found in storage: ${eventId}`);
    const { contactId, contactRecordId } = record;
    const updatedAt = new Date().toISOString();
    const copy = await updateCalendarEvent({ ...previous, ...record, contactId, contactRecordId, updatedAt });
    if (copy) save(copies.map((each) => (each === previous ? copy : each)));
    return copy && { copy, previous };
  });
  if (change) await replaceReminders(change.copy, change.previous);
  return change !== null;
}

/** Puts the event in another calendar, and answers its id there. A failure leaves it as it was. */
export async function moveEvent(eventId: string, record: EventRecord, calendarId: string): Promise<string> {
  const { copy, previous } = await changeStore(async (copies, save) => {
    const previous = findWritableCopy(copies, eventId);
    const draft = newCopy(record, eventId);
    const createdAt = previous?.createdAt ?? draft.createdAt;
    const copy = await moveCalendarEvent({ ...draft, createdAt }, calendarId);
    if (eventId !== copy.eventId) await addToDeletedList([eventId]);
    save([...without(copies, eventId, copy.eventId), copy]);
    return { copy, previous };
  });
  await cancelRemindersOf([previous ?? { eventId }]);
  await scheduleUpcomingReminders();
  return copy.eventId;
}

/** The copy goes even when the device keeps its event; the next sync then takes that over again. */
export async function deleteEvent(eventId: string): Promise<void> {
  const { copy, removal } = await changeStore(async (copies, save) => {
    const copy = findWritableCopy(copies, eventId);
    // Listed first, so that a young copy is not recovered if the app is closed half-way.
    await addToDeletedList([eventId]);
    const [removal] = await Promise.allSettled([deleteCalendarEvent(eventId)]);
    save(without(copies, eventId));
    return { copy, removal };
  });
  await cancelRemindersOf([copy ?? { eventId }]);
  if (removal.status === 'rejected') throw removal.reason;
}
