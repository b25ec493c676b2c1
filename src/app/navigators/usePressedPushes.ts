import { useEffect, useEffectEvent } from 'react';
import { pushPlatform } from '@/platform/pushPlatform';

/** Passes on the payload of the push message that launched the app, and of each message that the user presses later. */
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
