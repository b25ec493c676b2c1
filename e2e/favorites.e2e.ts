import { sampleListing } from '@sandbox/data/listings';
import type { Sandbox } from '@sandbox/index';
import { favoritesStore } from '@sandbox/routes/favorites';
import { expect, sampleAccounts, test } from './support/fixtures';
import { openDrawer, returnToForeground } from './support/frame';
import { listingLink } from './support/listings';

const { admin, owner } = sampleAccounts;

/** The listings of all lists are read at once, so a single failure could fall on another list than the one on show. */
const onlyFirstList = (sandbox: Sandbox) => sandbox.state(favoritesStore)[owner.id]?.splice(1);

test('the favourites mark their best figures, convert with the currency and compare side by side', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  onlyFirstList(sandbox);
  sandbox.fail('/ComparableSearch/SearchDetail', 502, { times: 1 });
  await app.open({ as: owner });
  await (await openDrawer(page)).getByRole('button', { name: 'Favorites' }).click();
  const cards = page.getByTestId('favorite-card').filter({ visible: true });
  await expect(cards).toHaveCount(2);
  await page.getByRole('button', { name: 'Try Again' }).click();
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

  // The user leaves before the answer, which must not close the screen beneath.
  const answer = sandbox.fail('/Investment/DeleteFromFavorite', 'stall');
  await removeFirst();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  const reread = page.waitForResponse(/GetFavoriteList$/);
  answer();
  await reread;
  await expect(page.getByRole('tab', { name: 'My Favorites (1)' })).toBeVisible();
  expect(sandbox.state(favoritesStore)[owner.id]?.[0]?.Comparables).toHaveLength(1);
});

test('what was saved elsewhere joins the cards at a comeback, and covers them with no loader', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: owner });
  await (await openDrawer(page)).getByRole('button', { name: 'Favorites' }).click();
  const cards = page.getByTestId('favorite-card').filter({ visible: true });
  await expect(cards).toHaveCount(3);

  const answer = sandbox.fail('/ComparableSearch/SearchDetail', 'stall');
  sandbox.state(favoritesStore)[owner.id]?.[0]?.Comparables.push(String(sampleListing().id));
  await page.clock.setSystemTime(Date.now() + 5 * 60_000);
  const asked = page.waitForRequest(/SearchDetail/);
  await returnToForeground(page);
  await asked;
  await expect(cards).toHaveCount(3);
  answer();
  await expect(page.getByRole('tab', { name: 'My Favorites (4)' })).toBeVisible();
});

test("favourites that were left open show the next day's prices, and what cannot be read keeps its card until then", async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const detail = '/ComparableSearch/SearchDetail';
  await app.open({ as: owner });
  const read = page.waitForResponse(/SearchDetail/);
  await (await openDrawer(page)).getByRole('button', { name: 'Favorites' }).click();
  const listing = await (await read).json();
  const cards = page.getByTestId('favorite-card').filter({ visible: true });
  await expect(cards).toHaveCount(3);

  const mend = sandbox.fail(detail, 502);
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await returnToForeground(page);
  await expect.poll(() => sandbox.requestsTo(detail).at(-1)?.status).toBe(502);
  await expect(cards).toHaveCount(3);

  mend();
  sandbox.answer(detail, { ...listing, RealtyPrice: 9_876_543 });
  await page.clock.setSystemTime(Date.now() + 86_400_000 + 5 * 60_000);
  await returnToForeground(page);
  await expect(cards.first()).toContainText('9,876,543 ₺');
  await expect(page.getByRole('button', { name: 'Try Again' })).toHaveCount(0, { timeout: 1 });
});

test('a listing that is no longer on offer has no card, and its list does not count it', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  onlyFirstList(sandbox);
  sandbox.fail('/ComparableSearch/SearchDetail', 404, { times: 1 });
  await app.open({ as: owner });
  await (await openDrawer(page)).getByRole('button', { name: 'Favorites' }).click();
  await expect(page.getByRole('tab', { name: 'My Favorites (2)' })).toBeVisible();
  await expect(page.getByTestId('favorite-card').filter({ visible: true })).toHaveCount(2);
});

test('two lists tapped in a row both take the listing, and a tap on its heart takes it out of neither', async ({
  app,
  page,
  sandbox,
}) => {
  await page.clock.install();
  const listing = sampleListing();
  const row = (name: string) => page.getByRole('checkbox', { name, exact: true });
  const lists = () => sandbox.state(favoritesStore)[owner.id]?.map(({ Comparables }) => Comparables);
  await app.open({ as: owner, link: listingLink(listing) });
  await page.getByRole('button', { name: 'Add Favorite' }).click();

  const answer = sandbox.fail('/Investment/AddFavorite', 'stall');
  await row('My Favorites').click();
  await page.clock.runFor(6000);
  await row('Near the sea').click();
  await page.clock.runFor(5000);
  await expect(row('My Favorites')).toBeEnabled();
  await expect(row('Near the sea')).toHaveAttribute('aria-busy', 'true');
  answer();
  const holding = expect.arrayContaining([String(listing.id)]);
  await expect.poll(lists).toEqual([holding, holding]);

  const close = () => page.getByRole('dialog', { name: 'Add Favorite' }).getByRole('button', { name: 'Close' }).click();
  await close();
  await page.getByRole('button', { name: 'Remove Favorite' }).click();
  await expect(row('My Favorites')).toBeChecked();
  await row('Near the sea').click();
  await expect.poll(lists).toEqual([holding, expect.not.arrayContaining([String(listing.id)])]);
  await close();
  await page.getByRole('button', { name: 'Remove Favorite' }).click();
  await expect(page.getByRole('button', { name: 'Add Favorite' })).toBeVisible();
});

test('a list that was just made opens with its tab in sight', async ({ app, page }) => {
  await app.open({ as: owner, link: listingLink(sampleListing()) });
  await page.getByRole('button', { name: 'Add Favorite' }).click();
  await page.getByRole('dialog', { name: 'Add Favorite' }).getByRole('button', { name: 'New List' }).click();
  await page.getByRole('textbox', { name: 'List Name' }).fill('For my brother');
  await page.getByRole('textbox', { name: 'List Name' }).press('Enter');
  await page.getByRole('checkbox', { name: 'For my brother' }).click();
  await page.getByRole('button', { name: 'View: For my brother' }).click();
  await expect(page.getByRole('tab', { name: 'For my brother (1)', selected: true })).toBeInViewport({ ratio: 1 });
});

test('a first heart opens the list sheet; lists are named uniquely, renamed, deleted and viewed', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 500/, /addToFavorite/);
  const listing = sampleListing();
  const lists = () => sandbox.state(favoritesStore)[admin.id];
  const row = (name: string) => page.getByRole('checkbox', { name, exact: true });
  await app.open({ as: admin, link: listingLink(listing) });

  // The second half of a double tap must not close the sheet.
  await page.getByRole('button', { name: 'Add Favorite' }).dblclick({ delay: 60 });
  await row('My Favorites').click();
  await expect(row('My Favorites')).toBeChecked();
  await expect.poll(lists).toMatchObject([{ IsDefault: true, Comparables: [String(listing.id)] }]);

  const confirm = page.getByRole('dialog', { name: 'New List' }).getByRole('button', { name: 'Ok' });
  const nameField = page.getByRole('textbox', { name: 'List Name' });
  async function nameNewList(name: string) {
    await page.getByRole('dialog', { name: 'Add Favorite' }).getByRole('button', { name: 'New List' }).click();
    await nameField.fill(name);
  }
  await nameNewList('Seaside');
  await confirm.click();
  await expect(row('Seaside')).toBeVisible();

  // A refusal undoes the change.
  sandbox.fail('/Investment/AddFavorite', 500, { times: 1 });
  await row('Seaside').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(row('Seaside')).not.toBeChecked();

  await nameNewList('SEASIDE');
  await expect(confirm).toBeDisabled();
  await nameField.press('Enter');
  await expect(page.getByText(/already exists/)).toBeVisible();
  await page.getByRole('dialog', { name: 'New List' }).getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Edit: Seaside' }).click();
  await nameField.fill('Harbour');
  await nameField.press('Enter');
  await expect(row('Harbour')).toBeVisible();
  expect(lists()).toMatchObject([{ IsDefault: true }, { Name: 'Harbour', Comparables: [] }]);

  await page.getByRole('button', { name: 'Delete: Harbour' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Delete: Harbour' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'View: My Favorites' }).click();
  await expect(page.getByRole('tab', { name: /\(\d+\)$/ })).toHaveText([/My Favorites \(1\)/]);
  await expect(page.getByTestId('favorite-card')).toContainText(listing.title);
});
