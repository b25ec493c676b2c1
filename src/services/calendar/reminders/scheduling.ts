import { attempt } from '@/core/requests';
import { localNotifications } from '@/platform/localNotifications';
import type { LocalNotification, PendingNotification } from '@/platform/localNotifications/interface';
import { getDeviceTimezone } from '../timezones';
import { getNotificationConfig, initializeChannelsAndCategory } from './config';
import { createReminders, generateNotificationId, isAhead } from './content';
import { eventIdOf } from './payload';
import { isNotificationFullyEnabled } from './permission';
import type { ReminderRequest } from './types';

/** What a reminder says. It changes with the event's details, the language, and the phone's zone. */
const wordingOf = ({ title, body, data }: PendingNotification) =>
  JSON.stringify([title, body, data.eventStartDate, data.timezone]);

/**
 * The reminders of the first events, as many as the system has room for. Includes reminders that are already due: the
 * system may show them late, and a pending reminder that is missing here is cancelled.
 */
function remindersOf(events: readonly ReminderRequest[]): Map<string, LocalNotification> {
  const wanted = new Map<string, LocalNotification>();
  const deviceZone = getDeviceTimezone();
  let room = localNotifications.pendingLimit();
  for (const event of events) {
    const reminders = createReminders(event, getNotificationConfig(), deviceZone);
    room -= reminders.filter(isAhead).length;
    if (room < 0) break;
    for (const reminder of reminders) wanted.set(reminder.id, reminder);
  }
  return wanted;
}

/**
 * Brings the pending reminders into line with `events`, which come soonest first. Cancels those that are no longer
 * wanted, and schedules the missing ones if reminders are allowed and switched on. Also removes the notifications that
 * are already shown for the `replaced` events. One reminder's failure does not stop the others.
 */
export async function syncNotificationsWithEvents(
  events: readonly ReminderRequest[],
  replaced: readonly Pick<ReminderRequest, 'eventId' | 'alarms'>[] = [],
): Promise<void> {
  const wanted = remindersOf(events);
  const pending = (await localNotifications.getPending()).filter(({ data }) => eventIdOf(data));
  const isCurrent = (held: PendingNotification) => {
    const reminder = wanted.get(held.id);
    return reminder !== undefined && wordingOf(reminder) === wordingOf(held);
  };
  const outdated = new Set([
    ...replaced.flatMap(({ eventId, alarms }) => alarms.map((minutes) => generateNotificationId(eventId, minutes))),
    ...pending.flatMap((held) => (isCurrent(held) ? [] : held.id)),
  ]);
  const report = { logLine: '❌ Error updating event notifications:' };
  for (const id of outdated) await attempt(() => localNotifications.cancel(id), report);

  const heldIds = new Set(pending.flatMap(({ id }) => (outdated.has(id) ? [] : id)));
  const missing = [...wanted.values()].filter((reminder) => isAhead(reminder) && !heldIds.has(reminder.id));
  if (missing.length === 0 || !(await isNotificationFullyEnabled())) return;
  await initializeChannelsAndCategory();
  for (const reminder of missing) await attempt(() => localNotifications.schedule(reminder), report);
}

/** Cancels every notification of the app, pending or shown. Never fails. */
export async function cancelAllNotificationTriggers(): Promise<void> {
  try {
    await localNotifications.cancelAll();
  } catch (error) {
    console.error('❌ Error cancelling all notifications:', error);
  }
}
