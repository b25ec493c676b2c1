import { getNotificationPermissionStatus, openAppSettings } from '@/core/permissions';
import { setStorageItem } from '@/core/storage';
import { permissions } from '@/platform/permissions';
import { pushPlatform } from '@/platform/pushPlatform';
import { system } from '@/platform/system';

async function askOnIos(): Promise<boolean> {
  const isGranted = await pushPlatform.promptForPushNotifications();
  await pushPlatform.setUserPermission(isGranted);
  return isGranted;
}

async function askOnAndroid(): Promise<boolean> {
  if ((await permissions.request('notifications')) === 'granted') return true;
  if (!(await permissions.canAskAgain('notifications'))) await openAppSettings();
  return false;
}

/**
 * Asks for the notification permission, or opens the settings if the system no longer lets the app ask. Resolves to
 * whether the permission is granted.
 */
export async function checkPermissionAndGoSettings(): Promise<boolean> {
  const status = await getNotificationPermissionStatus();
  if (status === 'granted') return true;
  if (system.isIOS && status === 'denied') {
    await openAppSettings();
    return false;
  }

  const isGranted = await (system.isIOS ? askOnIos() : askOnAndroid()).catch(() => openAppSettings().then(() => false));
  // The storage logs a failed write. At worst, the intro is shown again at the next start.
  await setStorageItem('isPermissionsNotification', 'true').catch(() => {});
  return isGranted;
}
