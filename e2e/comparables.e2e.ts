import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/index';
import dayjs from 'dayjs';
import { analysisList, analysisTab, pullToRefresh } from './support/analysis';
import { chooseOption, chooseOptions, selectField, slideTo, topWindow } from './support/controls';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { returnToForeground } from './support/frame';
import { boxOf } from './support/gestures';
import { listingCards, listingPage, openComparables, pressCardAction, scrollUntil } from './support/listings';
import { cameraAtRest, crumbs, drawTriangle, mainMap, tapMap } from './support/map';
import { showScreen } from './support/screens';

const SEARCH = '/comparablesearch';
const searches = (sandbox: Sandbox) => sandbox.requestsTo(SEARCH).map(({ query }) => query);

const filterButton = (page: Page) => page.getByTestId('analysis').getByRole('button', { name: 'Filter' });
const applyFilter = (page: Page) => topWindow(page).getByRole('button', { name: 'Ok', exact: true }).click();

async function widenRadius(page: Page) {
  await filterButton(page).click();
  await slideTo(topWindow(page), 'Radius', 1);
  await applyFilter(page);
  await expect(analysisTab(page, /^All \d{3}/)).toBeVisible();
}

test('comparables page in forties up to two hundred', async ({ app, page, sandbox }) => {
  await openComparables(app);
  await widenRadius(page);

  await scrollUntil(page, () => searches(sandbox).length === 6);
  await scrollUntil(page, () =>
    analysisList(page).evaluate(
      (list) => list.scrollHeight > 200 * 100 && list.scrollTop + list.clientHeight >= list.scrollHeight - 1,
    ),
  );
  expect(searches(sandbox).map(({ ActivePageNumber, Radius }) => `${Radius}/${ActivePageNumber}`)).toEqual([
    '150/1',
    ...[1, 2, 3, 4, 5].map((number) => `15000/${number}`),
  ]);
});

test('a later page or a refresh that fails keeps the rows, and says so', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error fetching comparable/);
  await openComparables(app);
  await widenRadius(page);
  sandbox.fail(SEARCH, 500);

  await scrollUntil(page, () => searches(sandbox).length >= 3);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeAttached();
  await expect(analysisList(page).getByRole('progressbar')).toHaveCount(0);
  expect(await analysisList(page).evaluate((list) => list.scrollHeight)).toBeGreaterThan(40 * 100);

  await analysisList(page).evaluate((list) => list.scrollTo(0, 0));
  // A pull that begins while the headers still unfold is lost.
  await expect(async () => {
    await pullToRefresh(page);
    await expect(page.getByRole('button', { name: 'Try Again' })).toBeInViewport({ timeout: 3000 });
  }).toPass();
  await listingCards(page).first().click();
  await expect(listingPage(page)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(listingCards(page).first()).toBeVisible();
  await expect(analysisTab(page, /^All \d{3}/)).toBeVisible();
});

test.describe('beside the map', () => {
  test.use(devices.androidTablet);

  test('the page loaded last shows as markers beside the point, whose callouts are cards', async ({
    app,
    page,
    sandbox,
  }) => {
    const row = (id: number, Title: string) => ({ TavorinId: id, Title, Latitude: 40.9887, Longtitude: 29.0365 });
    const answer = (Data: object[]) => ({ Data, ItemCount: 41, TotalCount: 41 });
    sandbox.answer(SEARCH, answer(Array.from({ length: 40 }, (_, id) => row(id + 1, 'Earlier'))), { times: 1 });
    sandbox.answer(SEARCH, answer([row(41, 'Latest')]));
    await openComparables(app);

    await analysisList(page).hover();
    await page.mouse.wheel(0, 9000);
    const latest = mainMap(page).getByRole('button', { name: 'Latest' });
    await expect(async () => {
      await cameraAtRest(page);
      const [listing, point] = [await boxOf(latest), await boxOf(mainMap(page).getByLabel('Selected Location'))];
      const [bar, sheet] = [await boxOf(crumbs(page).first()), await boxOf(page.getByTestId('point-information'))];
      expect(listing.y).toBeGreaterThan(bar.y + bar.height);
      expect(point.y + point.height).toBeLessThan(sheet.y);
    }).toPass();
    await latest.click();
    await expect(listingCards(mainMap(page))).toContainText('Latest');
    await expect(mainMap(page).getByRole('button', { name: 'Earlier' })).toHaveCount(0);

    // A drag of the divider lays the list out anew, from its top. A tap does not.
    await page.getByRole('slider', { name: 'Split Screen' }).click();
    await cameraAtRest(page);
    await expect(listingCards(analysisList(page)).filter({ hasText: 'Latest' })).toBeInViewport();
  });

  test('a search reads the other pages, says when one fails, and the map shows what it has found', async ({
    app,
    page,
    sandbox,
    expectErrors,
  }) => {
    expectErrors(/Failed to load resource/, /Error fetching comparable/);
    const answerWith = (Title: string, options = {}) => {
      const place = { Latitude: 40.9887, Longtitude: 29.0365 };
      const Data = Array.from({ length: 40 }, (_, at) => ({ TavorinId: `${Title}${at}`, Title, ...(at ? {} : place) }));
      sandbox.answer(SEARCH, { Data, ItemCount: 200, TotalCount: 200 }, options);
    };
    answerWith('Near', { times: 1 });
    sandbox.fail(SEARCH, 500, { times: 1 });
    answerWith('Near', { times: 1 });
    answerWith('Between', { times: 1 });
    answerWith('Wanted');
    await openComparables(app);
    const pin = (name: string) => mainMap(page).getByRole('button', { name });
    await expect(pin('Near')).toBeVisible();

    const search = page.getByTestId('analysis').getByRole('searchbox');
    await search.fill('wanted');
    const retry = page.getByRole('button', { name: 'Try Again' });
    await expect(retry).toBeVisible();
    await expect(page.getByText(/couldn't find/)).toHaveCount(0);
    expect(searches(sandbox)).toHaveLength(2);
    await retry.click();
    await expect(listingCards(analysisList(page)).first()).toContainText('Wanted');
    await expect(pin('Wanted')).toBeVisible();
    await expect(pin('Between').or(pin('Near'))).toHaveCount(0);
    expect(
      searches(sandbox)
        .map(({ ActivePageNumber }) => ActivePageNumber)
        .join(''),
    ).toBe('1212345');

    await search.fill('');
    await expect(pin('Near')).toBeVisible();
    await expect(pin('Wanted')).toHaveCount(0);
  });

  test('a drawn polygon is searched in place of the circle, and its corners may lie on the pins', async ({
    app,
    page,
    sandbox,
  }) => {
    await openComparables(app, { as: sampleAccounts.owner });
    const pins = mainMap(page).getByRole('button', { name: /Satılık/ });
    await expect(pins.first()).toBeVisible();
    await cameraAtRest(page);
    const { x, y, width, height } = await boxOf(pins.last());
    const pencil = mainMap(page).getByRole('button', { name: 'Draw an area' });
    await pencil.click();
    await page.mouse.click(x + width / 2, y + height / 2);
    await expect(mainMap(page).getByRole('button', { name: 'Corner 1' })).toBeVisible();
    await pencil.click();

    await drawTriangle(page);
    await expect
      .poll(() => searches(sandbox).at(-1))
      .toMatchObject({ Level: '4', Wkt: expect.stringMatching(/^POLYGON\(\(/), Radius: '150' });
    await expect(listingCards(analysisList(page)).first()).toBeVisible();
    await cameraAtRest(page);
    await pins.last().click();
    await expect(listingCards(mainMap(page))).toBeVisible();
    await tapMap(page, 0.5, 0.8);
    await expect(listingCards(mainMap(page))).toHaveCount(0);
    await expect(mainMap(page).getByRole('button', { name: /^Corner/ })).toHaveCount(3);
  });
});

test('the title search ignores accents, a source narrows, and only a refresh passes the cache', async ({
  app,
  page,
  sandbox,
}) => {
  await openComparables(app);
  const all = analysisTab(page, /^All [1-9]/);
  const counts = await all.textContent();

  const search = page.getByTestId('analysis').getByRole('searchbox');
  await search.fill('CAFERAGA');
  await expect(listingCards(page).filter({ visible: true, hasNotText: /^.*Caferağa .*Satılık/ })).toHaveCount(0);
  await expect(listingCards(page).first()).toBeVisible();
  await search.fill('no such title');
  await expect(listingCards(page)).toHaveCount(0);
  await search.fill('');

  await analysisTab(page, /^By Agent/).click();
  await expect.poll(() => searches(sandbox).map(({ FromWhoInt }) => FromWhoInt)).toEqual(['', '2']);
  await all.click();
  await expect(listingCards(page).first()).toBeVisible();
  expect(searches(sandbox)).toHaveLength(2);

  await pullToRefresh(page);
  await expect.poll(() => searches(sandbox)).toHaveLength(3);
  await expect(all).toHaveText(counts ?? '');
});

test('the filter is reshaped by kind, applied on confirming, and erased to its first state', async ({
  app,
  page,
  sandbox,
}) => {
  await openComparables(app);
  await filterButton(page).click();
  const modal = page.getByRole('dialog', { name: 'Filter' }).first();
  const eraser = modal.getByRole('button', { name: 'Clear' });
  await expect(selectField(modal, 'Room')).toBeEnabled();
  await expect(eraser).toHaveCount(0);

  await chooseOptions(modal, 'Room', ['2+1', '3+1']);
  await applyFilter(page);
  await expect.poll(() => searches(sandbox).at(-1)).toMatchObject({ Rooms: '2v1,3v1' });

  await filterButton(page).click();
  await eraser.click();
  await chooseOption(modal, 'Real Estate', 'Land/Plot');
  await expect(selectField(modal, 'Age')).toHaveCount(0);
  await applyFilter(page);
  await expect.poll(() => searches(sandbox).at(-1)).toMatchObject({ PropertyCategory: '3', PropertyType: '5' });
  expect(searches(sandbox).at(-1)).not.toHaveProperty('Rooms');
});

test('what was chosen stays the next day, whose listings show, but not in another currency', async ({
  app,
  page,
  sandbox,
}) => {
  await openComparables(app);
  await filterButton(page).click();
  await chooseOptions(topWindow(page), 'Room', ['2+1']);
  await applyFilter(page);
  await expect.poll(() => searches(sandbox).at(-1)).toMatchObject({ Rooms: '2v1' });

  const EndDate = dayjs(searches(sandbox).at(-1)?.EndDate).add(1, 'day').format('YYYY-MM-DD');
  await page.clock.setSystemTime(Date.now() + 24 * 60 * 60_000);
  await returnToForeground(page);
  await expect.poll(() => searches(sandbox).at(-1)).toMatchObject({ EndDate, Rooms: '2v1' });

  await page.getByTestId('analysis').getByRole('button', { name: 'Currency' }).click();
  await page.getByText('$ USD').click();
  await expect.poll(() => searches(sandbox).at(-1)).toMatchObject({ CurrencyId: '2', EndDate });
  expect(searches(sandbox).at(-1)).not.toHaveProperty('Rooms');
});

test("opened with Home's wishes, the filter outlasts a look at a listing", async ({ app, page, sandbox }) => {
  await openComparables(app);
  await showScreen(page, { screen: 'Analysis', params: { homeListingActive: true, homeStartDate: '2024-02-03' } });
  await filterButton(page).click();
  const modal = page.getByRole('dialog', { name: 'Filter' }).first();
  await expect(selectField(modal, 'Room')).toBeEnabled();
  await expect(modal.getByRole('button', { name: 'Clear' })).toHaveCount(0);
  await chooseOptions(modal, 'Room', ['2+1', '3+1']);
  await applyFilter(page);
  const chosen = { Rooms: '2v1,3v1', StartDate: '2024-02-03' };
  await expect.poll(() => searches(sandbox).at(-1)).toMatchObject(chosen);

  await listingCards(page).first().click();
  await expect(listingPage(page)).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await filterButton(page).click();
  await expect(selectField(modal, 'Room')).toContainText('2+1');
});

test('swiping selects cards for sharing, and a tap opens one as a comparable', async ({ app, page, device }) => {
  await openComparables(app, { as: sampleAccounts.agent });
  const [first, second] = [listingCards(page).nth(0), listingCards(page).nth(1)];

  await pressCardAction(first, 'Share');
  await pressCardAction(second, 'Share');
  await expect(page.getByRole('toolbar', { name: '2 Selected' })).toBeVisible();
  await pressCardAction(first, 'Selected');

  const selection = page.getByRole('toolbar', { name: '1 Selected' });
  await selection.getByRole('button', { name: 'Share' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await selection.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('toolbar')).toHaveCount(0);

  await second.click();
  await expect(listingPage(page)).toBeVisible();
  expect((await device.callsTo('analytics.logEvent')).flat()).not.toContain('invesment_detail');
});
