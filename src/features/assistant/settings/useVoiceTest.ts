import { useWrite } from '@/core/requests';
import { textToSpeechOpenAI } from '../speech/textToSpeech';

/** Lets the user hear a voice. The sound stops when the screen closes. */
export function useVoiceTest() {
  const { isBusy, run, cancel } = useWrite('supersedes');

  function testSelectedVoice(sample: string, voice: string) {
    void run((signal) => textToSpeechOpenAI(sample, voice, { signal, onStart() {} }), {
      onDone: (end) => end === 'failed' && console.error('Test sound playback failed.'),
      onError: (error) => console.error('Failed to test voice:', error),
    });
  }

  return { isTesting: isBusy, testSelectedVoice, stopTest: cancel };
}
