import { fillPlaceholders, type LocaleTexts } from '@/locales';
import type { LocalNotification } from '@/platform/localNotifications/interface';
import { getTimezoneDisplayName, toInstant, toWallClock } from '../timezones';
import { ALARM_CATEGORY, ALARM_SOUND, NOTIFICATION_CHANNELS, type NotificationConfig } from './config';
import { toAlarmData } from './payload';
import type { ReminderRequest } from './types';

const HOUR = 60;
const DAY = 1440;

/** The id of an alarm's notification. It never changes, so scheduling the alarm again replaces the notification. */
export const generateNotificationId = (eventId: string, minutes: number) => `event_${eventId}_alarm_${minutes}`;

function titleOf(minutes: number, locale: LocaleTexts): string {
  if (minutes === 0) return locale.event_starting_now;
  if (minutes < HOUR) return fillPlaceholders(locale.event_in_minutes, { minutes });
  if (minutes === HOUR) return locale.event_in_one_hour;
  if (minutes < DAY) return fillPlaceholders(locale.event_in_hours, { hours: Math.floor(minutes / HOUR) });
  return fillPlaceholders(locale.event_in_days, { days: Math.floor(minutes / DAY) });
}

function createNotificationContent(
  { title, location, contactInfo }: ReminderRequest,
  minutes: number,
  startTime: string,
  locale: LocaleTexts,
) {
  const subject = contactInfo?.name ? `${locale.meeting_with}${contactInfo.name}${locale.contact_meeting}` : title;
  const details = [minutes > 0 && `⏰ ${startTime}`, location && `📍 ${location}`].filter(Boolean);
  return { title: titleOf(minutes, locale), body: [subject, ...details].join(' - ') };
}

export const isAhead = ({ fireAt }: LocalNotification) => fireAt >= Date.now();

/**
 * Returns one notification for each alarm, even if its time has passed. Leaves out alarms after the event's start,
 * which only the device's calendar handles.
 */
export function createReminders(
  request: ReminderRequest,
  { t: { locale }, timezoneInfo }: NotificationConfig,
  deviceZone: string,
): LocalNotification[] {
  const zone = request.timezone || deviceZone;
  const start = toInstant(request.startDate, zone);
  const data = toAlarmData(request, zone);
  const zoneName = zone === deviceZone ? '' : ` (${getTimezoneDisplayName(zone, timezoneInfo)})`;
  const startTime = `${toWallClock(start, zone).slice(11, 16)}${zoneName}`;

  return request.alarms
    .filter((minutes) => minutes >= 0)
    .map((minutes) => ({
      id: generateNotificationId(request.eventId, minutes),
      ...createNotificationContent(request, minutes, startTime, locale),
      data,
      fireAt: start.getTime() - minutes * 60_000,
      channelId: NOTIFICATION_CHANNELS.CALENDAR_ALARMS,
      categoryId: ALARM_CATEGORY,
      sound: ALARM_SOUND,
    }));
}
