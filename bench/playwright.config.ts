import { defineConfig } from '@playwright/test';
import journeys from '../playwright.config';

/** `*.browser.bench.ts` drives the built app with the journeys' fixtures, one at a time. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  testMatch: '**/*.browser.bench.ts',
  outputDir: '../test-results',
  workers: 1,
  timeout: 600_000,
});
