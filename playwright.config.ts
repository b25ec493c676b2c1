import { defineConfig } from '@playwright/test';
import { chromiumLaunchOptions } from './scripts/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  testIgnore: 'e2e/phone/**',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: process.env.E2E_WORKERS ? Number(process.env.E2E_WORKERS) : 2,
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: 'list',
  // A second try, which only `npm test` gives, comes after all others and alone.
  retryStrategy: 'isolated',
  use: {
    launchOptions: chromiumLaunchOptions(),
    actionTimeout: 15_000,
    // As a user may have it. `test.use(withMotion)` shows a journey the animations.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
  },
});
