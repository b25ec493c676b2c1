import type { Page } from '@playwright/test';
import { samplePlace } from '@sandbox/index';
import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { mainTabs } from '../e2e/support/frame';
import { travelMainRoad } from '../e2e/support/mainRoad';
import { startAt } from '../e2e/support/map';
import { loadingEnds } from '../e2e/support/screens';
import { countTimers, recordSightings } from './support/pageProbes';
import { report } from './support/report';

const signedIn = { as: sampleAccounts.agent, ...startAt(samplePlace('kadikoy').parent) };

const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;

/** Makes the processor four times slower, as a mid-range phone's is. */
async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return session;
}

test('launch', async ({ app, page }) => {
  await page.addInitScript(recordSightings, ['splash', 'main-tabs']);
  await app.open(signedIn);
  await loadingEnds(page);
  await slowDown(page);

  const launches = [];
  for (let turn = 0; turn < 5; turn++) {
    await app.restart();
    await loadingEnds(page);
    const { splash = Number.NaN, 'main-tabs': home = Number.NaN } = await page.evaluate(() => sightings.paintedAt);
    launches.push({ splash, home });
  }
  const splash = percentile(
    launches.map(({ splash }) => splash),
    0.5,
  );
  const home = percentile(
    launches.map(({ home }) => home),
    0.5,
  );
  report({ name: "App: launch to the splash screen's first paint", value: splash, unit: 'ms' });
  report({ name: 'App: launch to a usable Home, against the splash', value: home / splash, unit: '×', atMost: 2 });
});

test('the main road', async ({ app, page, sandbox }) => {
  await page.addInitScript(recordSightings, ['main-tabs']);
  await slowDown(page);
  await travelMainRoad(app, sandbox);

  const { paintedAt, slowInteractions, longTasks } = await page.evaluate(() => sightings);
  const slow = Object.values(slowInteractions);
  const count = Number(await page.evaluate('performance.interactionCount'));
  const delays = [...slow, ...Array<number>(Math.max(count - slow.length, 0)).fill(16)];
  // The launch has a figure of its own. In it the browser parses what a phone gets as bytecode.
  const tasks = longTasks.filter(({ at }) => at >= (paintedAt['main-tabs'] ?? 0)).map(({ duration }) => duration);
  report({
    name: 'App: main road, from a tap or key to the next paint, 75th percentile',
    value: percentile(delays, 0.75),
    unit: 'ms',
    atMost: 200,
  });
  report({
    name: 'App: main road, longest task from a usable Home on',
    value: Math.max(...tasks),
    unit: 'ms',
    atMost: 700,
  });
});

test('fifty rounds through the tabs', async ({ app, page, sandbox }) => {
  test.setTimeout(1_800_000);
  await page.addInitScript(countTimers);
  await app.open(signedIn);
  const session = await slowDown(page);
  await session.send('Performance.enable');

  async function goRound(pause: () => Promise<void>) {
    const tabs = await mainTabs(page).all();
    for (const tab of [...tabs.slice(1), ...tabs.slice(0, 1)]) {
      await tab.click();
      await expect(tab).toHaveAttribute('aria-selected', 'true');
      await pause();
    }
  }

  /** What is held, and what still goes on, once the app has been left alone for a while. */
  async function atRest() {
    // The browser's library adds a listener to each control that a mouse leaves for the first time.
    await page.mouse.move(0, 0);
    await page.waitForTimeout(6000);
    const asked = sandbox.requests.length;
    await page.waitForTimeout(6000);
    await session.send('HeapProfiler.collectGarbage');
    const { metrics } = await session.send('Performance.getMetrics');
    const metric = (name: string) => metrics.find((entry) => entry.name === name)?.value ?? Number.NaN;
    return {
      heap: metric('JSHeapUsedSize'),
      listeners: metric('JSEventListeners'),
      timers: await page.evaluate(() => pendingTimers()),
      requests: sandbox.requests.length - asked,
    };
  }

  // While it is young, the heap grows by the code that the browser compiles for what runs often.
  for (let round = 1; round < 10; round++) await goRound(async () => {});
  await goRound(() => loadingEnds(page));
  const first = await atRest();
  for (let round = 1; round < 50; round++) await goRound(async () => {});
  await goRound(() => loadingEnds(page));
  const last = await atRest();

  const name = 'App: fifty rounds through the tabs,';
  report({ name: `${name} growth of the heap`, value: (last.heap / first.heap - 1) * 100, unit: '%', atMost: 10 });
  report({ name: `${name} timers gained`, value: last.timers - first.timers, unit: 'timers', atMost: 0 });
  report({ name: `${name} listeners gained`, value: last.listeners - first.listeners, unit: 'listeners', atMost: 0 });
  report({ name: `${name} requests at rest`, value: last.requests, unit: 'requests', atMost: 0 });
});
