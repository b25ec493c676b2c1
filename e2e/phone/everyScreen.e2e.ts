import { type Sandbox, samplePlace } from '@sandbox/index';
import type { Handset } from '@testing/handset/Handset';
import { devices } from '../support/devices';
import { startAt } from '../support/map';
import { ALL_BUT_THE_USER } from '../support/untidiness';
import { inspect, sampleAccounts, test } from './fixtures';
import { waysToScreens } from './ways';

/** Enough for the sections of a screen; a list of records goes on and on. */
const MOST_SCROLLS = 4;

const launch = { as: sampleAccounts.agent, ...startAt(samplePlace('kadikoy').parent) };

async function tour(app: Handset, sandbox: Sandbox, look = inspect) {
  await app.reach('Home');
  for (const [screen, way] of waysToScreens(sandbox)) {
    await test.step(screen, async () => {
      await app.show(...way);
      await look(app);
      for (let turn = 0; turn < MOST_SCROLLS && app.scrollOn(); turn++) await look(app);
    });
  }
}

test('every screen shows on a phone', async ({ open, sandbox }) => {
  await tour(await open(launch), sandbox);
});

test('every screen shows on a tablet', { tag: '@development' }, async ({ open, sandbox }) => {
  const { viewport, insets } = devices.androidTablet;
  await tour(await open({ ...launch, viewport, insets }), sandbox);
});

test('every screen stands answers with holes', { tag: '@development' }, async ({ open, sandbox }) => {
  sandbox.fail(ALL_BUT_THE_USER, { untidy: process.env.UNTIDY_SEED ?? 1 });
  await tour(await open(launch), sandbox, (app) => app.rest());
});
