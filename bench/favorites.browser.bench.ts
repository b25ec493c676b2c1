import { expect, sampleAccounts, test } from '../e2e/support/fixtures';
import { openDrawer } from '../e2e/support/frame';
import { favoritesStore } from '../sandbox/routes/favorites';
import { report } from './support/report';

test('ten lists of 50', async ({ app, page, sandbox }) => {
  const idsOf = (list: number) => Array.from({ length: 50 }, (_, index) => String(list * 100 + index + 1));
  sandbox.state(favoritesStore)[sampleAccounts.owner.id] = Array.from({ length: 10 }, (_, list) => ({
    Id: list + 1,
    Name: `List${list}`,
    IsDefault: false,
    Comparables: idsOf(list),
  }));
  sandbox.fail('/ComparableSearch/SearchDetail', 'stall', { times: 1 });
  sandbox.answer('/ComparableSearch/SearchDetail', { TavorinId: 1, Title: 'Flat', RealtyPrice: 1000 });
  await app.open({ as: sampleAccounts.owner });
  await (await openDrawer(page)).getByRole('button', { name: 'Favorites' }).click();

  const loaded = page.getByRole('tab', { name: /\(50\)$/ });
  await expect.poll(() => loaded.count()).toBeGreaterThanOrEqual(9);
  report({
    name: 'Favourites: ten lists of 50 with one stalled request, lists held up',
    value: 10 - (await loaded.count()),
    unit: 'lists',
    atMost: 1,
  });
});
