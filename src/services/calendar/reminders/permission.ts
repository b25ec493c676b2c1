import { getNotificationPermissionStatus } from '@/core/permissions';
import { getStorageItem, removeStorageItem, setStorageItem } from '@/core/storage';
import { localNotifications } from '@/platform/localNotifications';
import { permissions } from '@/platform/permissions';
import { initializeChannelsAndCategory } from './config';

const DISABLED_KEY = 'pushNotificationsDisabled';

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

/** Asks the user unless the permission is granted already. Never fails. */
export async function requestNotificationPermissions(): Promise<boolean> {
  if (await checkNotificationPermissions()) return true;
  try {
    if ((await permissions.request('notifications')) !== 'granted') return false;
    if (localNotifications.needsAlarmSetting()) await localNotifications.openAlarmSetting();
    await initializeChannelsAndCategory();
    return true;
  } catch (error) {
    console.error('❌ Error requesting notification permissions:', error);
    return checkNotificationPermissions();
  }
}
