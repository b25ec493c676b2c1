import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { AppState } from 'react-native';
import type { AudioPlayer } from './interface';
import { runPlayback } from './playback';

/** A call, another app or an unplugged headset may pause a sound for good. Shorter pauses end by themselves. */
const LONGEST_PAUSE_MS = 5000;

export const audio: AudioPlayer = {
  async play(path, control) {
    // Before every sound: dictation leaves the iOS audio session set up for recording.
    await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'duckOthers' });

    return runPlayback(control, ({ started, finished, failed }) => {
      const player = createAudioPlayer(path);
      let pause: ReturnType<typeof setTimeout> | undefined;
      function giveUp() {
        // A sound that the app has left behind goes on when it returns.
        if (AppState.currentState !== 'background') failed(new Error('The sound was interrupted'));
      }

      const updates = player.addListener('playbackStatusUpdate', ({ error, isLoaded, playing, didJustFinish }) => {
        clearTimeout(pause);
        if (error) return failed(new Error(error));
        if (isLoaded) started();
        if (didJustFinish) return finished();
        if (!playing) pause = setTimeout(giveUp, LONGEST_PAUSE_MS);
      });
      player.play();

      return () => {
        clearTimeout(pause);
        updates.remove();
        player.pause();
        player.remove();
        player.release();
      };
    });
  },
};
