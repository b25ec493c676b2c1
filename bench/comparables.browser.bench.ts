import { listingRow, listingsAround } from '@sandbox/data/listings';
import { samplePoints } from '@sandbox/index';
import { analysisList } from '../e2e/support/analysis';
import { expect, test } from '../e2e/support/fixtures';
import { listingCards, openComparables } from '../e2e/support/listings';
import { report } from './support/report';

test('200 listing cards stay virtualised inside the analysis screen', async ({ app, page, sandbox }) => {
  const rows = listingsAround(samplePoints.kadikoy, 500).map((listing) => listingRow(sandbox.settings, listing));
  for (let start = 0; start < 200; start += 40) {
    const Data = rows.slice(start, start + 40);
    sandbox.answer('/comparablesearch', { Data, ItemCount: 200, TotalCount: 200 }, { times: 1 });
  }
  await openComparables(app);

  let most = 0;
  await page.mouse.move(150, 500);
  while ((await analysisList(page).evaluate((list) => list.scrollTop)) < 190 * 111) {
    await page.mouse.wheel(0, 700);
    most = Math.max(most, await listingCards(page).count());
  }

  expect(sandbox.requestsTo('/comparablesearch')).toHaveLength(5);
  report({
    name: 'Comparables: 200 listing cards scrolled through, most mounted',
    value: most,
    unit: 'cards',
    atMost: 30,
  });
});
