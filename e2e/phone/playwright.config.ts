import { defineConfig } from '@playwright/test';
import type { Options } from './fixtures';
import { projects } from './projects';

/** Playwright is only the runner here: these journeys open no browser. */
export default defineConfig<Options>({
  testMatch: '*.e2e.ts',
  outputDir: '../../build/handsets/results',
  projects,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // As many as there are cores, since these journeys mostly wait for timers.
  workers: process.env.E2E_WORKERS ? Number(process.env.E2E_WORKERS) : '100%',
  // Each wait has a limit of its own.
  timeout: 900_000,
  reporter: 'list',
  // A second try, which only `npm test` gives, comes after all others and alone.
  retryStrategy: 'isolated',
});
