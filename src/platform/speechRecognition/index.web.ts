import { permissions } from '../permissions';
import { simulator } from '../simulator';
import { system } from '../system';
import type { SpeechRecognition } from './interface';

const WORD_MS = 200;
const SILENCE_MS = 2000;
const PAUSE_MS = 1000;

/**
 * Each time the recogniser starts, the simulated user says the next sentence of the script, word by word. After the
 * last sentence the user is silent once, and then begins again. After a sentence the recogniser stops by itself, as a
 * phone's does.
 */
export const speechRecognition: SpeechRecognition = {
  async start(language, { signal, onStart, onResults, onEnd, onError }) {
    simulator.perform('speechRecognition.start', language);
    const permission = await (system.isIOS ? permissions.request('microphone') : permissions.check('microphone'));
    if (signal.aborted) return;

    const { isAvailable, sentences, turn } = simulator.read('speechRecognition');
    if (permission !== 'granted') return onError({ code: 'denied', message: 'The microphone is not allowed' });
    if (!isAvailable) return onError({ code: 'unavailable', message: 'The device has no recogniser' });

    simulator.write('speechRecognition', { turn: (turn + 1) % (sentences.length + 1) });
    const words = sentences[turn]?.split(' ');
    const timers = words
      ? [
          ...words.map((_, index) =>
            setTimeout(() => onResults([words.slice(0, index + 1).join(' ')]), (index + 2) * WORD_MS),
          ),
          setTimeout(onEnd, (words.length + 1) * WORD_MS + PAUSE_MS),
        ]
      : [setTimeout(() => onError({ code: 'noMatch', message: 'No match' }), SILENCE_MS)];
    signal.addEventListener('abort', () => timers.forEach(clearTimeout));
    onStart();
  },
};
