import type { Route } from '@playwright/test';
import { storeVersionsStore } from '@sandbox/routes/version';
import { endSignIn } from './support/auth';
import { chooseOption } from './support/controls';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, mainTabs, openDrawer, screenViews, storedTrail } from './support/frame';
import { openSettings } from './support/settings';

const KADIKOY_LINK = 'tavorin://tr/analiz/turkiye/istanbul/kadikoy/endeks/satilik/konut';

test('a fresh install shows the splash, then six tabs at the world level', async ({ app, page, sandbox, device }) => {
  const versionRequest = new Promise<Route>((hold) => void page.route(/Version\/Mobile/i, hold, { times: 1 }));
  await app.launch({ isFirstRun: true });
  await expect(page.getByTestId('splash')).toBeVisible();
  await (await versionRequest).fallback();

  await expect(page.getByTestId('main-tabs').locator('[role=tab]')).toHaveCount(6);
  expect(sandbox.requestsTo('/Version/Mobile')[0]?.query.os).toMatch(/^(ios|android)$/);
  expect(sandbox.requestsTo('/currency')[0]?.query.date).toMatch(/^\d\d\.\d\d\.\d{4}$/);
  // The server's time has no zone mark, and this device is three hours from UTC.
  expect(await device.stored('time_diff')).toMatch(/^-?\d$/);
  expect(await device.stored('themeMenu')).toBe('default');
  await expect.poll(() => sandbox.requestsTo('/geo/map')[0]?.query.Level).toBe('10');
  await expect.poll(() => device.callsTo('fingerprint.getVisitorId')).toHaveLength(1);
  expect(await storedTrail(device)).toEqual([]);
});

test('a Turkish user comes back to their county without asking for it again', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await app.open({ as: sampleAccounts.turkish, link: KADIKOY_LINK });
  expect((await storedTrail(device)).slice(2)).toEqual(['İstanbul', 'Kadıköy']);
  const levelRequests = () => sandbox.requestsTo('/geo/map').filter(({ query }) => query.subGeometries);
  const before = levelRequests().length;

  await app.restart();
  await expect(mainTabs(page)).toHaveCount(7);
  await expect(mainTab(page, 'Ana Sayfa')).toHaveAttribute('aria-selected', 'true');
  expect((await storedTrail(device)).slice(2)).toEqual(['İstanbul', 'Kadıköy']);
  expect(levelRequests()).toHaveLength(before);
  expect((await device.read('push')).contactKey).toBe(sampleAccounts.turkish.id.toUpperCase());
});

test("a visitor who left the map at a point finds prices in that country's currency again", async ({ app, page }) => {
  const prices = page.getByTestId('home-trends').getByRole('button', { name: /^Plot/ });
  await app.open();
  await expect(prices).toContainText('₺');
  await page.getByRole('button', { name: 'My location' }).click();
  await expect(mainTab(page, 'Analysis')).toHaveAttribute('aria-selected', 'true');

  await app.restart();
  await expect(prices).toContainText('₺');
});

test('a newer store version shows only the update screen, whatever link comes', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  Object.assign(sandbox.state(storeVersionsStore), { IOSLabel: '99.0.0', AndroidLabel: '99.0.0' });
  await app.open({ link: 'tavorin://en/blog' });
  await device.emit('link', 'tavorin://en/ilvar');
  await page.getByRole('button', { name: 'Update' }).click();

  await expect.poll(() => device.callsTo('inAppBrowser.open')).toHaveLength(1);
  await expect(page.getByText('A newer version of Tavorin has been released.')).toBeVisible();
  await expect(page.getByTestId('main-tabs')).toHaveCount(0);
  expect(await screenViews(device)).toEqual([]);
});

for (const [status, isKept] of [
  [401, false],
  [500, true],
] as const) {
  test(`a ${status} for the user record ${isKept ? 'keeps' : 'drops'} the token`, async ({
    app,
    page,
    sandbox,
    device,
    expectErrors,
  }) => {
    expectErrors(/Failed to load resource/, /Failed to fetch user/);
    sandbox.fail('/users/me', status);
    await app.open({ as: sampleAccounts.owner, device: { push: { contactKey: 'OWNER' } } });

    await expect(mainTabs(page)).toHaveCount(isKept ? 7 : 6);
    await expect.poll(() => device.read('badge')).toEqual({ count: isKept ? 1 : 0 });
    expect((await device.read('push')).contactKey).toBe(isKept ? 'OWNER' : '');
    expect((await device.stored('token', 'secure')) !== null).toBe(isKept);
  });
}

test('a refused refresh signs the user out completely', async ({ app, page, sandbox, device, expectErrors }) => {
  expectErrors(/Failed to load resource/);
  await app.open({ as: sampleAccounts.owner });
  const drawer = await openDrawer(page);
  await expect(drawer.getByRole('button', { name: 'Ilvar History' })).toBeVisible();

  await endSignIn(app, sandbox);
  await expect(page.getByRole('alert')).toContainText('Your session has expired');
  await expect(page.getByTestId('main-tabs').locator('[role=tab]')).toHaveCount(6);
  await expect(drawer.getByText('Ilvar History')).toHaveCount(0);
  expect(await device.stored('swipeDemoAnimation')).toBeNull();
  await expect.poll(async () => (await device.read('push')).contactKey).toBe('');
});

test.describe('on a tablet', () => {
  test.use(devices.androidTablet);

  test('the map stands beside the tabs unless the user has turned that off', async ({ app, page }) => {
    const contentWidth = async () => (await page.getByTestId('content-pane').boundingBox())?.width;
    await app.open();
    await expect.poll(contentWidth).toBeLessThan(800);

    await openSettings(page, 'Map');
    await chooseOption(page, 'Split Screen', 'Always Off');
    await app.restart();
    expect(await contentWidth()).toBe(1280);
  });
});

test.describe('on a device in Lisbon', () => {
  test.use({ timezoneId: 'Europe/Lisbon' });

  test("the calendar's zones are ready at start, named in the account's language", async ({ app, device }) => {
    await app.open({ as: sampleAccounts.turkish, language: 'en' });
    const { timezoneOptions } = JSON.parse((await device.stored('calendar_timezone_cache_1.1')) ?? '{}');
    expect(timezoneOptions).toHaveLength(67);
    expect(timezoneOptions[0].label).toContain('🏠 Lisbon (Cihaz)');
  });
});

test.describe('on an iPhone', () => {
  test.use(devices.iPhone);

  test('an unreachable server is told in a message that goes by itself', async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    expectErrors(/Failed to load resource/, /Failed to fetch app version/);
    sandbox.fail('/Version/Mobile', 'drop');
    await app.launch();

    const message = page.getByRole('alert');
    await expect(message).toHaveText('Network request failed');
    await expect(message).toBeInViewport({ ratio: 1 });
    await expect(message).toHaveCount(0);
    await expect(mainTabs(page)).toHaveCount(6);
  });
});
