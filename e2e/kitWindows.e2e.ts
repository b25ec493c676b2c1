import type { Page } from '@playwright/test';
import { openAlerts } from './support/alerts';
import { contactsAllowed, sheet } from './support/contacts';
import { selectField, topWindow } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { openSettings, shownButton } from './support/settings';
import { expectValuation } from './support/valuationDetail';
import { sampleProperty } from './support/valuationEntry';

const openWindows = (page: Page) => page.locator('[aria-modal="true"]').filter({ visible: true });
const blogHeading = (page: Page) => page.getByRole('heading', { name: 'Blog', exact: true });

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

test('an app-wide page closes for a link and for a pressed push', async ({ app, page, device, sandbox }) => {
  await app.open({ as: sampleAccounts.owner });
  await openSettings(page, 'Support');
  await expect(openWindows(page)).toHaveCount(1);
  await device.emit('link', 'tavorin://en/blog');
  await expect(blogHeading(page)).toBeVisible();
  await expect(openWindows(page)).toHaveCount(0);

  await shownButton(page, 'Back').last().click();
  await shownButton(page, 'Support').click();
  await expect(openWindows(page)).toHaveCount(1);
  const property = sampleProperty(sandbox, 'Garden House');
  const message = { Id: '1', Key: '130', Value: JSON.stringify({ PropertyId: property.Id }) };
  await device.emit('pushPress', { customParams: Object.entries(message).map(([key, value]) => ({ key, value })) });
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
