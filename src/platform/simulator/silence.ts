import type { PlaybackControl } from '../audio/interface';
import { runPlayback } from '../audio/playback';
import { simulator } from '.';

/** Waits for as long as a sound would last, as the simulator cannot play any. */
export function playSilence(control: PlaybackControl) {
  return runPlayback(control, ({ started, finished }) => {
    const timers = [setTimeout(started), setTimeout(finished, simulator.read('speechOutput').speakingMs)];
    return () => timers.forEach(clearTimeout);
  });
}
