import dayjs from 'dayjs';
import { fillPlaceholders, type LocaleTexts } from '@/locales';
import type { LocalNotification } from '@/platform/interfaces/localNotifications';
import { getTimezoneDisplayName, toInstant } from '../timezones';
import { ALARM_CATEGORY, ALARM_SOUND, NOTIFICATION_CHANNELS, type NotificationConfig } from './config';
import { toAlarmData } from './payload';
import type { ReminderRequest } from './types';

const HOUR = 60;
const DAY = 1440;

/** Always the same for an alarm, so that scheduling it again replaces it. */
export const generateNotificationId = (eventId: string, minutes: number) => `event_${eventId}_alarm_${minutes}`;

function titleOf(minutes: number, locale: LocaleTexts): string {
  if (minutes === 0) return locale.event_starting_now;
  if (minutes < HOUR) return fillPlaceholders(locale.event_in_minutes, { minutes });
  if (minutes === HOUR) return locale.event_in_one_hour;
  if (minutes < DAY) return fillPlaceholders(locale.event_in_hours, { hours: Math.floor(minutes / HOUR) });
  return fillPlaceholders(locale.event_in_days, { days: Math.floor(minutes / DAY) });
}

/** One notification for each alarm that is still ahead. */
export function createReminders(
  request: ReminderRequest,
  { t: { locale }, timezoneInfo }: NotificationConfig,
  deviceZone: string,
): LocalNotification[] {
  const { eventId, title, location, contactInfo } = request;
  const zone = request.timezone || deviceZone;
  const start = toInstant(request.startDate, zone);
  const data = toAlarmData(request, zone);

  const subject = contactInfo?.name ? `${locale.meeting_with}${contactInfo.name}${locale.contact_meeting}` : title;
  const zoneName = zone === deviceZone ? '' : ` (${getTimezoneDisplayName(zone, timezoneInfo)})`;
  const time = ` - ⏰ ${dayjs(start).format('HH:mm')}${zoneName}`;
  const place = location ? ` - 📍 ${location}` : '';

  return request.alarms
    .map((minutes) => ({
      id: generateNotificationId(eventId, minutes),
      title: titleOf(minutes, locale),
      body: `${subject}${minutes > 0 ? time : ''}${place}`,
      data,
      fireAt: start.getTime() - minutes * 60_000,
      channelId: NOTIFICATION_CHANNELS.CALENDAR_ALARMS,
      categoryId: ALARM_CATEGORY,
      sound: ALARM_SOUND,
    }))
    .filter(({ fireAt }) => fireAt >= Date.now());
}
