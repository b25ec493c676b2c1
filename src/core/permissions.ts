import { dialogs } from '@/platform/dialogs';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { PermissionName, PermissionStatus } from '@/platform/permissions/interface';
import { system } from '@/platform/system';

/** The status of a permission. If the check fails, the permission counts as refused. */
const statusOf = (name: PermissionName): Promise<PermissionStatus> => permissions.check(name).catch(() => 'denied');

export const getLocationPermissionStatus = () => statusOf('location');
export const getNotificationPermissionStatus = () => statusOf('notifications');

const IOS_SETTINGS_URL = 'app-settings:';

/** Opens the app's page of the system settings, and returns whether that worked. */
export async function openAppSettings(): Promise<boolean> {
  try {
    if (system.isIOS && (await links.canOpen(IOS_SETTINGS_URL))) await links.open(IOS_SETTINGS_URL);
    else await links.openSettings();
    return true;
  } catch (error) {
    console.error('Cannot open app settings:', error);
    return false;
  }
}

/** Like `openAppSettings`, but shows an alert when the settings cannot be opened. */
export async function openAppSettingsWithFallback(
  title?: string,
  message?: string,
  buttonText?: string,
): Promise<boolean> {
  if (await openAppSettings()) return true;
  dialogs.alert(
    title || 'Settings Error',
    message || 'Unable to open app settings. Please go to Settings manually and find this app to adjust permissions.',
    [{ text: buttonText || 'OK' }],
  );
  return false;
}
