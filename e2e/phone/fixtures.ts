import { test as base, expect } from '@playwright/test';
import { type Sandbox, startSandbox } from '@sandbox/index';
import type { Bundle } from '@testing/handset/builds';
import type { Handset } from '@testing/handset/Handset';
import { type HandsetOptions, launch } from '@testing/handset/launch';
import type { Device } from '@testing/handset/native/host';
import { type LaunchOptions, storeFor } from '../support/app';
import { devices } from '../support/devices';

export interface Options extends Pick<Bundle, 'os' | 'mode'> {
  phone: Device;
}

type OpenOptions = Omit<LaunchOptions, 'device'> &
  Partial<Pick<HandsetOptions, 'keys' | 'isEager' | 'viewport' | 'insets'>>;

interface Fixtures {
  /** This test's own sandbox. */
  sandbox: Sandbox;
  /** Launches the app, without waiting for any screen. Whatever goes wrong in it fails the test. */
  open: (options?: OpenOptions) => Promise<Handset>;
}

export const test = base.extend<Options & Fixtures>({
  os: ['android', { option: true }],
  mode: ['release', { option: true }],
  phone: [devices.androidPhone, { option: true }],

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern.
  async sandbox({}, provide) {
    const sandbox = await startSandbox();
    await provide(sandbox);
    await sandbox.close();
  },

  async open({ os, mode, phone, sandbox }, provide) {
    let running: Handset | undefined;
    function close() {
      const faults = running?.close() ?? [];
      running = undefined;
      if (faults.length > 0) throw new Error(faults.join('\n\n'));
    }

    await provide(async (options = {}) => {
      close();
      running = await launch({
        ...phone,
        ...options,
        os,
        mode,
        settings: sandbox.settings,
        store: storeFor(options),
        secureStore: options.as ? { token: JSON.stringify(sandbox.signIn(options.as)) } : {},
      });
      return running;
    });
    close();
  },
});

/** Looks the layout over, once what slides has arrived. A fault lets the journey go on. */
export async function inspect(app: Handset, place: string | undefined = app.screenInFront()): Promise<void> {
  await app.rest();
  await expect
    .configure({ soft: true })
    .poll(app.layoutFaults, { message: `layout of ${place}`, timeout: 3000 })
    .toEqual([]);
}

export { sampleAccounts } from '@sandbox/index';
export { expect };
