import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { storedTrail } from '../e2e/support/frame';
import { watchRenders } from './support/renders';
import { report } from './support/report';

/** None of these shows the scroll position or the map's place. */
const FRAME = ['AppContainer', 'Application', 'Drawer', 'DrawerContent', 'TabWithMap', 'Tab', 'TabBar', 'TabItem'];

const frameRenders = (counts: Record<string, number>) => FRAME.reduce((sum, name) => sum + (counts[name] ?? 0), 0);

test('renders of the frame', async ({ app, page, device }) => {
  const rendersDuring = await watchRenders(page);
  await app.open({ as: sampleAccounts.owner });
  // Nothing renders by itself once the visitor id is in. The counter knows these components by name.
  await expect.poll(() => device.callsTo('fingerprint.getVisitorId')).toHaveLength(1);
  expect(await page.evaluate(() => Object.keys(renderCounts))).toEqual(expect.arrayContaining(FRAME));

  const scrolling = await rendersDuring(async () => {
    await page.mouse.move(200, 500);
    for (let step = 0; step < 30; step++) await page.mouse.wheel(0, 20);
    await expect(page.getByTestId('tab-bar-background')).not.toHaveCSS('opacity', '1');
  });
  report({
    name: 'Frame: scrolling a tab, renders of the frame',
    value: frameRenders(scrolling),
    unit: 'renders',
    atMost: 0,
  });

  // This path moves the map, and opens no screen.
  const moving = await rendersDuring(async () => {
    await device.emit('link', 'tavorin://de/analysis/turkey/ankara/portfolio');
    await expect.poll(async () => (await storedTrail(device)).at(-1)).toBe('Ankara');
  });
  report({
    name: 'Frame: moving the map, renders of the frame',
    value: frameRenders(moving),
    unit: 'renders',
    atMost: 0,
  });
});
