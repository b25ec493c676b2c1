import { useEffect } from 'react';
import { useStore } from '@/contexts';
import { display } from '@/platform/display';
import type { Chat } from '../chat';

/** For a sound that pauses for good, as when a headset is unplugged. */
const LONGEST_HOLD_MS = 5 * 60_000;

/**
 * Keeps the phone from locking itself, which it does after half a minute without a touch, while an answer is read aloud
 * or the microphone is open. In the hands-free mode nobody touches the phone while an answer is due either.
 */
export function useDisplayOn({ reader, composer, conversation }: Chat): void {
  const { message } = useStore(reader.store);
  const { isRecording, liveChat } = useStore(composer.store);
  const { waitingForNewMessage } = useStore(conversation.store);
  const isAwaited = liveChat && waitingForNewMessage;

  useEffect(() => {
    if (!message && !isRecording && !isAwaited) return;
    display.stayOn(true);
    const release = setTimeout(display.stayOn, LONGEST_HOLD_MS, false);
    return () => {
      clearTimeout(release);
      display.stayOn(false);
    };
  }, [message, isRecording, isAwaited]);
}
