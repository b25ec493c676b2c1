import type { Page } from '@playwright/test';
import { analysisList, analysisTab, type linkedPlaces, openAnalysis } from './support/analysis';
import type { App } from './support/app';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { storedTrail } from './support/frame';
import { drawTriangle, enterRegion, legend, openMap, region, regions } from './support/map';
import { loadingEnds } from './support/screens';

const NO_DATA = /No data found for the region/;

const card = (page: Page, name: string | RegExp) =>
  analysisList(page).getByRole('group', { name, exact: true }).first();

async function openTab(app: App, place: keyof typeof linkedPlaces, tab: 'Census' | 'Election') {
  await openAnalysis(app, place);
  await analysisTab(app.page, tab).click();
}

test('one load shows every demography card, and the map follows the chosen type', async ({ app, page, sandbox }) => {
  await openTab(app, 'kadikoy', 'Census');
  await expect(card(page, 'Population: 468,000 Ppl.')).toBeVisible();

  const cardsByType = {
    'Age Distribution': 'Age Distribution',
    'Marital Status': 'Marriage Rate',
    Education: 'Education Ratio',
    SES: 'A+B / C+D Group',
    Citizenship: 'Citizenship',
    'Property Distribution': /^Expat Residential: \d\.\d\d %$/,
    'Consumption Behavior': /^Saving per Person: [\d.]+ €$/,
    'Commercial Parameters': /^Number of Banks/,
    'E-commerce Behavior': 'Retail Multi Channel E-commerce Market Distribution',
  };
  for (const [type, name] of Object.entries(cardsByType)) {
    await analysisTab(page, type).click();
    await expect(card(page, name)).toBeVisible();
  }
  for (const path of ['/demography/Values', '/fellowcountryman', '/arabiccomparables']) {
    expect(sandbox.requestsTo(path).map(({ query }) => Object.keys(query).join())).toEqual([
      'CityId,CountryId,CountyId,Level',
    ]);
  }

  await openMap(page);
  await expect(legend(page)).toContainText('E-commerce Density');
  await expect(region(page, 'Caferağa')).toHaveAttribute('aria-label', /\(\d+\)$/);
});

test('a region of the table opens on the map, and a failed load there leaves nothing of the last', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  sandbox.fail('/fellowcountryman', 500);
  await openTab(app, 'istanbul', 'Census');
  await analysisTab(page, 'Commercial Parameters').click();
  await expect(analysisList(page).getByRole('link').first()).toHaveText('Adalar');

  sandbox.fail('/demography/Values', 500);
  await analysisList(page).getByRole('link', { name: 'Adalar' }).click();
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect.poll(() => storedTrail(device)).toContain('Adalar');
  await openMap(page);
  await expect(legend(page)).toBeHidden();
});

test("a district does not inherit its county's census, and a polygon has its own", async ({ app, page, sandbox }) => {
  await openAnalysis(app, 'kadikoy', { as: sampleAccounts.owner });
  await analysisTab(page, 'Census').click();
  await expect(card(page, /^Population:/)).toBeVisible();
  await openMap(page);
  await expect(legend(page)).toContainText('Ppl.');
  await enterRegion(page, 'Caferağa');
  await expect(legend(page).filter({ hasText: 'Ppl.' })).toHaveCount(0);

  await drawTriangle(page);
  await expect
    .poll(() => sandbox.requestsTo('/demography/Values').at(-1)?.query)
    .toMatchObject({ Level: '4', Wkt: expect.stringMatching(/^POLYGON\(\(/) });
  await expect(page.getByTestId('drawing-banner').getByRole('button', { name: 'OK' })).toBeEnabled();
});

test('Spain has a census too, with a link to its sources', async ({ app, page }) => {
  await openTab(app, 'madrid', 'Census');
  await expect(card(page, 'Population: 7,002,000 Ppl.')).toBeVisible();
  await page.getByRole('link', { name: /What are our data sources/ }).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /\/en\/nasil/);
});

test('elections list newest first, and the chosen one puts its winners on the map', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await openTab(app, 'istanbul', 'Election');
  await expect(card(page, '2024 Local Election Mayoralty')).toBeVisible();
  const years = (await analysisTab(page, /^20\d\d/).allInnerTexts()).map((title) => Number.parseInt(title, 10));
  expect(years).toEqual([2024, 2024, 2023, 2023, 2023, 2019, 2018, 2017]);

  await analysisTab(page, '2017 Constitutional Referendum').click();
  await expect(card(page, '2017 Constitutional Referendum')).toContainText(/Yes \([\d.]+%\)/);
  expect(sandbox.requestsTo('/election')).toHaveLength(1);
  expect((await device.callsTo('pushPlatform.sendDeviceEvent')).at(-1)).toEqual([
    'analysis_tab',
    expect.objectContaining({ active_tab: 'elections', sub_tab: '2017 Anayasa Referandumu' }),
  ]);

  await openMap(page);
  await expect(region(page, 'Kadıköy')).toHaveAttribute('aria-label', /\((Yes|No)\)$/);
});

test.describe('beside the map', () => {
  test.use(devices.androidTablet);

  test('a region has the colour that its winner or its census has in the chart', async ({ app, page }) => {
    const bars = analysisList(page).getByRole('img', { name: /: [\d,]+/ });
    const coloursOfBars = () =>
      bars.evaluateAll((all) =>
        all.map((bar) => {
          const fills = [...bar.querySelectorAll('*')].map((part) => getComputedStyle(part).backgroundColor);
          const color = fills.find((fill) => fill !== 'rgba(0, 0, 0, 0)') ?? '';
          return [bar.ariaLabel?.split(':')[0], color.match(/\d+/g)?.join()] as const;
        }),
      );
    const coloursOfRegions = () =>
      regions(page).evaluateAll((all) =>
        all.map((path) => {
          const category = path.ariaLabel?.match(/\((.*)\)$/)?.[1];
          return [category, getComputedStyle(path).fill.match(/\d+/g)?.slice(0, 3).join()] as const;
        }),
      );
    const areAlike = async () => {
      const charted = new Map(await coloursOfBars());
      const drawn = await coloursOfRegions();
      return drawn.length > 0 && drawn.every(([category, color]) => color && charted.get(category) === color);
    };

    await openTab(app, 'istanbul', 'Election');
    await expect.poll(areAlike).toBe(true);
    await analysisTab(page, 'Census').click();
    await analysisTab(page, 'Education').click();
    await expect.poll(areAlike).toBe(true);
  });
});

test('elections that could not be read are not taken for none, and their row stops loading', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const mend = sandbox.fail('/election', 500);
  await openTab(app, 'caferaga', 'Election');
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await loadingEnds(page);

  mend();
  sandbox.answer('/election', []);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText(NO_DATA)).toBeVisible();
  await loadingEnds(page);
});
