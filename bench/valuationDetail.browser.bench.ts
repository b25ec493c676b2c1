import { reportsStore } from '@sandbox/data/reports';
import { topWindow } from '../e2e/support/controls';
import { expect, test } from '../e2e/support/fixtures';
import { openValuation, reportCards, showTab } from '../e2e/support/valuationDetail';
import { watchRenders } from './support/renders';
import { report } from './support/report';

test('report polls that change nothing', async ({ app, page, sandbox }) => {
  const rendersDuring = await watchRenders(page);
  sandbox.state(reportsStore).preparationMs = Number.POSITIVE_INFINITY;
  await openValuation(app, sandbox, 'Moda Flat');
  await expect(reportCards(page)).toHaveCount(3);
  async function waitForPolls(count: number) {
    for (let left = count; left > 0; left--) await page.waitForResponse(/tasinmazreport/);
  }

  // The app's own start-up timers run out meanwhile.
  await waitForPolls(14);
  const renders = Object.values(await rendersDuring(() => waitForPolls(10))).reduce((sum, count) => sum + count, 0);
  report({ name: 'Valuation detail: renders during 10 unchanged polls', value: renders, unit: 'renders', atMost: 0 });
});

test('a method with 500 comparables', async ({ app, page, sandbox }) => {
  const { Latitude, Longitude } = await openValuation(app, sandbox, 'Moda Flat');
  const Comparables = Array.from({ length: 500 }, (_, index) => ({
    ...{ PropertyPriceTypeId: 1, AdjustedPrice: 1e7 + index, BrutArea: 100, DistrictName: `District ${index + 1}` },
    ...{ Lat: Number(Latitude) + (index % 25) / 2000, Long: Number(Longitude) + Math.floor(index / 25) / 2000 },
  }));
  sandbox.answer('/comparables', { Comparables });
  await showTab(page, 'Insights');
  await page.getByRole('button', { name: 'Show Comparables' }).first().click();
  await page.getByText('District 1', { exact: true }).waitFor({ state: 'attached' });

  const rows = topWindow(page).getByRole('row');
  let most = 0;
  await rows.nth(2).getByRole('cell').first().hover();
  while ((await page.getByText('District 500', { exact: true }).count()) === 0) {
    await page.mouse.wheel(0, 600);
    most = Math.max(most, await rows.count());
  }
  report({ name: 'Valuation detail: 500 comparables, most mounted', value: most, unit: 'rows', atMost: 90 });
});
