import { useEffect, useEffectEvent } from 'react';
import { pushPlatform } from '@/platform/pushPlatform';

/** Hands over the payload of the push message that launched the app, and of each one pressed from then on. */
export function usePressedPushes(onPress: (payload: string) => void): void {
  const handlePress = useEffectEvent(onPress);

  useEffect(() => {
    function getPayload() {
      pushPlatform
        .getLastPushPayload()
        .then((payload) => payload && handlePress(payload))
        .catch(console.error);
    }

    getPayload();
    return pushPlatform.onNotificationClicked(getPayload);
  }, []);
}
