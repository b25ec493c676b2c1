import { devices, expect, test } from './support/fixtures';
import { mainTab, screenViews, storedTrail } from './support/frame';
import { intro, readSlides } from './support/intro';
import { searchBar } from './support/search';

const AGENTS_LINK = 'tavorin://en/analysis/turkey/ankara/agents';
const PORTFOLIO_LINK = 'tavorin://en/analysis/turkey/istanbul/portfolio';

test.describe('on Android, where a list tab is dropped when it is left', () => {
  test.use(devices.androidPhone);

  test('an area link moves the map and opens its tab, at launch and later', async ({ app, page, device }) => {
    await app.open({ link: AGENTS_LINK });
    await expect(mainTab(page, 'Agents')).toHaveAttribute('aria-selected', 'true');
    expect((await storedTrail(device)).at(-1)).toBe('Ankara');

    await device.emit('link', 'tavorin://en/blog');
    await expect.poll(() => screenViews(device)).toEqual(['Blog']);

    await device.emit('link', PORTFOLIO_LINK);
    await expect(mainTab(page, 'Valuations')).toHaveAttribute('aria-selected', 'true');
    await expect.poll(async () => (await storedTrail(device)).at(-1)).toBe('İstanbul');
    expect(await screenViews(device)).toEqual(['Blog', 'Valuations']);

    await device.emit('link', AGENTS_LINK);
    await expect(page.getByTestId('agent-card').first()).toBeVisible();
  });
});

test('the search bar is busy while the place of a link is looked up, and whoever goes on meanwhile is left alone', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await app.open();
  const search = searchBar(page).getByRole('button', { name: 'Search' });
  const answer = sandbox.fail('/geo/coding', 'stall');
  await device.emit('link', AGENTS_LINK);
  await expect(search).toBeDisabled();

  await mainTab(page, 'Valuations').click();
  answer();
  await expect(search).toBeEnabled();
  await expect(searchBar(page)).toContainText('İstanbul');
  await expect(mainTab(page, 'Valuations')).toHaveAttribute('aria-selected', 'true');
});

test('a linked screen has the tabs beneath it', async ({ app, page }) => {
  await app.open({ link: 'tavorin://en/blog' });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(mainTab(page, 'Home')).toBeVisible();
});

test("the CRM hub that a visitor's link opens has a way back", async ({ app, page }) => {
  await app.open({ link: 'tavorin://en/solutions/agents' });
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(mainTab(page, 'Home')).toBeVisible();
});

test('on a fresh install the place of a link outlasts the intro', async ({ app, page, device }) => {
  await app.open({ isFirstRun: true, link: AGENTS_LINK });
  await readSlides(page);
  await expect(intro(page)).toBeHidden();

  await expect.poll(() => device.read('permissions')).toMatchObject({ location: 'granted' });
  await expect(page.getByTestId('search-bar').filter({ visible: true })).toContainText('Ankara');
  expect((await storedTrail(device)).at(-1)).toBe('Ankara');
});

test('a link to an unknown place leaves the map to the usual start', async ({ app, device }) => {
  await app.open({ link: 'tavorin://en/analysis/atlantis/portfolio' });
  expect((await storedTrail(device)).at(-1)).toBe('İstanbul');
});

test('a page that the app has no screen for opens in the browser, once', async ({ app, page, sandbox, device }) => {
  const address = `${sandbox.settings.productionWebsiteUrl}/en/contact?from=mail`;
  await app.open({ link: address });
  await expect.poll(() => device.callsTo('inAppBrowser.open')).toHaveLength(1);

  await device.setConnected(false);
  await expect(page.getByText('No internet connection :(')).toBeVisible();
  await device.setConnected(true);
  await expect(mainTab(page, 'Home')).toBeVisible();
  expect((await device.callsTo('inAppBrowser.open')).map(([url]) => url)).toEqual([address]);
});
