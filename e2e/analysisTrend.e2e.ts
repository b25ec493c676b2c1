import type { Page } from '@playwright/test';
import { ratesOf } from '@sandbox/data/currencyRates';
import { pricePerSquareMetre } from '@sandbox/data/prices';
import { Level, samplePlace } from '@sandbox/geography';
import type { Sandbox } from '@sandbox/index';
import dayjs from 'dayjs';
import {
  analysisList,
  analysisTab,
  chartReadOut,
  lineChart,
  openAnalysis,
  pullToRefresh,
  scrubTo,
} from './support/analysis';
import { chooseOption, selectField, setNumber, slideTo, topWindow } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, returnToForeground, storedTrail } from './support/frame';
import { drawTriangle, legend, openMap, region, startAt } from './support/map';

const NO_DATA = /couldn't find enough data/;

const trendQueries = (sandbox: Sandbox) => sandbox.requestsTo('/dynamictrend').map(({ query }) => query);
const lastQuery = (sandbox: Sandbox) => expect.poll(() => trendQueries(sandbox).at(-1));
const openFilter = (page: Page) => page.getByRole('button', { name: 'Filter' }).click();
const applyFilter = (page: Page) => topWindow(page).getByRole('button', { name: 'Ok' }).click();
const eraser = (page: Page) => topWindow(page).getByRole('button', { name: 'Clear' });

/** Kadıköy's unit price as the chart should show it: in euros, at the rate of its own month. */
function eurosPerMetre(monthsAgo: number) {
  const lira = pricePerSquareMetre(samplePlace('kadikoy', Level.County), { monthsAgo });
  return `${Math.round(lira / ratesOf(monthsAgo).eur).toLocaleString('en-US')} €/m²`;
}

test('one request draws a county, and serves the tables and the map', async ({ app, page, sandbox, device }) => {
  await openAnalysis(app, 'kadikoy');
  await expect(chartReadOut(page)).toContainText(eurosPerMetre(1));

  const rangeRow = page.getByTestId('exchange-rates').getByRole('listitem').first();
  const range = await rangeRow.innerText();
  const lift = await scrubTo(lineChart(page), 0);
  await expect(chartReadOut(page)).toContainText(eurosPerMetre(25));
  await expect(rangeRow).not.toHaveText(range, { useInnerText: true });
  await lift();
  await expect(chartReadOut(page)).toContainText(eurosPerMetre(1));

  await chooseOption(page, 'Analysis', 'TRY/EUR');
  await expect(page.getByTestId('exchange-rates')).toContainText('Today45.00');

  await analysisTab(page, 'Annual Changes').click();
  await expect(chartReadOut(page)).toHaveText(/^[^%]+%[^%]+$/);
  await analysisTab(page, 'Yield').click();
  await expect(chartReadOut(page)).toContainText(/\d\.\d%/);
  expect(await device.stored('trendKey')).toBe('Yield');

  for (const [subTab, text] of [
    ['Average', 'Residential For Sale Averages'],
    ['Change', 'Annual Change'],
    ['Breakdown', '2+1'],
    ['Stocks', 'Marketing Duration'],
  ] as const) {
    await analysisTab(page, subTab).click();
    await expect(analysisList(page)).toContainText(text);
  }
  expect(trendQueries(sandbox)).toHaveLength(1);
  expect(await device.callsTo('pushPlatform.sendDeviceEvent')).toEqual([
    ['analysis_tab', expect.objectContaining({ active_tab: 'trend', county_name: 'Kadıköy', district_name: '' })],
  ]);

  await openMap(page);
  await expect(legend(page)).toContainText('Annual Gross Yields');
  await expect(region(page, 'Caferağa').first()).toHaveAttribute('aria-label', /\(\d\.\d\d %\)$/);
});

test('on the first of a month, a trend that was left open is read again, so that no forecast passes for a price', async ({
  app,
  page,
  sandbox,
}) => {
  await openAnalysis(app, 'kadikoy');
  await expect(chartReadOut(page)).toContainText(eurosPerMetre(1));
  const [first] = trendQueries(sandbox);

  await page.clock.setSystemTime(dayjs().add(1, 'month').date(1).hour(9).valueOf());
  await returnToForeground(page);
  await expect.poll(() => trendQueries(sandbox)).toEqual([first, first]);
  await expect(chartReadOut(page)).toBeVisible();
});

test('names in the tables lead down from the world', async ({ app, page, device }) => {
  await app.open(startAt());
  await mainTab(page, 'Analysis').click();
  await expect(analysisTab(page, 'Countries')).toHaveAttribute('aria-selected', 'true');
  await expect(analysisTab(page, 'Census')).toHaveCount(0);
  await analysisList(page).getByRole('button', { name: 'Annual Change' }).click();
  await analysisList(page).getByRole('link').first().click();
  await expect.poll(() => storedTrail(device)).toHaveLength(2);
  await expect(chartReadOut(page)).toBeVisible();

  await device.emit('link', 'tavorin://en/analysis/turkey/istanbul/index/for-sale/house');
  await expect(page.getByText('İstanbul').first()).toBeVisible();
  await analysisTab(page, 'Stocks').click();
  await page.getByRole('link', { name: 'Kadıköy' }).click();
  await page.getByRole('link', { name: 'Caferağa' }).click();
  await expect(analysisTab(page, 'Trend')).toHaveAttribute('aria-selected', 'true');
  expect((await storedTrail(device)).slice(2)).toEqual(['İstanbul', 'Kadıköy', 'Caferağa']);
});

test('a failed refresh keeps the figures; a failure after a move does not', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/502/);
  await openAnalysis(app, 'istanbul');
  await analysisTab(page, 'Change').click();
  await expect(page.getByRole('link', { name: 'Kadıköy' })).toBeVisible();

  sandbox.fail('/dynamictrend', 502);
  await pullToRefresh(page);
  await expect.poll(() => trendQueries(sandbox)).toHaveLength(2);
  await expect(page.getByTestId('pull-to-refresh')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();

  await page.getByRole('link', { name: 'Kadıköy' }).click();
  await expect.poll(() => trendQueries(sandbox)).toHaveLength(3);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(analysisList(page).getByRole('link').or(page.getByText(NO_DATA))).toHaveCount(0);
});

test('the filter narrows the query, and its eraser knows each kind', async ({ app, page, sandbox }) => {
  await openAnalysis(app, 'point');
  await lastQuery(sandbox).toMatchObject({ Level: '0', Radius: '500', PropertyCategory: '1', PropertyType: '4' });

  await openFilter(page);
  await expect(selectField(page, 'Category')).toBeVisible();
  await expect(eraser(page)).toHaveCount(0);
  await chooseOption(page, 'Category', 'Condo');
  await slideTo(page, 'Radius', 1);
  await applyFilter(page);
  await lastQuery(sandbox).toMatchObject({ Radius: '15000', PropertyType: '1' });
  await expect(chartReadOut(page)).toContainText('Condo For Sale');
  await page.getByTestId('analysis').getByRole('button', { name: 'Currency' }).click();
  await page.getByText('$ USD').click();
  await expect(chartReadOut(page)).toContainText('$');
  await expect(chartReadOut(page)).toContainText('Residential For Sale');

  await analysisTab(page, 'Commercial').click();
  await openFilter(page);
  await chooseOption(page, 'Category', 'Warehouse');
  await expect(selectField(page, 'Age')).toHaveCount(0);
  await eraser(page).click();
  await expect(selectField(page, 'Age')).toBeVisible();
  await applyFilter(page);
  await expect(chartReadOut(page)).toContainText('Commercial For Sale');
  await lastQuery(sandbox).toMatchObject({ PropertyCategory: '2', PropertyType: '5', Rooms: '4' });
});

test('in Spain the filter chooses rent, and there is only housing', async ({ app, page, sandbox }) => {
  await app.open({ link: 'tavorin://en/analysis/espana/madrid/index/for-sale/plot' });
  await expect(chartReadOut(page)).toContainText('Residential For Sale');
  await expect(analysisTab(page, 'Plot')).toHaveCount(0);
  await expect(analysisTab(page, 'Sales')).toHaveCount(0);

  await openFilter(page);
  await chooseOption(page, 'Type', 'For Rent');
  await applyFilter(page);
  await expect(chartReadOut(page)).toContainText('Residential For Rent');
  await lastQuery(sandbox).toMatchObject({ PropertyCategory: '1', PropertyType: '4' });

  await analysisTab(page, 'Census').click();
  await analysisTab(page, 'Index').click();
  await expect(chartReadOut(page)).toContainText('Residential For Rent');
  await page.getByRole('button', { name: 'One level up' }).click();
  await lastQuery(sandbox).toMatchObject({ Level: '9' });
  await expect(chartReadOut(page)).toContainText('Residential For Rent');
});

test('investment scores follow the budget, and sales the finger', async ({ app, page, sandbox }) => {
  await openAnalysis(app, 'kadikoy');
  await analysisTab(page, 'Investment').click();
  await expect(page.getByRole('heading', { name: 'Kadıköy County Investment Score' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Caferağa' })).toBeAttached();

  await openFilter(page);
  await setNumber(page, 'Budget (€)', 100_000);
  await applyFilter(page);
  await expect(page.getByText('Residential - Budget 100,000 €')).toBeVisible();
  expect(sandbox.requestsTo('/investment').at(-1)?.query).toMatchObject({ Budget: '4500000', CurrencyId: '1' });

  await analysisTab(page, 'Sales').click();
  const lift = await scrubTo(lineChart(page), 3 / 9);
  await expect(page.getByRole('heading', { name: '2017' })).toBeVisible();
  await lift();
  await expect(page.getByRole('heading', { name: '2023' })).toBeVisible();
  await page.getByRole('checkbox', { name: /^Cash Main/ }).click();
  await expect(lineChart(page).locator('path')).toHaveCount(3);
});

test('a polygon drawn on the map is asked about at once', async ({ app, page, sandbox }) => {
  await openAnalysis(app, 'kadikoy', { as: sampleAccounts.owner });
  await expect(chartReadOut(page)).toBeVisible();
  await openMap(page);
  await drawTriangle(page);
  await lastQuery(sandbox).toMatchObject({ Level: '4', Wkt: expect.stringMatching(/^POLYGON\(\(/) });
  await expect(page.getByTestId('drawing-banner').getByRole('button', { name: 'OK' })).toBeEnabled();
});
