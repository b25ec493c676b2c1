import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { AudioPlayer } from './interface';
import { runPlayback } from './playback';

export const audio: AudioPlayer = {
  async play(path, control) {
    // The audio mode is set before every sound, since dictation leaves the iOS audio session set up for recording.
    await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'duckOthers' });

    return runPlayback(control, ({ started, finished, failed }) => {
      const player = createAudioPlayer(path);
      const updates = player.addListener('playbackStatusUpdate', ({ error, isLoaded, didJustFinish }) => {
        if (error) return failed(new Error(error));
        if (isLoaded) started();
        if (didJustFinish) finished();
      });
      player.play();

      return () => {
        updates.remove();
        player.pause();
        player.remove();
        player.release();
      };
    });
  },
};
