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
      // On Android, if the user left another tab while the map was loading its data, the map may still count as
      // loading. End that state here.
      if (system.isAndroid) setIsThematicLoading(false);
    }, [screen, setIsThematicLoading]),
  );
}
