import type { CalendarEventItem } from '@/core/records/calendarEvent';
import { isObject, parseJson } from '@/core/text';
import { themeColors } from '@/core/theme/palette';
import type { NotificationData } from '@/platform/localNotifications/interface';
import { convertTimezone } from '../timezones';
import type { AlarmContactInfo, ReminderRequest } from './types';

const ALARM_TYPE = 'calendar_event_alarm';

/** The data that a reminder's notification carries. All of it is text, since notifications hold nothing else. */
export function toAlarmData(request: ReminderRequest, timezone: string): NotificationData {
  const { eventId, title, startDate, location = '', contactInfo, completeEventData } = request;
  return {
    eventId,
    eventTitle: title,
    eventStartDate: startDate,
    location,
    contactInfo: contactInfo ? JSON.stringify(contactInfo) : '',
    type: ALARM_TYPE,
    timezone,
    ...(completeEventData && { completeEventData: JSON.stringify(completeEventData), hasCompleteData: 'true' }),
  };
}

/** The id of a reminder's event; `undefined` for a notification that is not a reminder. */
export const eventIdOf = (data: NotificationData) => (data.type === ALARM_TYPE ? data.eventId : undefined);

const isEvent = (value: unknown): value is CalendarEventItem => isObject(value) && typeof value.id === 'string';
const isContact = (value: unknown): value is AlarmContactInfo => isObject(value);

export function completeEventOf(data: NotificationData): CalendarEventItem | null {
  const event = data.hasCompleteData === 'true' ? parseJson(data.completeEventData) : null;
  return isEvent(event) ? event : null;
}

/** Rebuilds an event from the data of its reminder, for when the event itself is gone. */
export function rebuildEvent(id: string, data: NotificationData): CalendarEventItem {
  const parsed = parseJson(data.contactInfo);
  const contact = isContact(parsed) ? parsed : null;
  const start = data.eventStartDate ? convertTimezone(data.eventStartDate, data.timezone) : new Date().toISOString();
  return {
    id,
    title: data.eventTitle || 'Unknown Event',
    summary: '',
    color: themeColors.light.calendarPortfolio,
    start,
    end: start,
    alarms: [],
    location: data.location ?? '',
    url: '',
    calendarId: '',
    category: 'PORTFOLIO',
    contactId: contact?.id ?? null,
    contactRecordId: contact?.recordId ?? null,
    contactInfo: contact,
    hasMetadata: false,
  };
}
