import { availableParallelism } from 'node:os';
import { buildForBrowsers } from './browserBuild';
import { ensureChromium } from './chromium';
import { exportPhoneBundles, generateNativeProjects } from './phoneBuilds';
import { main, run } from './run';

const journeyWorkers = process.env.E2E_WORKERS ?? String(Math.ceil(availableParallelism() * 0.6));

/** The quick ones first. `npm test -- types unit` runs only those named. */
const steps: Record<string, () => Promise<void>> = {
  types: () => run('npm run --silent types'),
  lint: () => run('npm run --silent lint'),
  imports: () => run('npm run --silent imports'),
  unused: () => run('npm run --silent unused'),
  compiler: () => run('npm run --silent compiler'),
  unit: () => run('npm run --silent unit'),
  async journeys() {
    await ensureChromium();
    await buildForBrowsers();
    await run('npx playwright test', { env: { E2E_WORKERS: journeyWorkers } });
  },
  bundles: exportPhoneBundles,
  projects: generateNativeProjects,
};

main(async () => {
  const asked = process.argv.slice(2);
  const names = asked.length > 0 ? asked : Object.keys(steps);
  for (const name of names) {
    const step = steps[name];
    if (!step) throw new Error(`There is no step "${name}". The steps are: ${Object.keys(steps).join(', ')}.`);
    const started = Date.now();
    console.log(`\n▸ ${name}`);
    await step();
    console.log(`✓ ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
  }
});
