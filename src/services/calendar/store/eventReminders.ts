import dayjs from 'dayjs';
import { createTaskQueue } from '@/platform/taskQueue';
import {
  isNotificationFullyEnabled,
  type ReminderRemoval,
  type ReminderRequest,
  scheduleMissingReminders,
  syncNotificationsWithEvents,
  syncSingleEventNotification,
} from '../reminders';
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

export async function cancelRemindersOf(eventsRemoved: readonly ReminderRemoval[]): Promise<void> {
  if (eventsRemoved.length > 0) await inTurn(() => syncNotificationsWithEvents({ eventsRemoved }));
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
 * Schedules what the upcoming events lack: new ones, and those that got no reminders while these were refused or
 * switched off, or while they were too far ahead. Call it whenever reminders may have become enabled. Never fails.
 */
export function scheduleUpcomingReminders(): Promise<void> {
  return inTurn(async () => {
    if (await isNotificationFullyEnabled()) await scheduleMissingReminders(upcomingCopies().map(toRequest));
  }).catch((error) => console.error('❌ Error creating event notifications:', error));
}

export async function replaceReminders(copy: StoredCalendarEvent, previous: StoredCalendarEvent) {
  await inTurn(() => syncSingleEventNotification('update', { ...toRequest(copy), oldAlarms: previous.alarms }));
  // An edit asks for a missing permission, which serves the other events too.
  await scheduleUpcomingReminders();
}
