import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { AppState } from 'react-native';
import { useIsCovered } from '@/components';
import { useChat } from '../ChatContext';

/** Closes the microphone whenever the chat is no longer in front of the user. */
export function useListeningInFront(): void {
  const chat = useChat();
  const isCovered = useIsCovered();

  useEffect(() => {
    if (isCovered) chat.stopListening();
  }, [chat, isCovered]);

  useFocusEffect(
    useCallback(() => {
      // A permission prompt makes the app "inactive" on iOS, but sends it to the background on Android.
      const appState = AppState.addEventListener('change', (state) => {
        if (state === 'background' && !chat.composer.isAskingPermission()) chat.stopListening();
      });
      return () => {
        appState.remove();
        chat.stopListening();
      };
    }, [chat]),
  );
}
