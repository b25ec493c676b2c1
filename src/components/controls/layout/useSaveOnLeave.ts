import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useSwipeBackLock } from '@/core/navigation';
import { backButton } from '@/platform/backButton';

/**
 * For a screen that saves as the user leaves it. Give the same `save` to the `Layout` as its `callback`; this hook
 * covers the ways out that pass the header by. Swiping back is off, and Android's back key saves and stays.
 * `onInactive` saves when the app leaves the foreground, where it may be ended.
 */
export function useSaveOnLeave(save: () => unknown, { onInactive }: { onInactive?: () => unknown } = {}): void {
  const isFocused = useIsFocused();
  const saveNow = useEffectEvent(save);
  const saveWhileAway = useEffectEvent(() => onInactive?.());
  useSwipeBackLock();

  useEffect(() => {
    if (!isFocused) return;
    return backButton.subscribe(() => {
      saveNow();
      return true;
    });
  }, [isFocused]);

  useEffect(() => {
    // iOS goes to the background by way of "inactive", Android goes there directly: either is one departure.
    let wasActive = true;
    const subscription = AppState.addEventListener('change', (state) => {
      if (wasActive && state !== 'active') saveWhileAway();
      wasActive = state === 'active';
    });
    return () => subscription.remove();
  }, []);
}
