import { favoritesStore } from '@sandbox/routes/favorites';
import { expect, sampleAccounts, test } from './support/fixtures';
import { openDrawer } from './support/frame';

const { owner } = sampleAccounts;

test('the favourites mark their best figures, convert with the currency and compare side by side', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: owner });
  await (await openDrawer(page)).getByRole('button', { name: 'Favorites' }).click();
  const cards = page.getByTestId('favorite-card').filter({ visible: true });
  await expect(cards).toHaveCount(3);
  await expect(page.getByTestId('best-Price')).toHaveCount(1);

  await page.getByRole('button', { name: 'Currency' }).filter({ visible: true }).click();
  await page.getByText('$ USD').click();
  await expect(cards.first()).toContainText(/[\d,]+ \$\/m²/);

  await cards.first().getByRole('button', { name: 'Compare' }).click();
  const selected = page.getByTestId('selected-column').getByRole('link');
  const title = await selected.getAttribute('aria-label');
  await expect(page.getByText('Compared (2)')).toBeVisible();

  const removeFirst = async () => {
    await page.getByTestId('compared-column').getByRole('button', { name: 'Remove' }).first().click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Remove' }).click();
  };
  await removeFirst();
  await expect(page.getByText('Compared (1)')).toBeVisible();
  await expect(selected).toHaveAttribute('aria-label', title ?? '');

  await removeFirst();
  await expect(page.getByRole('tab', { name: 'My Favorites (1)' })).toBeVisible();
  expect(sandbox.state(favoritesStore)[owner.id]?.[0]?.Comparables).toHaveLength(1);
});
