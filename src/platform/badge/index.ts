import { dismissNotificationAsync, getPresentedNotificationsAsync, setBadgeCountAsync } from 'expo-notifications';
import { system } from '../system';
import type { Badge } from './interface';

/** On Android, `setBadgeCountAsync(0)` would remove the reminders too. */
async function removeMessages() {
  for (const { request } of await getPresentedNotificationsAsync()) {
    const isReminder = request.trigger && 'type' in request.trigger && request.trigger.type === 'date';
    if (!isReminder) await dismissNotificationAsync(request.identifier);
  }
}

export const badge: Badge = {
  // Many Android launchers have no badges, so a failure is ignored.
  setCount: (count) => void (system.isAndroid && !count ? removeMessages() : setBadgeCountAsync(count)).catch(() => {}),
};
