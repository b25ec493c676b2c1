import type { Locator, Page } from '@playwright/test';
import { sampleListing } from '@sandbox/data/listings';
import type { Sandbox } from '@sandbox/index';
import { openAlerts } from './support/alerts';
import { agendaOf, dayFromToday, eventForm, stripDay } from './support/calendar';
import { contactsAllowed, sheet } from './support/contacts';
import { chooseChip, selectField, topWindow } from './support/controls';
import { hubTab } from './support/crm';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab } from './support/frame';
import { listingLink } from './support/listings';
import { openSearch, searchModal } from './support/search';
import { openSettings, shownButton } from './support/settings';
import { expectValuation, openEditForm } from './support/valuationDetail';
import { editModal, sampleProperty } from './support/valuationEntry';

const openWindows = (page: Page) => page.locator('[aria-modal="true"]').filter({ visible: true });
const blogHeading = (page: Page) => page.getByRole('heading', { name: 'Blog', exact: true });

function pushAbout(sandbox: Sandbox, property: string) {
  const value = JSON.stringify({ PropertyId: sampleProperty(sandbox, property).Id });
  const message = { Id: '1', Key: '130', Value: value };
  return { customParams: Object.entries(message).map(([key, value]) => ({ key, value })) };
}

test('a window gives way to the screen that a link opens, and returns with what was typed in it', async ({
  app,
  page,
  device,
}) => {
  await app.open({ as: sampleAccounts.owner });
  await openSettings(page, 'Account');
  await selectField(page, 'Country code').click();
  const search = topWindow(page).getByRole('searchbox');
  await search.pressSequentially('port');

  await device.emit('link', 'tavorin://en/blog');
  await expect(blogHeading(page)).toBeVisible();
  await expect(openWindows(page)).toHaveCount(0);

  await shownButton(page, 'Back').last().click();
  await expect(search).toHaveValue('port');
  await topWindow(page)
    .getByRole('radio', { name: /Portugal/ })
    .click();
  await expect(openWindows(page)).toHaveCount(0);
  await expect(selectField(page, 'Country code')).toContainText('+351');
});

test('a form over another window gives way with it, and returns with what was typed', async ({ app, page, device }) => {
  await openAlerts(app, { as: sampleAccounts.agent, device: contactsAllowed });
  await shownButton(page, 'Filter').last().click();
  await selectField(page, 'Related Contact').click();
  await shownButton(page, 'Add Contact').last().click();
  const name = topWindow(page).getByRole('textbox', { name: 'Name', exact: true });
  await name.pressSequentially('Nil');

  await device.emit('link', 'tavorin://en/blog');
  await expect(blogHeading(page)).toBeVisible();
  await expect(openWindows(page)).toHaveCount(0);

  await shownButton(page, 'Back').last().click();
  await expect(name).toHaveValue('Nil');
  await shownButton(page, 'Close').last().click();
  await expect(sheet(page, 'Filter')).toBeVisible();
});

test('an app-wide form gives way to a link and to a pressed push, and returns with what was typed', async ({
  app,
  page,
  device,
  sandbox,
}) => {
  test.slow();
  await app.open({ as: sampleAccounts.agent, device: agendaOf() });

  async function expectReturn(typed: Locator, text: string) {
    await typed.fill(text);
    await device.emit('link', 'tavorin://en/blog');
    await expect(blogHeading(page)).toBeVisible();
    await expect(openWindows(page)).toHaveCount(0);
    await shownButton(page, 'Back').last().click();
    await expect(typed).toHaveValue(text);

    await device.emit('pushPress', pushAbout(sandbox, 'Bahariye Flat'));
    await expectValuation(page, 'Bahariye Flat');
    await expect(openWindows(page)).toHaveCount(0);
    await shownButton(page, 'Back').last().click();
    await expect(typed).toHaveValue(text);
    await shownButton(page, 'Close').last().click();
  }

  await mainTab(page, 'CRM').click();
  await stripDay(page, dayFromToday(0)).click({ delay: 800 });
  await expectReturn(eventForm(page).getByRole('textbox', { name: 'Title', exact: true }), 'Viewing by the ferry');

  await hubTab(page, 'contact').click();
  await shownButton(page, 'Add Contact').last().click();
  await expectReturn(topWindow(page).getByRole('textbox', { name: 'Name', exact: true }), 'Nilüfer');

  await device.emit('link', listingLink(sampleListing()));
  await shownButton(page, 'Add Favorite').click();
  await shownButton(page, 'New List').click();
  await expectReturn(page.getByRole('textbox', { name: 'List Name' }), 'By the sea');
  await expect(sheet(page, 'Add Favorite')).toBeVisible();

  // A link to a tab closes the listing's page, which lay over the CRM hub.
  await device.emit('link', 'tavorin://en/analysis/turkey/istanbul/agents');
  await expect(mainTab(page, 'Agents')).toHaveAttribute('aria-selected', 'true');
  await expect(openWindows(page)).toHaveCount(0);
  await mainTab(page, 'CRM').click();
  await expect(sheet(page, 'Add Favorite')).toBeVisible();
});

test("a day held in Home's week opens the event form over the CRM hub", async ({ app, page }) => {
  await app.open({ as: sampleAccounts.agent, device: agendaOf() });
  await stripDay(page, dayFromToday(0)).click({ delay: 800 });
  await expect(mainTab(page, 'CRM')).toHaveAttribute('aria-selected', 'true');
  await expect(eventForm(page)).toBeVisible();
});

test('a search waits behind its tab, and starts anew when it is asked for at another', async ({
  app,
  page,
  device,
}) => {
  await app.open({ as: sampleAccounts.owner });
  const address = (await openSearch(page, 'URL')).getByRole('textbox');
  await address.fill('https://example.com/1');
  const leave = async () => {
    await device.emit('link', 'tavorin://en/analysis/turkey/istanbul/agents');
    await expect(mainTab(page, 'Agents')).toHaveAttribute('aria-selected', 'true');
    await expect(openWindows(page)).toHaveCount(0);
  };
  await leave();
  await mainTab(page, 'Home').click();
  await expect(address).toHaveValue('https://example.com/1');

  await leave();
  await openSearch(page, 'URL');
  await expect(address).toHaveValue('');
  await searchModal(page).getByRole('button', { name: 'Cancel' }).click();
  await mainTab(page, 'Home').click();
  await expect(openWindows(page)).toHaveCount(0);
});

test('the edit of a property gives way to a push about another property, and returns with what was entered', async ({
  app,
  page,
  device,
  sandbox,
}) => {
  await openEditForm(app, sandbox, 'Moda Flat');
  await chooseChip(editModal(page), 'Usage Status', 'Vacant');
  await device.emit('pushPress', pushAbout(sandbox, 'Garden House'));
  await expect(page.getByRole('heading', { name: 'Garden House', exact: true })).toBeVisible();

  await shownButton(page, 'Back').last().click();
  await expect(editModal(page).getByRole('radio', { name: 'Vacant' })).toBeChecked();
});

test('an app-wide page closes for a link and for a pressed push, but not for one to a web page', async ({
  app,
  page,
  device,
  sandbox,
}) => {
  await app.open({ as: sampleAccounts.owner });
  await openSettings(page, 'Support');
  await expect(openWindows(page)).toHaveCount(1);
  await device.emit('link', 'tavorin://en/contact');
  await device.emit('pushPress', { targetUrl: 'https://example.com/news' });
  await expect.poll(() => device.callsTo('inAppBrowser.open')).toHaveLength(2);
  // A page that closes would be gone by the time that the simulated browser's notice is.
  await expect(page.getByText('https://example.com/news')).toBeHidden();
  await expect(openWindows(page)).toHaveCount(1);

  await device.emit('link', 'tavorin://en/blog');
  await expect(blogHeading(page)).toBeVisible();
  await expect(openWindows(page)).toHaveCount(0);

  await shownButton(page, 'Back').last().click();
  await shownButton(page, 'Support').click();
  await expect(openWindows(page)).toHaveCount(1);
  await device.emit('pushPress', pushAbout(sandbox, 'Garden House'));
  await expectValuation(page, 'Garden House');
  await expect(openWindows(page)).toHaveCount(0);
});

test('a web page that cannot be loaded says so, and is tried again', async ({ app, page, device }) => {
  await app.open({ as: sampleAccounts.owner });
  await device.fail('webView');
  await openSettings(page, 'Support');
  const sheet = page.getByRole('dialog', { name: 'Support' });
  await sheet.getByRole('button', { name: 'Try Again' }).click();
  await expect(sheet.getByRole('button', { name: 'Try Again' })).toBeVisible();

  await device.recover('webView');
  await sheet.getByRole('button', { name: 'Try Again' }).click();
  await expect(sheet.getByTitle('Support')).toBeVisible();
});

test('a double tap on the back arrow goes back one screen', async ({ app, page, device }) => {
  await app.open({ as: sampleAccounts.owner });
  await device.emit('link', 'tavorin://en/blog');
  await page.getByText('Where are home prices').first().click();
  await expect(page.getByRole('heading', { name: /^Where are home prices/ }).last()).toBeVisible();
  await shownButton(page, 'Back').last().dblclick({ delay: 30 });
  await expect(page.getByRole('heading', { name: /^Where are home prices/ })).toHaveCount(0);
  await expect(blogHeading(page)).toBeVisible();
});
