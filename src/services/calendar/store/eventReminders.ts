import dayjs from 'dayjs';
import {
  isNotificationFullyEnabled,
  type ReminderRequest,
  scheduleMissingReminders,
  syncNotificationsWithEvents,
  syncSingleEventNotification,
} from '../reminders';
import { createTaskQueue } from '../taskQueue';
import { getStorageEvents } from './eventStore';
import type { StoredCalendarEvent } from './records';

/** The systems cap pending notifications, and one daily event would use them all. */
const OCCURRENCE_REMINDER_DAYS = 14;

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

/** Soonest first, as far as their texts tell. No zone is a day from UTC. */
function upcomingCopies(): StoredCalendarEvent[] {
  const earliest = dayjs().subtract(1, 'day').toISOString();
  const horizon = dayjs().add(OCCURRENCE_REMINDER_DAYS, 'day').toISOString();
  return getStorageEvents()
    .filter(({ alarms, startDate }) => alarms.length > 0 && startDate > earliest)
    .filter(({ isOccurrence, startDate }) => !isOccurrence || startDate < horizon)
    .sort((a, b) => Number(a.startDate > b.startDate) - Number(a.startDate < b.startDate));
}

/**
 * Schedules what the upcoming events lack: they got no reminders while those were refused or switched off, or while
 * they were too far ahead. Call it whenever reminders may have become enabled. Never fails.
 */
export function scheduleUpcomingReminders(): Promise<void> {
  return inTurn(async () => {
    if (await isNotificationFullyEnabled()) await scheduleMissingReminders(upcomingCopies().map(toRequest));
  }).catch((error) => console.error('❌ Error creating event notifications:', error));
}

export async function replaceReminders(copy: StoredCalendarEvent, previous: StoredCalendarEvent) {
  const wasEnabled = isNotificationFullyEnabled();
  await inTurn(() => syncSingleEventNotification('update', { ...toRequest(copy), oldAlarms: previous.alarms }));
  // An edit asks for a missing permission.
  if (!(await wasEnabled)) await scheduleUpcomingReminders();
}
