import { simulator } from '../simulator';
import { disk } from '../simulator/disk';
import { hasPage } from '../simulator/page';
import { playSilence } from '../simulator/silence';
import type { AudioPlayer } from './interface';
import { runPlayback } from './playback';

export const audio: AudioPlayer = {
  async play(path, control) {
    simulator.perform('audio.play', path);
    const bytes = await disk.read(path);
    if (bytes.length === 0) throw new Error('The audio file is empty');
    if (!hasPage) return playSilence(control);

    return runPlayback(control, ({ started, finished, failed }) => {
      const source = URL.createObjectURL(new Blob([new Uint8Array(bytes)]));
      const element = document.body.appendChild(new Audio(source));
      element.onended = finished;
      element.onerror = () => failed(new Error(element.error?.message));
      element.play().then(started, failed);

      return () => {
        element.removeAttribute('src');
        element.load();
        element.remove();
        URL.revokeObjectURL(source);
      };
    });
  },
};
