import { setBadgeCountAsync } from 'expo-notifications';
import type { Badge } from './interface';

export const badge: Badge = {
  // Many Android launchers have no badges, so a failure is ignored.
  setCount: (count) => void setBadgeCountAsync(count).catch(() => {}),
};
