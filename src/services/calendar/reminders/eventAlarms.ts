import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { attempt } from '@/core/requests';
import { localNotifications } from '@/platform/localNotifications';
import { convertTimezone, getDeviceTimezone } from '../timezones';
import { getNotificationConfig, initializeChannelsAndCategory } from './config';
import { createReminders, generateNotificationId, isAhead } from './content';
import { eventIdOf } from './payload';
import { isUserDisabled, requestNotificationPermissions } from './permission';
import type { AlarmContactInfo, ReminderRequest } from './types';

// Schedules and cancels the reminders of one event. If the app's event store does not hold the event, the next sync
// cancels its reminders again. Nothing here throws, and each failure is logged.

export const messageOf = (error: unknown) => (error instanceof Error && error.message) || 'Unknown error';

export type AlarmScheduleResult = { success: true; notificationIds: string[] } | { success: false; error: string };

async function resultOf(logLine: string, work: () => Promise<string[]>): Promise<AlarmScheduleResult> {
  const outcome = await attempt(work, { logLine });
  return outcome.isDone
    ? { success: true, notificationIds: outcome.answer }
    : { success: false, error: messageOf(outcome.error) };
}

/**
 * Schedules the event's reminders, and asks for the permission if it is missing. If the user refuses it or has switched
 * reminders off, this succeeds without scheduling any.
 */
export const createEventNotifications = (request: ReminderRequest) =>
  resultOf('❌ Error creating event notifications:', async () => {
    if ((await isUserDisabled()) || !(await requestNotificationPermissions())) return [];
    await initializeChannelsAndCategory();
    const reminders = createReminders(request, getNotificationConfig(), getDeviceTimezone()).filter(isAhead);
    for (const reminder of reminders) await localNotifications.schedule(reminder);
    return reminders.map(({ id }) => id);
  });

/** Cancels the notifications of these alarms; without a list, all pending ones of the event. */
export const cancelEventNotifications = (eventId: string, alarms?: readonly number[]) =>
  resultOf('❌ Error cancelling event notifications:', async () => {
    // Without a list, the event's notifications are found by the event id in their data. Their own ids cannot tell
    // events apart: those of event "1" begin with "event_1_", and so do those of event "1_2".
    const ids = alarms
      ? alarms.map((minutes) => generateNotificationId(eventId, minutes))
      : (await localNotifications.getPending()).flatMap(({ id, data }) => (eventIdOf(data) === eventId ? id : []));
    for (const id of ids) await localNotifications.cancel(id);
    return ids;
  });

export async function updateEventNotifications(request: ReminderRequest, oldAlarms?: readonly number[]) {
  await cancelEventNotifications(request.eventId, oldAlarms);
  return createEventNotifications(request);
}

/** An event as the screens hold it, or with only the fields that a form knows. */
interface AlarmedEvent extends Partial<Pick<ReminderRequest, 'startDate' | 'alarms' | 'location' | 'timezone'>> {
  id: string;
  title: string;
  /** A time in the device's zone, whereas `startDate` is a time in `timezone`. */
  start?: string;
  end?: string;
}

function toRequest(event: AlarmedEvent, contactInfo?: AlarmContactInfo | null): ReminderRequest {
  const { id, title, startDate, start = '', alarms = [], location, timezone } = event;
  return {
    eventId: id,
    title,
    startDate: startDate ?? convertTimezone(start, undefined, timezone),
    alarms,
    location,
    contactInfo,
    timezone,
    completeEventData: isComplete(event) ? event : undefined,
  };
}

const isComplete = (event: AlarmedEvent): event is AlarmedEvent & CalendarEventItem =>
  'category' in event && [event.id, event.title, event.start, event.end].every(Boolean);

export async function createEventNotificationWithContext(event: AlarmedEvent, contactInfo?: AlarmContactInfo | null) {
  return !event.alarms?.length || (await createEventNotifications(toRequest(event, contactInfo))).success;
}

export const cancelEventNotificationWithContext = async (eventId: string) =>
  (await cancelEventNotifications(eventId)).success;

export async function updateEventNotificationWithContext(
  eventId: string,
  previous: Pick<AlarmedEvent, 'alarms'> | null,
  event: AlarmedEvent,
  contactInfo?: AlarmContactInfo | null,
) {
  if (!event.alarms?.length) return cancelEventNotificationWithContext(eventId);
  return (await updateEventNotifications({ ...toRequest(event, contactInfo), eventId }, previous?.alarms)).success;
}

export function extractContactInfoFromEvent(
  event: Pick<CalendarEventItem, 'contactInfo' | 'contactId'> | null,
): AlarmContactInfo | null {
  if (!event?.contactInfo) return event?.contactId ? { id: event.contactId } : null;
  const { name, phone, email } = event.contactInfo;
  return { name, phone, email };
}

// The same functions for callers that need no result, and whose events are in the device's time zone.

type LocalRequest = Omit<ReminderRequest, 'timezone'>;

export const createEventAlarmTriggers = async (request: LocalRequest) => void (await createEventNotifications(request));

export const cancelEventAlarmTriggers = async (eventId: string, alarms?: readonly number[]) =>
  void (await cancelEventNotifications(eventId, alarms));

export const updateEventAlarmTriggers = async (request: LocalRequest, oldAlarms?: readonly number[]) =>
  void (await updateEventNotifications(request, oldAlarms));
