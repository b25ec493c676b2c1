import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { FIGURES_FILE, type Figure, report } from '../bench/support/report';
import { WITHOUT_JIT } from '../bench/support/timing';
import { BROWSER_BUILD } from '../config/folders';
import { buildForBrowsers } from './browserBuild';
import { ensureChromium } from './chromium';
import { bundlePath, exportPhoneBundles, SYSTEMS } from './phoneBuilds';
import { main, run } from './run';

/** JSON has turned a figure that was no finite number into `null`. */
const shown = (value: number | null) => value?.toLocaleString('en-US', { maximumFractionDigits: 2 }) ?? '?';

function printTable(): void {
  const lines = readFileSync(FIGURES_FILE, 'utf8').split('\n').filter(Boolean);
  const figures = lines.map((line): Figure => JSON.parse(line)).sort((a, b) => a.name.localeCompare(b.name));
  const width = Math.max(0, ...figures.map(({ name }) => name.length));
  console.log(`\n${'figure'.padEnd(width)}  ${'measured'.padStart(18)}  target`);
  for (const { name, value, unit, atMost } of figures) {
    const target =
      atMost === undefined
        ? ''
        : `≤ ${shown(atMost).padEnd(6)} ${Number.isFinite(value) && value <= atMost ? 'met' : 'MISSED'}`;
    console.log(`${name.padEnd(width)}  ${`${shown(value)} ${unit}`.padStart(18)}  ${target}`);
  }
}

async function reportBundleSizes(): Promise<void> {
  const reportSize = (name: string, ...files: string[]) =>
    report({ name, value: files.reduce((sum, file) => sum + statSync(file).size, 0) / 1e6, unit: 'MB' });

  await exportPhoneBundles();
  for (const system of SYSTEMS) reportSize(`Bundle: ${system}, Hermes bytecode`, bundlePath(system));
  const scripts = join(BROWSER_BUILD, '_expo/static/js/web');
  reportSize(
    'Bundle: browser, not minified, with the test equipment',
    ...readdirSync(scripts).map((name) => join(scripts, name)),
  );
}

/** `npm run bench -- map` runs only the files whose name holds "map". */
main(async () => {
  const filter = process.argv
    .slice(2)
    .map((word) => `"bench/.*${word}"`)
    .join(' ');
  mkdirSync('build', { recursive: true });
  writeFileSync(FIGURES_FILE, '');
  try {
    await run(
      `node ${WITHOUT_JIT} node_modules/jest/bin/jest.js --config bench/jest.config.js --runInBand --passWithNoTests ${filter}`,
    );
    await ensureChromium();
    await buildForBrowsers();
    await run(`npx playwright test --config bench/playwright.config.ts --pass-with-no-tests ${filter}`);
    if (!filter) await reportBundleSizes();
  } finally {
    printTable();
  }
});
