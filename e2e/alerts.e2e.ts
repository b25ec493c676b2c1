import { alertsStore, ringingAlertOf } from '@sandbox/data/alerts';
import { alertCard, alertCards, goToAlertStep, openAlerts, pressAlertAction, seedMatches } from './support/alerts';
import { dayFromToday, instantOf } from './support/calendar';
import { contactsAllowed } from './support/contacts';
import { chooseOption } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { openDrawer, returnToForeground } from './support/frame';
import { dragBy } from './support/gestures';
import { listingCards, pressCardAction, scrollUntil } from './support/listings';
import { startAt } from './support/map';

const { agent, owner } = sampleAccounts;
const MATCHES = '/alertfilter/GetAlertMatches';

test('switching an alert off asks first; it can be switched on again and deleted', async ({ app, page, sandbox }) => {
  await openAlerts(app, { as: agent });
  await expect(alertCards(page)).toHaveCount(4);
  const card = alertCard(page, ringingAlertOf(agent.id).Name);
  const question = page.getByRole('alertdialog');
  await expect(card).toContainText(/3\s*B \| Ahmet Demir/);

  await pressAlertAction(card, 'Disable');
  await question.getByRole('button', { name: 'Cancel' }).click();
  expect(sandbox.requestsTo('/alert', 'POST')).toEqual([]);
  await card.getByRole('button', { name: 'Disable', exact: true }).click();
  await question.getByRole('button', { name: 'Disable' }).click();
  await expect(card).toContainText('Disabled');

  await pressAlertAction(card, 'Enable');
  await expect(page.getByText('Please wait for a while before changing state.')).toBeVisible();
  for (const alert of sandbox.state(alertsStore).alerts) alert.lockedUntil = undefined;
  await pressAlertAction(card, 'Enable');
  await expect(card).toContainText('Enabled');

  // Another device has switched it off since the list was read.
  const switches = sandbox.requestsTo('/alert', 'POST').length;
  for (const alert of sandbox.state(alertsStore).alerts) alert.IsActive = false;
  await pressAlertAction(card, 'Disable');
  await question.getByRole('button', { name: 'Disable' }).click();
  await expect(card).toContainText('Disabled');
  expect(sandbox.requestsTo('/alert', 'POST')).toHaveLength(switches);

  await pressAlertAction(card, 'Delete');
  await expect(alertCards(page)).toHaveCount(3);
});

test('an alert whose deletion is not confirmed goes from the list only if the service has deleted it', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  await openAlerts(app, { as: agent });
  await expect(alertCards(page)).toHaveCount(4);
  const card = alertCard(page, ringingAlertOf(agent.id).Name);
  sandbox.fail('/alert', 502, { method: 'DELETE', times: 1 });
  const answer = sandbox.fail('/alertlist', 502);
  const reads = sandbox.requestsTo('/alertlist').length;
  await pressAlertAction(card, 'Delete');
  await expect.poll(() => sandbox.requestsTo('/alertlist').length).toBeGreaterThan(reads);
  await expect(alertCards(page)).toHaveCount(4);

  answer();
  sandbox.fail('/alert', 'lost', { method: 'DELETE', times: 1 });
  await pressAlertAction(card, 'Delete');
  await expect(alertCards(page)).toHaveCount(3);
});

test('the pill and the search narrow the list, and a work region cannot be edited', async ({ app, page }) => {
  await openAlerts(app, { as: agent, ...startAt() });
  await expect(alertCards(page)).toHaveCount(5);
  await page.getByRole('tab', { name: 'Commercial' }).click();
  await expect(alertCards(page)).toHaveText([/Offices in Beşiktaş/]);
  await page.getByRole('searchbox').fill('WORK');
  await expect(page.getByText("You don't have any alarm set for this region.")).toBeVisible();
  await page.getByRole('tab', { name: 'All' }).click();
  await expect(alertCards(page)).toHaveText([/My Work Region/]);

  await expect(alertCards(page)).not.toContainText(/Edit|Delete/);
  await page.getByRole('button', { name: 'My Work Region' }).click();
  await expect(page.getByRole('heading', { name: 'My Work Region' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Edit' })).toHaveCount(0);
});

test('95 matches load in three pages, a failed one being asked again, and show on the map', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 500/);
  const { Name, listings } = seedMatches(sandbox, owner.id, 95);
  const pagesAsked = () => sandbox.requestsTo(MATCHES).map(({ query }) => query.activepagenumber);
  await app.open({ as: owner });
  await (await openDrawer(page)).getByRole('button', { name: /^Notifications/ }).click();
  await page.getByText('New listings match your alarm.').click();
  await expect(page.getByRole('heading', { name: Name })).toBeVisible();
  await expect(listingCards(page.getByTestId('alert-matches')).first()).toBeVisible();

  sandbox.fail(MATCHES, 500, { times: 1 });
  await scrollUntil(page, () => pagesAsked().length > 1);
  await expect(page.getByTestId('list-footer')).toHaveCount(0);
  await page.getByRole('button', { name: 'Try Again' }).click();
  const height = () => page.getByTestId('alert-matches').evaluate((list) => list.scrollHeight);
  await scrollUntil(page, async () => (await height()) > listings.length * 110);

  await page.getByRole('button', { name: 'Map', exact: true }).last().click();
  await expect(page.locator('.leaflet-marker-icon')).toHaveCount(95);
  expect(pagesAsked()).toEqual(['1', '2', '2', '3']);
});

test('matches are sorted, searched and picked for sharing', async ({ app, page, sandbox }) => {
  const { Name, listings } = seedMatches(sandbox, agent.id, 60);
  const [first, cheapest] = [listings[0], listings.toSorted((a, b) => a.price - b.price)[0]];
  const cardOf = (title = '') => listingCards(page).filter({ hasText: title }).first();
  // The cheapest is on the second page.
  const matchIds = listings.map(({ id }) => id).sort((a, b) => Number(a === cheapest?.id) - Number(b === cheapest?.id));
  const stored = sandbox.state(alertsStore).alerts.find((alert) => alert.Name === Name);
  Object.assign(stored ?? {}, { matchIds });
  await openAlerts(app, { as: agent, device: contactsAllowed });
  await page.getByRole('button', { name: Name }).click();
  await expect(cardOf(first?.title)).toBeInViewport();

  const answerPages = sandbox.fail(MATCHES, 'stall');
  await chooseOption(page, 'Sort', 'Lowest');
  await expect(page.getByRole('combobox', { name: 'Sort' }).getByRole('progressbar')).toBeVisible();
  await expect(cardOf(first?.title)).toBeInViewport();
  answerPages();
  await expect(cardOf(cheapest?.title)).toBeInViewport();
  await dragBy(cardOf(cheapest?.title), 0, 250);
  await expect(cardOf(first?.title)).toBeInViewport();

  await chooseOption(page, 'Sort', 'Lowest');
  await expect(cardOf(cheapest?.title)).toBeInViewport();
  await page.getByRole('searchbox').last().fill('no such title');
  await expect(page.getByText('No results found')).toBeVisible();
  await page.getByRole('searchbox').last().fill('');
  await expect(cardOf(cheapest?.title)).toBeInViewport();

  await pressCardAction(cardOf(cheapest?.title), 'Share');
  const bar = page.getByRole('toolbar', { name: '1 Selected' });
  await bar.getByRole('button', { name: 'Share' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await bar.getByRole('button', { name: 'Cancel' }).click();
  await expect(bar).toHaveCount(0);
  // The pull has asked again, and the end of the selection has not.
  expect(sandbox.requestsTo(MATCHES).map(({ query }) => query.activepagenumber)).toEqual(['1', '2', '1', '2']);
});

test('what was found since shows when an alert is opened again, and nothing covers the cards on coming back', async ({
  app,
  page,
  sandbox,
}) => {
  const { Id, Name } = ringingAlertOf(agent.id);
  const { listings } = seedMatches(sandbox, agent.id, 3);
  const stored = sandbox.state(alertsStore).alerts.find((alert) => alert.Id === Id);
  const matches = listingCards(page.getByTestId('alert-matches'));
  const bell = alertCards(page).getByTestId('ringing-bell');
  const [newest, ...known] = listings.map(({ id }) => id);
  Object.assign(stored ?? {}, { matchIds: known });
  await openAlerts(app, { as: agent });
  await page.getByRole('button', { name: Name }).click();
  await expect(matches).toHaveCount(2);

  const answer = sandbox.fail('/alertlist', 'stall');
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect.poll(() => sandbox.requestsTo('/alertlist').at(-1)?.status).toBeUndefined();
  await expect(alertCards(page)).toHaveCount(4);
  answer();
  await expect(bell).toHaveCount(0);

  Object.assign(stored ?? {}, { matchIds: [newest, ...known], LastFound: true });
  await page.getByRole('button', { name: Name }).click();
  await expect(matches).toHaveCount(3);
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(matches).toHaveCount(0);

  Object.assign(stored ?? {}, { LastFound: true });
  await page.clock.setSystemTime(Date.now() + 5 * 60_000);
  await returnToForeground(page);
  await expect(bell).toBeVisible();
});

test('matches that were left open show what was found overnight', async ({ app, page, sandbox }) => {
  const { Id, Name } = ringingAlertOf(agent.id);
  const { listings } = seedMatches(sandbox, agent.id, 3);
  const stored = sandbox.state(alertsStore).alerts.find((alert) => alert.Id === Id);
  const [newest, ...known] = listings.map(({ id }) => id);
  Object.assign(stored ?? {}, { matchIds: known });
  const matches = listingCards(page.getByTestId('alert-matches'));
  await openAlerts(app, { as: agent });
  await page.getByRole('button', { name: Name }).click();
  await expect(matches).toHaveCount(2);

  Object.assign(stored ?? {}, { matchIds: [newest, ...known] });
  // The cache still holds the old matches.
  await page.clock.setSystemTime(instantOf(dayFromToday(1), '00:01'));
  await returnToForeground(page);
  await expect(matches).toHaveCount(3);
});

test('matches stay through a failed pull, and are read again after a saved edit', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  const { Name } = seedMatches(sandbox, agent.id, 2);
  const matches = listingCards(page.getByTestId('alert-matches'));
  await openAlerts(app, { as: agent });
  await page.getByRole('button', { name: Name }).click();
  await expect(matches).toHaveCount(2);

  sandbox.fail(MATCHES, 502, { times: 1 });
  await dragBy(matches.first(), 0, 250);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(matches).toHaveCount(2);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect.poll(() => sandbox.requestsTo(MATCHES)).toHaveLength(3);

  await page.getByRole('button', { name: 'Edit', exact: true }).last().click();
  await goToAlertStep(page, 5);
  await page.getByRole('textbox', { name: 'Alarm Name' }).fill('By the Ferry');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect.poll(() => sandbox.requestsTo(MATCHES)).toHaveLength(4);
  await expect(page.getByRole('heading', { name: 'By the Ferry' })).toBeVisible();
});
