// Importing this gives every test of the file a sandbox of its own, a new device and an empty response cache.
// Import it before the app's modules. Only `fetch` is led to the sandbox; sockets are not.
import './sandboxAddresses';
import { type Sandbox, startSandbox } from '@sandbox/index';
import { originNames } from '@sandbox/server/bases';
import { settings } from '@/core/settings';
import { removeAllCache } from '@/core/storage';
import { simulator } from '@/platform/simulator';
import { standInOrigins } from './sandboxAddresses';

if (!settings.apiUrl.startsWith(standInOrigins.service)) {
  throw new Error("Import '@testing/sandbox' before the app's modules: they have read their settings already.");
}

let running: Sandbox;

/** The sandbox of the test that is running. */
export const sandbox = () => running;

const nodeFetch = globalThis.fetch;

globalThis.fetch = (input, request) => {
  const url = String(input);
  const origin = originNames.find((name) => url.startsWith(standInOrigins[name]));
  return nodeFetch(origin ? url.replace(standInOrigins[origin], running.origins[origin]) : input, request);
};

beforeEach(async () => {
  simulator.reset();
  running = await startSandbox();
});

afterEach(async () => {
  simulator.reset();
  await removeAllCache();
  await running.close();
});
