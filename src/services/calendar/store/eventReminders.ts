import { type ReminderRequest, syncNotificationsWithEvents, syncSingleEventNotification } from '../reminders';
import { createTaskQueue } from '../taskQueue';
import type { StoredCalendarEvent } from './records';

/** In the order of the store's changes, but in a queue of their own: one may wait on a permission prompt. */
const inTurn = createTaskQueue();

function toRequest(copy: StoredCalendarEvent): ReminderRequest {
  const { eventId, title, startDate, alarms, location, timezone, contactId } = copy;
  const contactInfo = contactId ? { id: String(contactId) } : undefined;
  return { eventId, title, startDate, alarms, location, timezone, contactInfo };
}

export function changeReminders(
  added: readonly StoredCalendarEvent[],
  removed: readonly { eventId: string; alarms?: number[] }[],
) {
  const eventsAdded = added.filter(({ alarms }) => alarms.length > 0).map(toRequest);
  if (eventsAdded.length + removed.length === 0) return;
  return inTurn(() => syncNotificationsWithEvents({ eventsAdded, eventsRemoved: removed }));
}

export function replaceReminders(copy: StoredCalendarEvent, previous: StoredCalendarEvent) {
  return inTurn(() => syncSingleEventNotification('update', { ...toRequest(copy), oldAlarms: previous.alarms }));
}
