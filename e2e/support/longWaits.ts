import { expect, type Page, type Request } from '@playwright/test';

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

const underWay = new WeakMap<Page, Set<Request>>();

/** Before the launch of an app whose waits are to be cut short. */
export async function prepareLongWaits(page: Page): Promise<void> {
  const requests = new Set<Request>();
  underWay.set(page, requests);
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
  await page.addInitScript(watchLongWaits);
}

/**
 * Ends what would take the app from half a minute to a quarter of an hour: it gives up whatever has not been answered.
 * That must not be more than what hangs, so the others are answered first.
 */
export async function endLongWaits(page: Page, hangs: (request: Request) => boolean): Promise<void> {
  const others = () =>
    [...(underWay.get(page) ?? [])].filter((request) => !hangs(request)).map((request) => request.url());
  await expect.poll(others, 'requests under way').toEqual([]);
  await page.evaluate(() => window.endLongWaits());
}
