import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMapContext } from '@/contexts';
import { type InAppScreen, showInAppMessage } from '@/core/push';
import { system } from '@/platform/system';

/** What a main tab does whenever it comes to the front. */
export function useTabFocus(screen: InAppScreen): void {
  const { setIsThematicLoading } = useMapContext();

  useFocusEffect(
    useCallback(() => {
      showInAppMessage(screen);
      // Android discards a tab that is left, perhaps in the middle of a load.
      if (system.isAndroid) setIsThematicLoading(false);
    }, [screen, setIsThematicLoading]),
  );
}
