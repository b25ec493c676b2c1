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

  const cards = page.getByTestId('favorite-card').filter({ visible: true });
  await loaded.first().click();
  await cards.first().getByRole('button', { name: 'Compare' }).waitFor();
  report({ name: 'Favourites: a list of 50, mounted', value: await cards.count(), unit: 'cards', atMost: 5 });

  await cards.first().getByRole('button', { name: 'Compare' }).click();
  const compared = page.getByTestId('compared-column').getByTestId('favorite-card');
  await expect(compared.nth(1)).toBeAttached();
  report({ name: 'Favourites: 49 compared, mounted', value: await compared.count(), unit: 'cards', atMost: 8 });
});
