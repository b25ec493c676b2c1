import { useState } from 'react';
import { useLatestRequest } from '@/core/requests';
import { textToSpeechOpenAI } from '../speech/textToSpeech';

/** Lets the user hear a voice. The sound ends with the screen. */
export function useVoiceTest() {
  const lane = useLatestRequest();
  const [isTesting, setIsTesting] = useState(false);

  function testSelectedVoice(sample: string, voice: string) {
    setIsTesting(true);
    void lane.run((signal) => textToSpeechOpenAI(sample, voice, { signal, onStart() {} }), {
      onAnswer: (end) => end === 'failed' && console.error('Test sound playback failed.'),
      onError: (error) => console.error('Failed to test voice:', error),
      onSettled: () => setIsTesting(false),
    });
  }

  function stopTest() {
    lane.cancel();
    setIsTesting(false);
  }

  return { isTesting, testSelectedVoice, stopTest };
}
