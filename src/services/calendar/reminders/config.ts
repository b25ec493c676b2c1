/*
 * Keeps the language and time zone names for reminders in one module variable, and registers the
 * notification channels and the alarm category in that language. `updateNotificationConfig`
 * replaces the settings as a whole and registers again only when the language changes.
 */
import type { TimezoneInfo } from '@/core/records/timezone';
import { files, type LanguageFile, Languages } from '@/locales';
import { localNotifications } from '@/platform/localNotifications';

export const NOTIFICATION_CHANNELS = {
  CALENDAR_ALARMS: 'calendar-alarms',
  CALENDAR_EVENTS: 'calendar-events',
} as const;
export const ALARM_CATEGORY = 'calendar_alarm';
export const ALARM_SOUND = 'tavorin.wav';
export const VIEW_ACTION = 'view_event';

export interface NotificationConfig {
  t: LanguageFile;
  timezoneInfo?: TimezoneInfo;
}

/**
 * English applies until the first update, so readers always find a language.
 */
let config: NotificationConfig = { t: files[Languages.En] };

export const getNotificationConfig = () => config;

/** Sets the language and the time zone names of reminders that are scheduled from now on. */
export function updateNotificationConfig(next: NotificationConfig): void {
  // Compared before the assignment, as afterwards the two would always be equal. The comparison is
  // by object, not by content.
  const isNewLanguage = next.t !== config.t;
  config = next;
  // Not awaited. Both parts catch their own errors, so no rejection is left unhandled.
  if (isNewLanguage) void initializeChannelsAndCategory();
}

async function initializeChannels({ locale }: LanguageFile) {
  const shared = { name: locale.calendar_event_alerts, vibrates: true, usesLights: true, showsBadge: false };
  const { CALENDAR_ALARMS, CALENDAR_EVENTS } = NOTIFICATION_CHANNELS;
  try {
    // If this channel fails, the next one is not attempted.
    await localNotifications.setChannel({ ...shared, id: CALENDAR_ALARMS, importance: 'high', sound: ALARM_SOUND });
    await localNotifications.setChannel({ ...shared, id: CALENDAR_EVENTS, importance: 'default' });
  } catch (error) {
    console.error('❌ Error creating notification channels:', error);
  }
}

async function initializeIOSCategories({ locale }: LanguageFile) {
  try {
    await localNotifications.setCategory(ALARM_CATEGORY, [
      { id: VIEW_ACTION, title: locale.view, opensApp: true },
      { id: 'dismiss', title: locale.close, opensApp: false },
    ]);
  } catch (error) {
    console.error('❌ Error setting iOS notification categories:', error);
  }
}

/** Creates the notification channels and categories, or renames them if they exist. Never fails. */
export async function initializeChannelsAndCategory(): Promise<void> {
  await Promise.all([initializeChannels(config.t), initializeIOSCategories(config.t)]);
}
