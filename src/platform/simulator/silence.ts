import type { PlaybackControl } from '../audio/interface';
import { runPlayback } from '../audio/playback';
import { simulator } from '.';

/** Takes as long as a sound would, as nothing here can play one. */
export function playSilence(control: PlaybackControl) {
  return runPlayback(control, ({ started, finished }) => {
    const timers = [setTimeout(started), setTimeout(finished, simulator.read('speechOutput').speakingMs)];
    return () => timers.forEach(clearTimeout);
  });
}
