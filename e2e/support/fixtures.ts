/*
 * Extends Playwright's `test` so that each test gets its own sandbox, a server that serves the app
 * with that sandbox's settings, and an `App` on a page with simulated system bars. Playwright sets
 * fixtures up by their dependencies and ends them in reverse, so the watchdog reports first, then
 * the server closes, and the sandbox goes last.
 */
import { test as base, expect, type Page } from '@playwright/test';
import { type Sandbox, startSandbox } from '@sandbox/index';
import type { SystemName } from '@/platform/system/interface';
import { type AppServer, serveApp } from '../../scripts/appServer';
import { App } from './app';
import type { SimulatedDevice } from './device';
import { defaultDevice } from './devices';
import { Watchdog } from './watchdog';

interface Fixtures {
  os: SystemName;
  insets: { top: number; bottom: number };
  /** This test's own sandbox. */
  sandbox: Sandbox;
  appServer: AppServer;
  watchdog: Watchdog;
  app: App;
  /** The simulated device under `app`. */
  device: SimulatedDevice;
  /** The app on a second device, against the same sandbox. */
  otherApp: App;
  /** Names the console errors that the journey provokes on purpose. A refused request is "Failed to load resource". */
  expectErrors: (...patterns: RegExp[]) => void;
}

async function withSystemBars(page: Page, insets: Fixtures['insets']): Promise<Page> {
  // CDP sessions exist only in Chromium-based browsers. The override is sent for this one page, so
  // every further page has to pass through here too.
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets });
  return page;
}

export const test = base.extend<Fixtures>({
  os: [defaultDevice.os, { option: true }],
  insets: [defaultDevice.insets, { option: true }],
  viewport: defaultDevice.viewport,
  locale: 'en-US',
  timezoneId: 'Europe/Istanbul',

  page: async ({ page, insets }, provide) => provide(await withSystemBars(page, insets)),

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern.
  async sandbox({}, provide) {
    const sandbox = await startSandbox();
    if (process.env.E2E_SLOW) sandbox.fail(/./, { slow: process.env.E2E_SLOW });
    await provide(sandbox);
    await sandbox.close();
  },

  async appServer({ sandbox }, provide) {
    const server = await serveApp(sandbox.settings);
    await provide(server);
    await server.close();
  },

  watchdog: [
    async ({ context, sandbox, appServer: _outlivesTheWatch }, provide) => {
      // This fixture is automatic, so even a test that names no fixture is watched, and starts a
      // sandbox and a server. Naming `appServer` as a need, though unused, keeps the server up
      // until the findings are in.
      const watchdog = new Watchdog();
      watchdog.watch(context);
      await provide(watchdog);
      // Runs after the test's body, so a finding fails a journey whose own steps all passed.
      expect(watchdog.findings(sandbox)).toEqual([]);
    },
    { auto: true },
  ],

  expectErrors: ({ watchdog }, provide) => provide((...patterns) => watchdog.expectErrors(...patterns)),

  app: ({ page, appServer, sandbox, os }, provide) => provide(new App(page, appServer.origin, sandbox, os)),

  device: ({ app }, provide) => provide(app.device),

  async otherApp({ browser, appServer, sandbox, os, insets, watchdog }, provide) {
    // A new context has its own local storage, so the two devices share only what the sandbox
    // holds. The automatic watch covers just the default context, hence the second call to
    // `watch`.
    const context = await browser.newContext();
    watchdog.watch(context);
    await provide(new App(await withSystemBars(await context.newPage(), insets), appServer.origin, sandbox, os));
    await context.close();
  },
});

export { sampleAccounts } from '@sandbox/index';
export { devices, withMotion } from './devices';
export { expect };
