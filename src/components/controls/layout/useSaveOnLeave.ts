import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onInactive } from '@/core/device';
import { useSwipeBackLock } from '@/core/navigation';

/**
 * For a screen that saves as the user leaves it, be it by the header's arrow, by Android's back key, or because a link,
 * a push message or a reminder has opened a tab. Swiping back is off. `saveWhileAway` saves when the app leaves the
 * foreground, because the system may end an app in the background.
 */
export function useSaveOnLeave(save: () => unknown, saveWhileAway = save): void {
  const navigation = useNavigation();
  const saveNow = useEffectEvent(save);
  const saveInactive = useEffectEvent(saveWhileAway);
  useSwipeBackLock();

  useEffect(() => navigation.addListener('beforeRemove', () => void saveNow()), [navigation]);

  useEffect(() => onInactive(() => saveInactive()), []);
}
