import { setAudioModeAsync } from 'expo-audio';
import { getAvailableVoicesAsync, maxSpeechInputLength, speak, stop } from 'expo-speech';
import { Linking } from 'react-native';
import { runPlayback } from '../audio/playback';
import { closeAudioSession, waitForLastSound } from '../audio/session';
import { system } from '../system';
import type { SpeechOutput } from './interface';

/** How long to wait for the speech engine. Android binds to it, and may never hear of it again. */
const ENGINE_WAIT_MS = 5000;
const INSTALL_INTENT = 'android.speech.tts.engine.INSTALL_TTS_DATA';
const STORE_SEARCH = 'market://search?q=text%20to%20speech&c=apps';

/** Android refuses a long text, so it is spoken in pieces that end between words. */
function piecesOf(text: string): string[] {
  if (text.length <= maxSpeechInputLength) return [text];
  const cut = text.lastIndexOf(' ', maxSpeechInputLength - 1) + 1 || maxSpeechInputLength;
  return [text.slice(0, cut), ...piecesOf(text.slice(cut))];
}

export const speechOutput: SpeechOutput = {
  getVoices: () =>
    new Promise((resolve, reject) => {
      const timer = setTimeout(() => resolve(null), ENGINE_WAIT_MS);
      getAvailableVoicesAsync()
        .then((voices) =>
          // Some of Android's voices need a server. Only the ending of a voice's id shows this.
          voices.map(({ identifier: id, language }) => ({ id, language, needsNetwork: id.endsWith('-network') })),
        )
        // Without an engine, Android answers with no voices.
        .then((voices) => resolve(voices.length ? voices : null), reject)
        .finally(() => clearTimeout(timer));
    }),

  async speak(text, { id, language }, control) {
    await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'duckOthers' });
    await waitForLastSound();

    return runPlayback(control, ({ started, finished, failed }) => {
      const pieces = piecesOf(text);
      for (const [index, piece] of pieces.entries()) {
        speak(piece, {
          voice: id,
          language,
          onStart: started,
          onDone: index === pieces.length - 1 ? finished : undefined,
          onStopped: () => failed(new Error('The system stopped the speech')),
          onError: failed,
        });
      }
      return () => {
        void stop();
        void closeAudioSession();
      };
    });
  },

  async requestInstallEngine() {
    if (system.isAndroid) await Linking.sendIntent(INSTALL_INTENT).catch(() => Linking.openURL(STORE_SEARCH));
  },
};
