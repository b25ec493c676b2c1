import { defineConfig } from '@playwright/test';
import journeys from '../playwright.config';

/** `*.browser.bench.ts` drives the built app with the journeys' fixtures, and `*.phone.bench.ts` the phones' bundles, one at a time. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  projects: ['browser', 'phone'].map((name) => ({ name, testMatch: `**/*.${name}.bench.ts` })),
  outputDir: '../test-results',
  workers: 1,
  timeout: 600_000,
});
