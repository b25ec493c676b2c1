import { availableParallelism, constants, setPriority } from 'node:os';
import { stripVTControlCharacters } from 'node:util';
import { buildForBrowsers } from './browserBuild';
import { ensureChromium } from './chromium';
import { exportPhoneBundles } from './phoneBuilds';
import { checkNativeProjects } from './projectChecks';
import { main, run } from './run';
import { runSideBySide } from './sideBySide';

const journeyWorkers = process.env.E2E_WORKERS ?? String(Math.ceil(availableParallelism() * 0.6));

/** Jest's guess. `testing/environment.js` names what a worker has left open, and without that the machine was only slow. */
const GUESS_ABOUT_WORKER = /A worker process has failed to exit gracefully.*\n/;

/** From the first of Jest's or of Playwright's last lines on. */
const CLOSING_LINES = /^(?:Test Suites:| {2}\d+ \w).*/ms;
const closingLines: string[] = [];

/** Keeps the runner's closing lines, since others follow them. */
async function runTests(command: string, env?: Record<string, string>) {
  let output = '';
  function onOutput(text: string) {
    const shown = text.replace(GUESS_ABOUT_WORKER, '');
    process.stdout.write(shown);
    output += shown;
  }
  try {
    await run(command, { env, onOutput });
  } finally {
    closingLines.push(...(stripVTControlCharacters(output).match(CLOSING_LINES) ?? []));
  }
}

/**
 * On a busy machine a sound journey may lose a race, so what fails is tried once more, and is listed as flaky if it passes
 * then. After five that fail again, the app is to blame.
 */
const JOURNEY_OPTIONS = '--reporter=dot --retries=1 --max-failures=5';

/**
 * The quick ones first. Each tells of its failures in full, and otherwise says little. `npm test -- types unit` runs
 * only those named.
 */
const steps: Record<string, () => Promise<void>> = {
  types: () => run('npm run --silent types'),
  lint: () => run('npm run --silent lint'),
  imports: () => run('npm run --silent imports'),
  unused: () => run('npm run --silent unused'),
  compiler: () => run('npm run --silent compiler'),
  unit: () => runTests('npm run --silent unit -- --reporters=summary'),
  async journeys() {
    await ensureChromium();
    await buildForBrowsers();
    await runTests(`npx playwright test ${JOURNEY_OPTIONS}`, { E2E_WORKERS: journeyWorkers });
  },
  phone: () => runTests(`npm run --silent e2e:phone -- ${JOURNEY_OPTIONS}`),
  bundles: exportPhoneBundles,
  projects: checkNativeProjects,
};

/**
 * These wait on no clock, so they run beside the others on what processor time those leave. Tests with time-outs
 * would make each other flaky, and take turns.
 */
const UNTIMED = ['types', 'lint', 'imports', 'unused', 'compiler', 'bundles', 'projects'];
const IN_BACKGROUND = '--in-background';

function stepNamed(name: string) {
  const step = steps[name];
  if (!step) throw new Error(`There is no step "${name}". The steps are: ${Object.keys(steps).join(', ')}.`);
  return step;
}

/** In a process of its own, whose priority its children inherit and whose output shows only if it fails. */
const runInBackground = (name: string) => run(`npx tsx scripts/test.ts ${IN_BACKGROUND} ${name}`, { quiet: true });

main(async () => {
  const asked = process.argv.slice(2);
  if (asked[0] === IN_BACKGROUND) {
    setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
    return stepNamed(asked[1] ?? '')();
  }

  const names = asked.length > 0 ? asked : Object.keys(steps);
  names.forEach(stepNamed);
  try {
    await runSideBySide([
      { steps: names.filter((name) => UNTIMED.includes(name)), width: 2, run: runInBackground },
      { steps: names.filter((name) => !UNTIMED.includes(name)), width: 1, run: (name) => stepNamed(name)() },
    ]);
  } finally {
    for (const lines of closingLines) console.log(`\n${lines.trimEnd()}`);
  }
});
