import { getNotificationPermissionStatus } from '@/core/permissions';
import { getStorageItem, removeStorageItem, setStorageItem } from '@/core/storage';
import { ask } from '@/platform/dialogs/ask';
import { localNotifications } from '@/platform/localNotifications';
import { permissions } from '@/platform/permissions';
import { getNotificationConfig, initializeChannelsAndCategory } from './config';

const DISABLED_KEY = 'pushNotificationsDisabled';
const ALARM_SETTING_KEY = 'isAlarmSettingOffered';

/** Asks the system each time, as the intro, `PermissionBanner` and the system's settings can change the permission. */
export const checkNotificationPermissions = async () => (await getNotificationPermissionStatus()) === 'granted';

/** Whether the user has switched reminders off in the app. */
export const isUserDisabled = async () => (await getStorageItem(DISABLED_KEY)) === 'true';

export const setUserDisabled = (isDisabled: boolean) =>
  isDisabled ? setStorageItem(DISABLED_KEY, 'true') : removeStorageItem(DISABLED_KEY);

export const isNotificationFullyEnabled = async () => !(await isUserDisabled()) && checkNotificationPermissions();

/** Asks for a missing permission, unless reminders are switched off. Returns whether it has just been granted. */
export const allowReminders = async () =>
  !(await isUserDisabled()) && !(await checkNotificationPermissions()) && requestNotificationPermissions();

/** Without it, Android may show reminders late. The user answers only once, as the app cannot tell whether it is on. */
async function offerAlarmSetting(): Promise<void> {
  if (!localNotifications.needsAlarmSetting() || (await getStorageItem(ALARM_SETTING_KEY))) return;
  const { locale } = getNotificationConfig().t;
  const isAccepted = await ask(locale.calendar_event_alerts, locale.exact_alarms_needed, [
    { text: locale.later, style: 'cancel', answer: false },
    { text: locale.open_settings, answer: true },
  ]);
  // Without an answer, another alert has taken its place.
  if (isAccepted !== undefined) await setStorageItem(ALARM_SETTING_KEY, 'true');
  if (isAccepted) await localNotifications.openAlarmSetting();
}

/** Asks the user unless the permission is granted already, and offers the alarm setting with it. Never fails. */
export async function requestNotificationPermissions(): Promise<boolean> {
  try {
    if (!(await checkNotificationPermissions())) {
      if ((await permissions.request('notifications')) !== 'granted') return false;
      await initializeChannelsAndCategory();
    }
    await offerAlarmSetting();
    return true;
  } catch (error) {
    console.error('❌ Error requesting notification permissions:', error);
    return checkNotificationPermissions();
  }
}
