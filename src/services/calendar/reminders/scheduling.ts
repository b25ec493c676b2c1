import { localNotifications } from '@/platform/localNotifications';
import type { LocalNotification, PendingNotification } from '@/platform/localNotifications/interface';
import { getDeviceTimezone } from '../timezones';
import { getNotificationConfig, initializeChannelsAndCategory } from './config';
import { createReminders, generateNotificationId } from './content';
import { eventIdOf } from './payload';
import { isNotificationFullyEnabled, isUserDisabled, requestNotificationPermissions } from './permission';
import type { NotificationSyncChanges, NotificationSyncOutcome, ReminderRemoval, ReminderRequest } from './types';

export const messageOf = (error: unknown) => (error instanceof Error && error.message) || 'Unknown error';

/** By the id in their data: a prefix of their own ids would take event "1_2" for event "1". */
export async function pendingIdsByEvent(): Promise<Map<string, string[]>> {
  const byEvent = new Map<string, string[]>();
  for (const { id, data } of await localNotifications.getPending()) {
    const eventId = eventIdOf(data);
    if (eventId) byEvent.set(eventId, [...(byEvent.get(eventId) ?? []), id]);
  }
  return byEvent;
}

/** Answers the ids. */
export async function cancelReminders({ eventId, alarms = [] }: ReminderRemoval, pendingIds: string[] = []) {
  const ids = [...new Set([...alarms.map((minutes) => generateNotificationId(eventId, minutes)), ...pendingIds])];
  for (const id of ids) await localNotifications.cancel(id);
  return ids;
}

/** Answers the ids. */
export async function scheduleReminders(request: ReminderRequest, deviceZone = getDeviceTimezone()) {
  const reminders = createReminders(request, getNotificationConfig(), deviceZone);
  for (const reminder of reminders) await localNotifications.schedule(reminder);
  return reminders.map(({ id }) => id);
}

/**
 * Brings the reminders into line with changed events. Old ones are always cancelled; new ones are scheduled only
 * while reminders are allowed and switched on. Never fails, and one event's failure does not stop the others.
 */
export async function syncNotificationsWithEvents(changes: NotificationSyncChanges): Promise<NotificationSyncOutcome> {
  const { eventsAdded = [], eventsUpdated = [], eventsRemoved = [] } = changes;
  const results: NotificationSyncOutcome['results'] = { added: 0, updated: 0, removed: 0, errors: [] };

  async function count(verb: string, eventId: string, step: () => Promise<string[]>) {
    try {
      return (await step()).length;
    } catch (error) {
      console.error(`❌ Failed to ${verb} notifications:`, error);
      results.errors.push(`Failed to ${verb} notifications for ${eventId}: ${messageOf(error)}`);
      return 0;
    }
  }

  try {
    const isEnabled = await isNotificationFullyEnabled();
    if (isEnabled) await initializeChannelsAndCategory();
    const pending = eventsRemoved.length + eventsUpdated.length > 0 ? await pendingIdsByEvent() : undefined;
    const deviceZone = getDeviceTimezone();
    const cancel = (event: ReminderRemoval) => cancelReminders(event, pending?.get(event.eventId));
    const create = async (event: ReminderRequest) => (isEnabled ? scheduleReminders(event, deviceZone) : []);

    for (const event of eventsRemoved) results.removed += await count('cancel', event.eventId, () => cancel(event));
    for (const event of eventsAdded) results.added += await count('create', event.eventId, () => create(event));
    for (const event of eventsUpdated) {
      await count('cancel', event.eventId, () => cancel({ eventId: event.eventId, alarms: event.oldAlarms }));
      results.updated += await count('update', event.eventId, () => create(event));
    }
  } catch (error) {
    console.error('❌ Error in comprehensive notification sync:', error);
    results.errors.push(messageOf(error));
  }
  return { success: results.errors.length === 0, results };
}

/** Follows one write, and answers whether that worked. An edit that keeps alarms asks for a missing permission. */
export async function syncSingleEventNotification(
  action: 'create' | 'update' | 'delete',
  event: ReminderRequest & { oldAlarms?: readonly number[] },
): Promise<boolean> {
  if (action === 'update' && event.alarms.length > 0 && !(await isUserDisabled())) {
    await requestNotificationPermissions();
  }
  const list = { create: 'eventsAdded', update: 'eventsUpdated', delete: 'eventsRemoved' } as const;
  return (await syncNotificationsWithEvents({ [list[action]]: [event] })).success;
}

/** Changes with the language, and with the zone that the phone is in. */
const wordingOf = ({ title, body, data }: PendingNotification) => JSON.stringify([title, body, data.timezone]);

/**
 * Schedules those reminders that are not pending in their present wording, for as many of the first events as the system
 * has room for.
 */
export async function scheduleMissingReminders(events: readonly ReminderRequest[]): Promise<void> {
  if (events.length === 0) return;
  const pending = new Map((await localNotifications.getPending()).map((each) => [each.id, wordingOf(each)]));
  const deviceZone = getDeviceTimezone();
  const wanted = new Map<string, LocalNotification>();
  for (const event of events) {
    const reminders = createReminders(event, getNotificationConfig(), deviceZone);
    if (wanted.size + reminders.length > localNotifications.pendingLimit()) break;
    for (const reminder of reminders) wanted.set(reminder.id, reminder);
  }

  const missing = [...wanted.values()].filter((reminder) => pending.get(reminder.id) !== wordingOf(reminder));
  if (missing.length === 0) return;
  const others = [...pending.keys()].filter((id) => !wanted.has(id));
  if (wanted.size + others.length > localNotifications.pendingLimit()) {
    // The reminders of later events make room, and come back in their turn.
    for (const id of others) await localNotifications.cancel(id);
  }
  await initializeChannelsAndCategory();
  for (const reminder of missing) await localNotifications.schedule(reminder);
}

/** Every notification of the app, pending or shown. Never fails. */
export async function cancelAllNotificationTriggers(): Promise<void> {
  try {
    await localNotifications.cancelAll();
  } catch (error) {
    console.error('❌ Error cancelling all notifications:', error);
  }
}
