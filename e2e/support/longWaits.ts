import type { Page } from '@playwright/test';

declare global {
  interface Window {
    endLongWaits: () => void;
  }
}

/** Runs in the page. Every shorter timer keeps its time, so that nothing else about the app changes. */
function watchLongWaits() {
  const LONG_MS = 20_000;
  const waits = new Map<number, () => void>();
  const { setTimeout: start, clearTimeout: stop } = window;

  Object.assign(window, {
    setTimeout(handler: (...values: unknown[]) => void, delay = 0, ...values: unknown[]) {
      function end() {
        waits.delete(timer);
        handler(...values);
      }
      const timer = start(end, delay);
      if (delay >= LONG_MS) waits.set(timer, end);
      return timer;
    },
    clearTimeout(timer: number) {
      waits.delete(timer);
      stop(timer);
    },
    endLongWaits() {
      for (const [timer, end] of [...waits]) {
        stop(timer);
        end();
      }
    },
  });
}

/** Before the launch of an app whose waits are to be cut short. */
export const prepareLongWaits = (page: Page) => page.addInitScript(watchLongWaits);

/** Ends what would take the app from half a minute to a quarter of an hour: it gives up whatever has not been answered. */
export const endLongWaits = (page: Page) => page.evaluate(() => window.endLongWaits());
