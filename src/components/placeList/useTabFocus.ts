import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMapContext } from '@/contexts';
import { type InAppScreen, showInAppMessage } from '@/core/push';
import { system } from '@/platform/system';

/** Does what every main tab has to do when it comes to the front. */
export function useTabFocus(screen: InAppScreen): void {
  const { setIsThematicLoading } = useMapContext();

  useFocusEffect(
    useCallback(() => {
      showInAppMessage(screen);
      // On Android, the map may still look busy with a tab that was left while it was loading. End that here.
      if (system.isAndroid) setIsThematicLoading(false);
    }, [screen, setIsThematicLoading]),
  );
}
