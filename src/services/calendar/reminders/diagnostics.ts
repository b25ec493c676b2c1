import { attempt } from '@/core/requests';
import { localNotifications } from '@/platform/localNotifications';
import { orElse } from '../orElse';
import { messageOf } from './eventAlarms';
import { eventIdOf } from './payload';
import { checkNotificationPermissions } from './permission';
import { isNotificationSystemInitialized } from './presses';

const LISTED_IDS = 10;

const pendingIds = async () => (await localNotifications.getPending()).map(({ id }) => id);

export const getPendingNotificationTriggers = () =>
  orElse([], '❌ Error getting pending notification triggers:', pendingIds);

/** How many notifications are pending, and for which events. */
export const getNotificationStats = () =>
  orElse({ total: 0, eventIds: [] }, '❌ Error getting notification stats:', async () => {
    const pending = await localNotifications.getPending();
    return { total: pending.length, eventIds: [...new Set(pending.flatMap(({ data }) => eventIdOf(data) ?? []))] };
  });

export async function getNotificationDiagnostics() {
  const outcome = await attempt(pendingIds);
  if (!outcome.isDone) return { initialized: false, error: messageOf(outcome.error) };
  return {
    initialized: isNotificationSystemInitialized(),
    isEnabled: await checkNotificationPermissions(),
    totalTriggers: outcome.answer.length,
    triggerIds: outcome.answer.slice(0, LISTED_IDS),
  };
}
