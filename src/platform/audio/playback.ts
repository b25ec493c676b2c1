import type { PlaybackControl, PlaybackEnd } from './interface';

interface Progress {
  started(): void;
  finished(): void;
  failed(error: unknown): void;
}

/**
 * Runs one sound from its start to its end. `begin` starts the sound and returns a function that silences and frees it.
 * That function runs once, however the sound ends. A failure before the start rejects.
 */
export function runPlayback({ signal, onStart }: PlaybackControl, begin: (progress: Progress) => () => void) {
  if (signal.aborted) return Promise.resolve<PlaybackEnd>('stopped');

  let stage: 'loading' | 'playing' | 'over' = 'loading';
  let release: (() => void) | undefined;

  return new Promise<PlaybackEnd>((resolve, reject) => {
    function end(settle: () => void) {
      if (stage === 'over') return;
      stage = 'over';
      release?.();
      settle();
    }

    signal.addEventListener('abort', () => end(() => resolve('stopped')));
    release = begin({
      started() {
        if (stage !== 'loading') return;
        stage = 'playing';
        onStart();
      },
      finished: () => end(() => resolve('finished')),
      failed: (error) => end(stage === 'playing' ? () => resolve('failed') : () => reject(error)),
    });
  });
}
