import { chartReadOut, lineChart, openAnalysis, scrubTo } from '../e2e/support/analysis';
import { expect, test } from '../e2e/support/fixtures';
import { watchRenders } from './support/renders';
import { report } from './support/report';

/** None of these shows the month under the finger. */
const STILL = ['Analysis', 'StickyHeader', 'Trend', 'TrendChart', 'MeasuredTabs', 'Lines', 'PeriodBar', 'CurrencyCard'];

test('renders while scrubbing', async ({ app, page }) => {
  const rendersDuring = await watchRenders(page);
  await openAnalysis(app, 'kadikoy');
  await page.getByRole('radio', { name: '5Y' }).click();
  await expect(chartReadOut(page)).toBeVisible();
  expect(await page.evaluate(() => Object.keys(renderCounts))).toEqual(expect.arrayContaining(STILL));
  // The device's position comes late, and renders all of them once more.
  await expect.poll(() => rendersDuring(() => page.waitForTimeout(2000))).toEqual({});

  const counts = await rendersDuring(async () => {
    for (const share of [0, 1, 0.2, 0.8]) await (await scrubTo(lineChart(page), share))();
  });
  report({ name: 'Trend: scrubbing, renders of the read-out', value: counts.TrendReadOut ?? 0, unit: 'renders' });
  report({
    name: 'Trend: scrubbing, renders of the screen, its bars and the lines',
    value: STILL.reduce((sum, name) => sum + (counts[name] ?? 0), 0),
    unit: 'renders',
    atMost: 0,
  });
});
