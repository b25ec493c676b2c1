import { listingRow } from '@sandbox/data/listings';
import { openAlerts, seedMatches } from '../e2e/support/alerts';
import { chooseOption } from '../e2e/support/controls';
import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { listingCards } from '../e2e/support/listings';
import { report } from './support/report';

test('2,000 matches sort and search without mounting them all', async ({ app, page, sandbox }) => {
  const { Name, listings } = seedMatches(sandbox, sampleAccounts.agent.id, 2000);
  const Data = listings.map((listing) => listingRow(sandbox.settings, listing));
  expect(Data).toHaveLength(2000);
  sandbox.answer('/alertfilter/GetAlertMatches', { Data, ItemCount: Data.length });
  await openAlerts(app, { as: sampleAccounts.agent });
  await page.getByRole('button', { name: Name }).click();

  let most = 0;
  async function countOnceShown(title = '') {
    await expect(listingCards(page).filter({ hasText: title }).first()).toBeInViewport();
    most = Math.max(most, await listingCards(page).count());
  }
  await countOnceShown(listings[0]?.title);
  await chooseOption(page, 'Sort', 'Highest');
  await countOnceShown([...listings].sort((a, b) => b.price - a.price)[0]?.title);
  const last = listings.at(-1)?.title ?? '';
  await page.getByRole('searchbox').last().fill(last);
  await countOnceShown(last);

  report({ name: 'Alerts: 2,000 matches sorted and searched, most mounted', value: most, unit: 'cards', atMost: 30 });
});
