import { createStore } from '@/contexts';
import { createLatestRequest } from '@/core/requests';
import { haptics } from '@/platform/haptics';
import type { ChatMessageRecord } from '../conversation/chatMessages';
import { textToSpeechOpenAI, textToSpeechTTS } from './textToSpeech';

interface ReaderState {
  /** The message that is being read aloud. */
  message: ChatMessageRecord | null;
  phase: 'idle' | 'preparing' | 'playingAudio' | 'speakingOnDevice';
}

interface ReaderHost {
  speechSettings(): { voice: string; languageCode: string };
  /**
   * Called when a message has been read to its end, or when the user stops the speech service's audio. It is not called
   * when they stop the device's own voice.
   */
  onDone(): void;
}

const IDLE: ReaderState = { message: null, phase: 'idle' };

/** Reads one message aloud at a time. Starting another stops the first. */
export function createReader(host: ReaderHost) {
  const store = createStore(() => IDLE);
  const lane = createLatestRequest();

  async function read(text: string, signal: AbortSignal) {
    const { voice, languageCode } = host.speechSettings();
    const entering = (phase: ReaderState['phase']) => ({ signal, onStart: () => store.set({ phase }) });

    try {
      const end = await textToSpeechOpenAI(text, voice, entering('playingAudio'));
      if (end === 'failed') console.error('[ChatMessage] OpenAI Playback failed within callback.');
      return end;
    } catch {
      return textToSpeechTTS(text, languageCode, entering('speakingOnDevice'));
    }
  }

  function speakMessage(message: ChatMessageRecord) {
    if (!message.value || store.get().message === message) return;
    store.set({ message, phase: 'preparing' });
    haptics.trigger('notificationSuccess');

    void lane.run((signal) => read(message.value, signal), {
      onAnswer: (end) => end === 'finished' && host.onDone(),
      onSettled: () => store.set(IDLE),
    });
  }

  /** Stops reading. Audio that is still being fetched will not play either. */
  function silence() {
    lane.cancel();
    store.set(IDLE);
  }

  /** What the stop control does. */
  function muteMessage() {
    const wasPlaying = store.get().phase === 'playingAudio';
    silence();
    if (!wasPlaying) return;
    haptics.trigger('notificationWarning');
    host.onDone();
  }

  return { store, speakMessage, muteMessage, silence };
}
