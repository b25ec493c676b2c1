import type { Page } from '@playwright/test';
import { alertsStore } from '@sandbox/data/alerts';
import { Level, samplePlace } from '@sandbox/geography';
import { samplePoints } from '@sandbox/geography/samplePlaces';
import { agentCards } from './support/agents';
import { alertCard, pressAlertAction } from './support/alerts';
import { analysisList, analysisTab } from './support/analysis';
import { contactsAllowed } from './support/contacts';
import { contactDetail, hubTab, openContact, openHub } from './support/crm';
import type { SimulatedDevice } from './support/device';
import { devices } from './support/devices';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, openDrawer, returnToForeground, screenViews, storedTrail } from './support/frame';
import { dragBy } from './support/gestures';
import { deleteValuation, valuationCard, valuationCards } from './support/lists';
import { enterRegion, legend, mainMap, openMap, startAt } from './support/map';
import { searchBar, searchForPlace } from './support/search';
import { signOutThroughSettings } from './support/settings';
import { expectStep } from './support/valuationEntry';

const AGENTS = '/RealtorRegions/GetAgentList';

const section = (page: Page, name: string) => page.getByTestId(`home-${name}`);
const shortcutTypes = async (device: SimulatedDevice) => (await device.read('shortcuts')).items.map(({ type }) => type);

test('a visitor whose district has too few agents sees those of the county', async ({ app, page, sandbox, device }) => {
  sandbox.answer(AGENTS, { Results: [{ Id: 'only', Name: 'Only' }], TotalCount: 1 }, { times: 1 });
  await app.open();

  await expect(agentCards(section(page, 'agents'))).toHaveCount(4);
  expect(sandbox.requestsTo(AGENTS).map(({ query }) => query.Level)).toEqual(['3', '2']);
  await page.getByRole('link', { name: 'The Best Agents İstanbul/Kadıköy' }).click();
  await expect(page.getByTestId('agents')).toBeVisible();
  expect((await storedTrail(device)).at(-1)).toBe('Kadıköy');
});

test("a price card opens its kind's trend in the device's district", async ({ app, page, sandbox, device }) => {
  await app.open();
  await section(page, 'trends')
    .getByRole('button', { name: /^Plot, [\d,]+M ₺$/ })
    .click();

  await expect(analysisList(page)).toBeVisible();
  expect(await storedTrail(device)).toHaveLength(5);
  await expect.poll(() => sandbox.requestsTo('/dynamictrend').length).toBeGreaterThan(4);
  expect(sandbox.requestsTo('/dynamictrend').at(-1)?.query).toMatchObject({
    PropertyCategory: '3',
    PropertyType: '1',
    Level: '3',
  });
});

test("a district's prices all stay if one of them can't be read the next day", async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  await app.open({ as: sampleAccounts.owner });
  const cards = section(page, 'trends').getByRole('button');
  await expect(cards).toHaveCount(4);

  sandbox.fail('/dynamictrend', 500, { times: 1 });
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await returnToForeground(page);
  await expect.poll(() => sandbox.requestsTo('/dynamictrend').length).toBe(8);
  await expect.poll(() => sandbox.requestsTo('/dynamictrend').every(({ status }) => status)).toBe(true);
  // A moment later they are read once more.
  sandbox.fail('/dynamictrend', 'stall');
  await expect.poll(() => sandbox.requestsTo('/dynamictrend').length).toBeGreaterThan(8);
  await expect(cards).toHaveCount(4);
});

test('sections show as they arrive, whatever becomes of the others', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const release = sandbox.fail('/investment/search', 'stall');
  const mend = sandbox.fail('/dynamictrend', 500);
  await app.open({ as: sampleAccounts.owner, storage: { swipeDemoAnimation: 'false' } });

  await expect(section(page, 'valuations').getByRole('link')).toHaveText(/^Valuations \(\d+\)/);
  await expect(section(page, 'owner-listings').getByTestId('listing-card')).toHaveCount(4);
  await expect(section(page, 'trends').or(section(page, 'agents'))).toHaveCount(0);
  await expect(section(page, 'investments').getByTestId('skeleton')).toBeVisible();

  mend();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(section(page, 'trends')).toContainText('Kadıköy');

  release();
  await expect(section(page, 'investments').getByTestId('listing-card')).toHaveCount(4);
  expect(sandbox.requestsTo('/investment/search')[0]?.query).not.toHaveProperty('UserId');

  await expect.poll(() => device.stored('swipeDemoAnimation')).toBe('true');
  await deleteValuation(valuationCard(section(page, 'valuations'), 'Garden House'));
  await expect.poll(() => sandbox.requestsTo('/tasinmazliste')).toHaveLength(2);
  await expect(valuationCards(section(page, 'valuations')).first()).toBeVisible();
  await expect(section(page, 'valuations')).not.toContainText('Garden House');
});

test("what is nearby waits a little for the first position, and the user's own things do not", async ({
  app,
  page,
  sandbox,
  device,
}) => {
  const asked = () => sandbox.requestsTo('/investment/search').map(({ query }) => query.Level);
  await app.open({
    as: sampleAccounts.owner,
    ...startAt(samplePlace('cankaya', Level.County)),
    device: { satellites: { areInView: false } },
  });
  await expect(valuationCards(section(page, 'valuations'))).toHaveCount(4);
  await expect(section(page, 'alerts')).toBeVisible();
  for (const name of ['trends', 'investments']) {
    await expect(section(page, name).getByTestId('skeleton')).toBeVisible();
  }
  // The device goes on looking for twenty seconds.
  const heading = section(page, 'investments').getByRole('link');
  await expect(heading).toContainText('Ankara/Çankaya', { timeout: 10_000 });

  await device.write('satellites', { areInView: true });
  await expect(section(page, 'trends')).toContainText('Kadıköy');
  await expect(heading).toContainText('Kadıköy');
  expect(asked()).toEqual(['2', '3']);
  expect(sandbox.requestsTo('/tasinmazliste')).toHaveLength(1);

  await app.restart();
  await expect(heading).toContainText('Kadıköy');
  expect(asked()).toEqual(['2', '3', '3']);
});

test("without a position, what is nearby is the map's, and follows it once Home is in front again", async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({
    ...startAt(samplePlace('cankaya', Level.County)),
    device: { permissions: { location: 'denied' } },
  });
  const headings = ['investments', 'agents'].map((name) => section(page, name).getByRole('link'));
  for (const heading of headings) await expect(heading).toContainText('Ankara/Çankaya');
  const asked = () => sandbox.requestsTo('/investment/search').map(({ query }) => query.Level);
  expect(asked()).toEqual(['2']);

  await openMap(page);
  await page.getByRole('button', { name: 'One level up' }).filter({ visible: true }).click();
  await expect(searchBar(page)).toContainText('Ankara');
  await enterRegion(page, 'Keçiören');
  expect(asked()).toEqual(['2']);
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  for (const heading of headings) await expect(heading).toContainText('Ankara/Keçiören');
  expect(asked()).toEqual(['2', '2']);

  await headings[0]?.click();
  await expect(page.getByTestId('investments').getByTestId('listing-card').first()).toContainText('Keçiören');
});

test("another currency leaves the investments in the map's district", async ({ app, page }) => {
  await app.open(startAt(samplePlace('cankaya')));
  const investments = section(page, 'investments');
  await expect(investments.getByRole('link')).toContainText('Çankaya');

  await page.getByRole('button', { name: 'Currency' }).filter({ visible: true }).click();
  await page.getByText('$ USD').click();
  await expect(investments.getByTestId('listing-card').first()).toContainText('$');
  await expect(investments.getByRole('link')).toContainText('Çankaya');
});

for (const way of ['coming back from the settings', '"My location"']) {
  test(`the warning of a refused position ends with ${way}`, async ({ app, page, device }) => {
    await app.open({
      as: sampleAccounts.owner,
      ...startAt(samplePlace('cankaya', Level.City)),
      device: { permissions: { location: 'denied' } },
    });
    const banner = page.getByTestId('location-banner');
    await banner.click();
    await expect.poll(() => device.callsTo('links.open')).toHaveLength(1);
    await device.write('permissions', { location: 'granted' });

    if (way === '"My location"') {
      await page.getByRole('button', { name: 'My location' }).filter({ visible: true }).click();
      await expect(analysisList(page)).toBeVisible();
      await mainTab(page, 'Home').click();
    } else {
      await expect(valuationCards(section(page, 'valuations'))).toHaveCount(4);
      await device.write('satellites', { areInView: false });
      await returnToForeground(page);
      await expect(banner).toBeHidden();
      // The user's own things stay while the position is looked for.
      await expect(valuationCards(section(page, 'valuations'))).toHaveCount(4);
      await device.write('satellites', { areInView: true });
    }
    await expect(section(page, 'trends')).toContainText('Kadıköy');
    await expect(banner).toBeHidden();
  });
}

for (const way of ['coming back from the settings', '"My location"']) {
  test(`a visitor whose position is found by ${way} has the same currency at the next launch`, async ({
    app,
    page,
    device,
  }) => {
    const plots = section(page, 'trends').getByRole('button', { name: /^Plot/ });
    await app.open({ device: { permissions: { location: 'denied' } } });
    await expect(page.getByTestId('location-banner')).toBeVisible();
    await device.write('permissions', { location: 'granted' });
    if (way === '"My location"') {
      await page.getByRole('button', { name: 'My location' }).filter({ visible: true }).click();
      await expect(analysisList(page)).toBeVisible();
      await mainTab(page, 'Home').click();
    } else {
      await returnToForeground(page);
      await expect.poll(() => storedTrail(device)).toContain('İstanbul');
    }
    await expect(plots).toContainText('₺');

    await app.restart();
    await expect(plots).toContainText('₺');
  });
}

test('a pull follows the device to its new place, and after a refusal reloads the old one', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  await app.open({ as: sampleAccounts.owner });
  const title = section(page, 'trends').getByRole('heading');
  const pull = () => dragBy(page.getByTestId('home'), 0, 150);
  await expect(title).toContainText('Kadıköy');

  await device.write('position', samplePoints.cankaya);
  await pull();
  await expect(title).toContainText('Çankaya');
  await expect.poll(() => storedTrail(device)).toContain('Ankara');
  await expect(page.getByTestId('pull-to-refresh')).toBeHidden();
  expect(sandbox.requestsTo('/tasinmazliste')).toHaveLength(2);

  await device.write('permissions', { location: 'denied' });
  sandbox.fail('/tasinmazliste', 502, { times: 1 });
  await pull();
  await expect(page.getByTestId('location-banner')).toBeVisible();
  await expect.poll(() => sandbox.requestsTo('/tasinmazliste')).toHaveLength(3);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(valuationCards(page)).toHaveCount(4);
  await expect(title).toContainText('Çankaya');

  await device.write('permissions', { location: 'granted' });
  await page.getByTestId('location-banner').click();
  await expect(page.getByTestId('location-banner')).toBeHidden();

  await device.write('satellites', { areInView: false });
  await pull();
  await expect(page.getByTestId('pull-to-refresh')).toBeVisible();
  await expect(title).toContainText('Çankaya', { timeout: 10_000 });
});

test("the owners' listings open where the device is, with their radius, and a slow link leads nowhere else", async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await app.open({ as: sampleAccounts.owner, link: 'tavorin://en/analysis/l/39,9;32,86/index/for-sale/house' });
  await expect(analysisList(page)).toBeVisible();
  await analysisTab(page, 'Comparable').click();
  await expect.poll(() => sandbox.requestsTo('/comparablesearch').at(-1)?.query.Radius).toBe('150');
  await mainTab(page, 'Home').click();
  const listings = section(page, 'owner-listings').getByRole('link');
  await listings.click();
  await expect
    .poll(() => sandbox.requestsTo('/comparablesearch').at(-1)?.query)
    .toMatchObject({ Radius: '500', Lat: String(samplePoints.kadikoy.latitude) });

  await mainTab(page, 'Home').click();
  sandbox.fail('/geo/map', { delay: 2500 });
  await section(page, 'investments').getByRole('link').click();
  await mainTab(page, 'Valuations').click();
  await expect.poll(async () => (await storedTrail(device)).length).toBe(5);
  await expect(page.getByTestId('valuations')).toBeVisible();
});

test('a slow pull leaves the map alone once the user has gone on', async ({ app, page, sandbox, device }) => {
  await app.open({ as: sampleAccounts.owner });
  const title = section(page, 'trends').getByRole('heading');
  await expect(title).toContainText('Kadıköy');
  await device.write('position', samplePoints.cankaya);
  sandbox.fail('/users/me', { delay: 3000 }, { times: 1 });
  await dragBy(page.getByTestId('home'), 0, 150);
  await mainTab(page, 'Valuations').click();
  const asked = () =>
    sandbox.requestsTo('/geo/map').some(({ query }) => query.Lat === String(samplePoints.cankaya.latitude));
  await expect.poll(asked).toBe(true);

  await mainTab(page, 'Home').click();
  await expect(title).toContainText('Çankaya');
  expect(await storedTrail(device)).not.toContain('Ankara');
});

test('a position whose geography can not be read leaves the dashboard as it was, and is tried again', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  await app.open({ as: sampleAccounts.owner });
  const title = section(page, 'trends').getByRole('heading');
  await expect(title).toContainText('Kadıköy');
  await device.write('position', samplePoints.cankaya);
  const mend = sandbox.fail('/geo/map', 502);
  await dragBy(page.getByTestId('home'), 0, 150);

  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(title).toContainText('Kadıköy');
  mend();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(title).toContainText('Çankaya');
});

test('nothing of the user is left after a sign-out during a slow pull', async ({ app, page, sandbox, device }) => {
  await app.open({ as: sampleAccounts.owner });
  await expect(valuationCards(section(page, 'valuations'))).toHaveCount(4);
  await device.write('position', samplePoints.cankaya);
  sandbox.fail('/geo/map', { delay: 4000 });
  await dragBy(page.getByTestId('home'), 0, 150);
  await signOutThroughSettings(page);
  await expect(page.getByTestId('sign-in-banner')).toBeVisible();
  for (const name of ['valuations', 'alerts', 'owner-listings']) await expect(section(page, name)).toHaveCount(0);
  await expect(section(page, 'trends').getByRole('heading')).toContainText('Çankaya');
  for (const name of ['valuations', 'alerts', 'owner-listings']) await expect(section(page, name)).toHaveCount(0);
});

test('the contacts that were opened last show; a ringing alert opens, and its bell rests', async ({
  app,
  page,
  device,
}) => {
  await openHub(app, 'contact', { as: sampleAccounts.agent, device: contactsAllowed });
  for (const name of ['Hakan Tunç', 'Elif Şahin']) {
    await openContact(page, name);
    await contactDetail(page).getByRole('button', { name: 'Back' }).click();
  }
  await mainTab(page, 'Home').click();
  await expect(section(page, 'contacts').getByRole('button')).toContainText(['Elif', 'Hakan']);

  const bell = page.getByTestId('ringing-bell');
  await section(page, 'alerts').getByRole('button').filter({ has: bell }).click();

  await expect.poll(() => screenViews(device)).toContain('AlertDetail');
  await expect(section(page, 'alerts').locator(bell)).toHaveCount(0);
});

test('a deleted alert is gone, one with new matches rings, and a return without a network is not complained about', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const { agent } = sampleAccounts;
  const { alerts } = sandbox.state(alertsStore);
  const [deleted = '', ...others] = alerts.flatMap(({ UserId, IsActive, Name }) =>
    UserId === agent.id && IsActive && Name ? [Name] : [],
  );
  const cards = section(page, 'alerts').getByRole('button');
  const bell = page.getByTestId('ringing-bell');
  await app.open({ as: agent });
  await expect(cards).toContainText([deleted, ...others]);

  await mainTab(page, 'CRM').click();
  await hubTab(page, 'alert').click();
  await pressAlertAction(alertCard(page, deleted), 'Delete');
  await expect(alertCard(page, deleted)).toHaveCount(0);
  await mainTab(page, 'Home').click();
  await expect(cards).toHaveCount(others.length);

  for (const alert of alerts) alert.LastFound = alert.Name === others[0];
  const reads = sandbox.requestsTo('/alertlist').length;
  const answer = sandbox.fail('/alertlist', 'stall');
  // A short look at another app leads to no read, and a longer one to one.
  await returnToForeground(page);
  await page.clock.setSystemTime(Date.now() + 5 * 60_000);
  await returnToForeground(page);
  await expect.poll(() => sandbox.requestsTo('/alertlist').at(-1)?.status).toBeUndefined();
  await expect(cards).toHaveCount(others.length);
  answer();
  await expect(cards.filter({ has: bell })).toContainText(others.slice(0, 1));
  expect(sandbox.requestsTo('/alertlist')).toHaveLength(reads + 1);

  // The second read is the repetition of the first, which has failed.
  sandbox.fail('/alertlist', 'drop');
  await page.clock.setSystemTime(Date.now() + 10 * 60_000);
  await returnToForeground(page);
  await expect.poll(() => sandbox.requestsTo('/alertlist').length).toBeGreaterThan(reads + 2);
  await expect(cards).toHaveCount(others.length);
  await expect(page.getByText('Network request failed')).toHaveCount(0, { timeout: 1 });
  await expect(page.getByRole('button', { name: 'Try Again' })).toHaveCount(0, { timeout: 1 });
});

test("the headings of the user's own things show the world, and the next launch the place as it was", async ({
  app,
  page,
  device,
}) => {
  await app.open({ as: sampleAccounts.owner, ...startAt(samplePlace('kadikoy', Level.County)) });
  const trail = await storedTrail(device);
  for (const [name, tab] of [
    ['alerts', 'CRM'],
    ['valuations', 'Valuations'],
  ] as const) {
    await section(page, name).getByRole('link').first().click();
    await expect(mainTab(page, tab)).toHaveAttribute('aria-selected', 'true');
    await expect(searchBar(page)).toContainText('World');
    expect(await storedTrail(device)).toEqual(trail);
    await mainTab(page, 'Home').click();
  }

  await page.getByTestId('home').hover();
  await page.mouse.wheel(0, -5000);
  await expect(section(page, 'alerts')).toBeInViewport();
  await dragBy(page.getByTestId('home'), 0, 150);
  await expect(searchBar(page)).toContainText('İstanbul');
});

test('quick actions follow the account, and the launching one is acted on once', async ({ app, page, device }) => {
  await app.open({ as: sampleAccounts.turkish, device: { shortcuts: { launchedBy: { type: 'share', data: {} } } } });
  await expect
    .poll(() => shortcutTypes(device))
    .toEqual(['valuation', 'search', 'create_event', 'share', 'valuationDetail']);
  expect((await device.read('shortcuts')).items[1]?.title).toBe('Search');

  await dragBy(page.getByTestId('home'), 0, 150);
  await expect(page.getByTestId('pull-to-refresh')).toBeHidden();
  expect(await device.callsTo('share.open')).toMatchObject([
    [{ url: expect.stringMatching(`/tr/danisman/[a-z-]+/${sampleAccounts.turkish.id}$`) }],
  ]);

  const valuation = (await device.read('shortcuts')).items.at(-1);
  if (valuation) await device.emit('shortcutPress', valuation);
  await expect.poll(() => screenViews(device)).toContain('ValuationDetail');
});

test('a quick action opens its screen as the app starts, over an open page and over a half-done valuation', async ({
  app,
  page,
  device,
}) => {
  const valuation = { type: 'valuation', data: {} };
  await app.open({ as: sampleAccounts.owner, device: { shortcuts: { launchedBy: valuation } } });
  await expect.poll(() => screenViews(device)).toEqual(['ValuationType']);
  await page.getByRole('button', { name: 'Back' }).click();

  const drawer = await openDrawer(page);
  await drawer.getByRole('button', { name: 'Ilvar History' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await device.emit('shortcutPress', valuation);
  await expect.poll(() => screenViews(device)).toEqual(['ValuationType', 'Home', 'ValuationType']);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByRole('button', { name: 'Land', exact: true }).click();
  await expectStep(page, 1);
  await device.emit('shortcutPress', valuation);
  await expect.poll(async () => (await screenViews(device)).at(-1)).toBe('ValuationType');
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expectStep(page, 1);
});

test.describe('beside the map', () => {
  test.use(devices.androidTablet);
  const pins = (page: Page) => mainMap(page).locator('div[role=button]:has(svg)');

  test("a city's map gets no pins", async ({ app, page }) => {
    await app.open(startAt(samplePlace('kadikoy', Level.City)));
    await expect(section(page, 'investments').getByTestId('listing-card')).toHaveCount(4);
    await expect(legend(page)).toBeVisible();
    await expect(pins(page)).toHaveCount(0);
  });

  test('the map is coloured before the device knows where it is', async ({ app, page }) => {
    await app.open({ ...startAt(samplePlace('kadikoy', Level.City)), device: { satellites: { areInView: false } } });
    await expect(legend(page)).toBeVisible();
    await expect(section(page, 'investments').getByTestId('skeleton')).toBeVisible();
  });

  test('the investments are those of the district on the map and have pins, and "see all" stays there', async ({
    app,
    page,
    device,
  }) => {
    await app.open(startAt(samplePlace('cankaya')));
    const seeAll = section(page, 'investments').getByRole('link');
    await expect(seeAll).toContainText('Çankaya');
    await expect(pins(page).first()).toBeVisible();

    await seeAll.click();
    await expect(page.getByTestId('investments').getByTestId('listing-card').first()).toContainText('Çankaya');
    expect(await storedTrail(device)).toContain('Çankaya');

    await searchForPlace(page, 'Caferağa');
    await mainTab(page, 'Home').click();
    await expect(seeAll).toContainText('Caferağa');
  });
});
