import type { Page } from '@playwright/test';
import { convert } from '@sandbox/data/currencyRates';
import { propertyById, requiredProperty, valuate } from '@sandbox/data/properties';
import { samplePlace } from '@sandbox/geography';
import { chartReadOut, lineChart, scrubTo } from './support/analysis';
import { leadSheet } from './support/consultancy';
import { numberField, setNumber, topWindow } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { openDrawer, returnToForeground, screenViews } from './support/frame';
import { boxOf } from './support/gestures';
import { openList, valuationCard } from './support/lists';
import {
  detailTabs,
  expectValuation,
  mainPrice,
  openValuation,
  pressOperation,
  showTab,
  tabContent,
  valueCard,
} from './support/valuationDetail';
import { confirmEdit, editModal, QUEUE, sampleProperty, valuateAtPoll, WHILE_POLLING } from './support/valuationEntry';

const REFUSED = /Failed to load resource/;
const CANNOT_PROCESS = /^We are currently unable to process/;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const answerAlert = (page: Page, name: string) => page.getByRole('alertdialog').getByRole('button', { name }).click();
const priceOf = (page: Page) => mainPrice(page).innerText();

test('a visitor gets two tabs, nothing to change and no report poll', async ({ app, page, sandbox }) => {
  const { Id } = await openValuation(app, sandbox, 'Moda Flat', { as: undefined, language: 'en' });

  await expect(detailTabs(page)).toHaveText(['Value Change', 'Properties']);
  await expect(page.getByTestId('chart-read-out')).toHaveCount(1);
  await expect(
    valueCard(page)
      .getByText(/Months$/)
      .first(),
  ).toHaveText('In Less Than 3 Months');
  for (const name of ['Options', 'More actions']) await expect(button(page, name)).toHaveCount(0);

  await showTab(page, 'Properties');
  await expect(page.getByRole('group', { name: 'Room Count', exact: true })).toContainText('3');
  await button(page, 'Map').click();
  await expect(topWindow(page).getByRole('button', { name: 'Close' })).toBeVisible();

  expect(sandbox.requestsTo('/tasinmazreport')).toEqual([]);
  const visits = sandbox.requestsTo('/userhistories').map(({ body }) => body);
  expect(visits).toContainEqual(expect.objectContaining({ screenName: 'valuation', valuationId: String(Id) }));
});

test('re-valuing runs through the queue, and only once a day', async ({ app, page, sandbox }) => {
  valuateAtPoll(sandbox, 1);
  await openValuation(app, sandbox, 'Garden House');
  const before = await priceOf(page);

  await pressOperation(page, 'Revaluate');
  await expect(page.getByText('Calculating value', { exact: true })).toBeVisible();
  await expect(detailTabs(page)).toHaveCount(0);
  await expect(mainPrice(page)).toBeVisible(WHILE_POLLING);
  expect(await priceOf(page)).not.toBe(before);

  await pressOperation(page, 'Revaluate');
  await expect(page.getByText('You can calculate the value of a property once a day.')).toBeVisible();
  expect(sandbox.requestsTo(QUEUE, 'POST')).toHaveLength(1);
});

test('a re-valuation undoes nothing that another device has changed, and a note that was only typed is saved on leaving', async ({
  app,
  page,
  sandbox,
}) => {
  valuateAtPoll(sandbox, 1);
  await openValuation(app, sandbox, 'Garden House');
  sampleProperty(sandbox, 'Garden House', { Age: 33 });
  await showTab(page, 'Notes');
  await page.getByTitle('Notes').contentFrame().locator('[contenteditable=true]').first().click();
  await page.keyboard.type('Gate');

  await pressOperation(page, 'Revaluate');
  await expect(page.getByText('Calculating value', { exact: true })).toBeVisible();
  await expect(mainPrice(page)).toBeVisible(WHILE_POLLING);
  await showTab(page, 'Properties');
  await expect(page.getByRole('group', { name: /Age/ })).toContainText('33');

  await button(page, 'Back').filter({ visible: true }).click();
  await expect
    .poll(() => sampleProperty(sandbox, 'Garden House'))
    .toMatchObject({ Age: 33, Note: expect.stringContaining('Gate') });
});

test("editing opens the property's own form and reloads the detail", async ({ app, page, sandbox }) => {
  valuateAtPoll(sandbox, 1);
  await openValuation(app, sandbox, 'Çankaya Plot');
  await expect(valueCard(page).getByRole('radio')).toHaveCount(0);
  await showTab(page, 'Properties');

  await button(page, 'Edit').click();
  await expect(editModal(page).getByText('Zoning Type').first()).toBeVisible();
  await editModal(page).getByText('On Corner').click();
  await confirmEdit(page);

  await expect(editModal(page)).toBeHidden(WHILE_POLLING);
  await expect(tabContent(page).getByText('On Corner')).toBeVisible();
});

test('a push about a new value has the open page read again, and leaves what is being entered', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  const { Id } = await openValuation(app, sandbox, 'Garden House');
  const before = await priceOf(page);
  await showTab(page, 'Notes');
  await page.getByTitle('Notes').contentFrame().locator('[contenteditable=true]').first().click();
  await page.keyboard.type('Gate');
  await pressOperation(page, 'Realized Value');
  await setNumber(page, 'Value (₺)', 123);

  valuate(requiredProperty(sandbox.state, Id));
  const answer = sandbox.fail('/api/valuation', 'stall');
  const reads = sandbox.requestsTo('/api/valuation').length;
  const subject = { Id: '1', Key: '130', Value: JSON.stringify({ PropertyId: Id }) };
  const customParams = Object.entries(subject).map(([key, value]) => ({ key, value }));
  await device.emit('pushPress', { customParams });
  await expect.poll(() => sandbox.requestsTo('/api/valuation').length).toBeGreaterThan(reads);
  await expect(mainPrice(page)).toHaveText(before);
  answer();

  await expect(mainPrice(page)).toHaveText(/\d/);
  await expect(mainPrice(page)).not.toHaveText(before);
  await expect(numberField(page, 'Value (₺)')).toHaveValue('123');
  await expect(page.getByTitle('Notes').contentFrame().getByText('Gate')).toBeAttached();
});

test('the next day, a page that was left open shows the latest value, and meanwhile the old one', async ({
  app,
  page,
  sandbox,
}) => {
  const { Id } = await openValuation(app, sandbox, 'Garden House');
  const before = await priceOf(page);
  await showTab(page, 'Value Change');

  valuate(requiredProperty(sandbox.state, Id));
  const answer = sandbox.fail('/api/valuation', 'stall');
  const asked = page.waitForRequest(/\/api\/valuation/);
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await returnToForeground(page);
  await asked;
  await expect(mainPrice(page)).toHaveText(before);
  answer();
  await expect(mainPrice(page)).not.toHaveText(before);
  await expect(detailTabs(page).filter({ hasText: 'Value Change' })).toHaveAttribute('aria-selected', 'true');
});

test("a warehouse's trend stays on show, below the failure, if it cannot be read again the next day", async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(REFUSED);
  await openValuation(app, sandbox, 'Konak Warehouse');
  await showTab(page, 'Value Change');
  const readOut = page.getByTestId('chart-read-out').first();
  await expect(readOut).toBeVisible();

  sandbox.fail('/dynamictrend', 502);
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await returnToForeground(page);
  const failure = await boxOf(button(page, 'Try Again'));
  expect((await boxOf(readOut)).y).toBeGreaterThanOrEqual(failure.y + failure.height);
});

test('a failed valuation offers agents in place of reports', async ({ app, page, sandbox, device }) => {
  await openValuation(app, sandbox, 'Old Stone House');

  await expect(valueCard(page).getByRole('heading')).toHaveText('Try Again');
  await expect(detailTabs(page)).toHaveText([
    'Agent(s)',
    'Value Change',
    'Properties',
    'Insights',
    'Notes',
    'Attachments',
  ]);
  await expect(page.getByTestId('best-agent')).toContainText('Avg. Sale Price');
  expect(sandbox.requestsTo(/SuggestedAgentList/)[0]?.query).toMatchObject({ value: '0', radius: '1500' });

  await button(page, 'Consultancy Request').click();
  await expect(leadSheet(page)).toBeVisible();
  await leadSheet(page).getByRole('button', { name: 'Close' }).first().click();

  await page.getByTestId('best-agent').click();
  await expect.poll(() => screenViews(device)).toContain('AgentDetail');
});

test('the mode and the currency reload what depends on them', async ({ app, page, sandbox, device }) => {
  const { Id } = await openValuation(app, sandbox, 'Moda Flat');
  await showTab(page, 'Value Change');
  const readOut = page.getByTestId('chart-read-out').first();
  const expectTrendThroughPrice = async () => expect(readOut).toContainText((await priceOf(page)).replaceAll('.', ','));
  await expectTrendThroughPrice();

  await valueCard(page).getByRole('radio', { name: 'Rent Value' }).click();
  await expect
    .poll(() => sandbox.requestsTo('/dynamictrend').at(-1)?.query)
    .toMatchObject({ PropertyPriceType: '2', Radius: '1000' });
  await expectTrendThroughPrice();

  await button(page, 'Currency').filter({ visible: true }).click();
  await page.getByText('$ USD').click();
  await expect(mainPrice(page)).toContainText('$');
  await expectTrendThroughPrice();
  expect(sandbox.requestsTo('/tasinmaz')).toHaveLength(2);

  const ownValues = page.getByRole('group', { name: 'Actual Value Change' });
  const firstRent = convert(requiredProperty(sandbox.state, Id).history[0]?.RentValue ?? 0, 1, 2);
  const lift = await scrubTo(lineChart(ownValues), 0.02);
  await expect(chartReadOut(ownValues)).toContainText(`${Math.round(firstRent).toLocaleString('en-US')} $`);
  await lift();

  await button(page, 'Share').click();
  await expect
    .poll(() => device.callsTo('share.open'))
    .toEqual([
      [expect.objectContaining({ message: 'Moda Flat', url: expect.stringContaining(`/en/properties/${Id}/`) })],
    ]);
});

test("the arrow beside the price is the sale's or the rent's, whichever is shown", async ({ app, page, sandbox }) => {
  await openValuation(app, sandbox, 'Çarşıdaki Dükkan');
  const arrow = (way: string) => valueCard(page).getByTestId(`value-${way}`);
  await expect(arrow('up')).toBeVisible();
  await valueCard(page).getByRole('radio', { name: 'Kira Değeri' }).click();
  await expect(arrow('down')).toBeVisible();
});

test('a property without results or a point is shown, and agents that could not be read are not taken for none', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(REFUSED);
  sandbox.fail(/suggest/i, 500);
  // The results and their history share this path, and may be asked for in either order.
  sandbox.answer('/api/valuation', []);
  sampleProperty(sandbox, 'Moda Flat', { Latitude: null, Longitude: null });
  await openValuation(app, sandbox, 'Moda Flat');
  await expect(tabContent(page).getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(mainPrice(page)).toBeHidden();

  await showTab(page, 'Value Change');
  await expect(tabContent(page).getByText(/^Statistic for the relevant region/)).toBeVisible();
  expect(sandbox.requestsTo('/dynamictrend').filter(({ query }) => query.Radius)).toEqual([]);
});

test('the hazard row needs a value', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(REFUSED);
  await openValuation(app, sandbox, 'Moda Flat');
  await expect(valueCard(page).getByRole('link')).toContainText(/^\W*0\.\d+ \(\d\. /);

  sandbox.fail('/risk', 500);
  await openValuation(app, sandbox, 'Corner Shop');
  await expect(valueCard(page)).toContainText('/100');
  await expect(valueCard(page)).not.toContainText('Earthquake');
});

test('choosing a method changes the value, and a failed reload keeps the results', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(REFUSED);
  await openValuation(app, sandbox, 'Moda Flat');
  const before = await priceOf(page);
  await showTab(page, 'Insights');
  const narrow = page.getByRole('group', { name: 'NARROW MARKET ANALYSIS' });

  await narrow.getByRole('button', { name: 'Show Comparables' }).click();
  await expect(topWindow(page).getByRole('row')).toHaveCount(1 + 9);
  await topWindow(page).getByRole('button', { name: 'Close' }).click();

  // The results and their history share this path.
  sandbox.fail('/api/valuation', 500, { times: 2 });
  await narrow.getByRole('button', { name: 'Select Valuation' }).click();
  const failures = () => sandbox.requestsTo('/api/valuation').filter(({ status }) => status === 500);
  await expect.poll(failures).toHaveLength(2);
  await expect(mainPrice(page)).toHaveText(before);
  // The home screen lists the property with its value.
  await expect.poll(() => sandbox.requestsTo('/tasinmazliste')).toHaveLength(2);

  await button(page, 'Try Again').click();
  await expect(narrow.getByRole('button', { name: 'Selected' })).toBeDisabled();
  await expect(narrow.getByRole('group', { name: 'VALUE' })).toContainText(await priceOf(page));
  expect(await priceOf(page)).not.toBe(before);
  await expect(narrow.getByRole('button', { name: 'Show Comparables' })).toBeVisible();
});

test('methods that a new valuation brings while they are on show get their comparables', async ({
  app,
  page,
  sandbox,
}) => {
  const { Id } = await openValuation(app, sandbox, 'Moda Flat');
  await showTab(page, 'Insights');
  const links = page.getByRole('button', { name: 'Show Comparables' });
  await expect(links.first()).toBeVisible();
  const before = await priceOf(page);
  const count = await links.count();

  valuate(requiredProperty(sandbox.state, Id));
  await page.clock.setSystemTime(Date.now() + 86_400_000);
  await returnToForeground(page);
  await expect(mainPrice(page)).not.toHaveText(before);
  await expect(links).toHaveCount(count);
});

test('a note whose editor cannot be loaded says so, and shows once it can', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(REFUSED);
  sampleProperty(sandbox, 'Garden House', { Note: '<p>Gate 12</p>' });
  sandbox.fail(/summernote.*js$/, 404, { times: 1 });
  await openValuation(app, sandbox, 'Garden House');
  await showTab(page, 'Notes');
  await expect(tabContent(page).getByText(CANNOT_PROCESS)).toBeVisible();

  const finishLoading = sandbox.fail(/summernote.*js$/, 'stall');
  await button(page, 'Try Again').click();
  await expect(tabContent(page).getByRole('progressbar')).toBeVisible();
  finishLoading();
  await expect(page.getByTitle('Notes').contentFrame().getByText('Gate 12')).toBeVisible();
  await expect(tabContent(page).getByRole('progressbar')).toBeHidden();
});

test("a note that is being typed outlasts the editor's page", async ({ app, page, sandbox, device }) => {
  await openValuation(app, sandbox, 'Garden House');
  await showTab(page, 'Notes');
  const editor = page.getByTitle('Notes').contentFrame();
  await editor.locator('[contenteditable=true]').first().click();
  await page.keyboard.type('Gate code 4711');
  await expect(button(page, 'Save')).toBeEnabled();
  await device.emit('pageEnd', null);
  await expect(editor.getByText('Gate code 4711')).toBeVisible();
});

test('a photo and a bold note are there after reopening', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(REFUSED, /Error saving note|Error during image upload/);
  const base64 = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';
  const device = { picker: { choice: { name: 'garden.png', mimeType: 'image/png', base64 } } };
  await openValuation(app, sandbox, 'Garden House', { device });
  const editor = page.getByTitle('Notes').contentFrame();

  await showTab(page, 'Attachments');
  sandbox.answer('/tasinmazfiles', { Succsessful: false }, { times: 1 });
  await button(page, 'Add a photo').click();
  await expect(page.getByText(/^Something went wrong/)).toBeVisible();
  await expect(button(page, 'Photo 1')).toHaveCount(0);
  // A slow upload still holds the list when the tab is opened again.
  const finishUpload = sandbox.fail('/imageupload', 'stall');
  await button(page, 'Add a photo').click();
  await showTab(page, 'Properties');
  await showTab(page, 'Attachments');
  await expect(button(page, 'Add a photo')).toBeDisabled();
  finishUpload();
  await expect(button(page, 'Photo 1')).toBeVisible();

  await showTab(page, 'Notes');
  await expect(button(page, 'Save')).toBeDisabled();
  await editor.locator('[contenteditable=true]').first().click();
  await editor.getByRole('button', { name: 'Bold' }).click();
  await page.keyboard.type('Gate &#1');
  sandbox.fail('/tasinmaznote', 500, { times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText(CANNOT_PROCESS)).toBeVisible();
  // Saved at once, before the editor has handed the last key back.
  await editor.locator('[contenteditable=true]').first().click();
  await page.keyboard.type('2');
  await button(page, 'Save').click();
  await expect(page.getByText('Saved', { exact: true })).toBeVisible();

  // Neither leaving the tab at once nor a slow save brings the old text back.
  await editor.locator('[contenteditable=true]').first().click();
  await page.keyboard.type('3');
  await showTab(page, 'Properties');
  await showTab(page, 'Notes');
  await expect(editor.locator('b, strong')).toHaveText('Gate &#123');
  const finishSaving = sandbox.fail('/tasinmaznote', 'stall');
  await button(page, 'Save').click();
  await showTab(page, 'Properties');
  await showTab(page, 'Notes');
  await expect(button(page, 'Save')).toBeDisabled();
  await expect(editor.locator('b, strong')).toHaveText('Gate &#123');
  finishSaving();
  await expect(button(page, 'Save')).toBeEnabled();

  await openValuation(app, sandbox, 'Garden House');
  await showTab(page, 'Notes');
  await expect(editor.locator('b, strong')).toHaveText('Gate &#123');
  await showTab(page, 'Attachments');
  await button(page, 'Photo 1').click();
  await topWindow(page).getByRole('button', { name: 'Close' }).click();
  await button(page, 'Delete: Photo 1').click();
  await answerAlert(page, 'Yes');
  await expect(button(page, 'Photo 1')).toHaveCount(0);
  expect(sampleProperty(sandbox, 'Garden House').Files).toBe('[]');
});

test('a realized price lies near the estimate, and counts only when confirmed', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(REFUSED, /Error reporting price/);
  await openValuation(app, sandbox, 'Moda Flat');
  const highest = Number((await priceOf(page)).replace(/\D/g, '')) * 1.25;
  const sheet = page.getByRole('dialog', { name: 'Realized Value' });
  const confirm = sheet.getByRole('button', { name: 'Ok' });

  await pressOperation(page, 'Realized Value');
  await setNumber(sheet, 'Value (₺)', highest + 1);
  await expect(sheet.getByRole('alert')).toContainText('Maximum value');
  await expect(confirm).toBeDisabled();
  await setNumber(sheet, 'Value (₺)', highest);
  await sheet.getByRole('button', { name: 'Date' }).click();
  await page.getByRole('alertdialog').getByLabel('Date').fill('2025-03-05');
  await answerAlert(page, 'Ok');

  sandbox.fail('/tasinmazupdatestate', 504, { times: 1 });
  await confirm.click();
  await expect(page.getByText('Unexpected error')).toBeVisible();
  await confirm.click();
  await expect(sheet).toBeHidden();
  expect(sandbox.requestsTo('/tasinmazupdatestate')[1]?.query).toMatchObject({ date: '2025.3.5', status: '3' });

  await pressOperation(page, 'Realized Value');
  await expect(sheet).toContainText('Thanks for your valuation feedback.');
  await expect(numberField(sheet, 'Value (₺)')).toHaveValue(highest.toLocaleString('en-US'));
});

test('the period and the deletion count only when confirmed', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(REFUSED, /Failed to delete property/);
  const { Id } = sampleProperty(sandbox, 'Garden House');
  const list = await openList(app, 'valuations', samplePlace('besiktas'), { as: sampleAccounts.owner });
  await valuationCard(list, 'Garden House').click();
  async function choosePeriod(current: string, wanted: string) {
    await pressOperation(page, 'Automatic Revaluation');
    await expect(page.getByRole('radio', { name: current, exact: true })).toBeChecked();
    await page.getByRole('radio', { name: wanted, exact: true }).click();
  }

  sandbox.fail(/CreateAutoValuationInfo/, 502, { times: 1 });
  await choosePeriod('Off', 'Monthly');
  await expect(page.getByText(CANNOT_PROCESS)).toBeVisible();
  await choosePeriod('Off', 'Monthly');
  await expect(page.getByText('Record updated')).toBeVisible();
  await choosePeriod('Monthly', 'Off');
  await expect
    .poll(() => sandbox.requestsTo(/CreateAutoValuationInfo/)[2]?.body)
    .toEqual({ propertyId: Id, valuationPeriod: 60 });

  sandbox.fail('/tasinmaz', 502, { method: 'DELETE', times: 1 });
  await pressOperation(page, 'Delete');
  await answerAlert(page, 'Delete');
  await expect(page.getByText(CANNOT_PROCESS)).toBeVisible();
  await expectValuation(page, 'Garden House');

  await pressOperation(page, 'Delete');
  await answerAlert(page, 'Delete');
  await expect(page.getByText(/^The property has been deleted/)).toBeVisible();
  await expect(list.getByText(/^You do not have any real estate in this region/)).toBeVisible();
  expect(propertyById(sandbox.state, Id)).toBeUndefined();
});

test("a notification opens the property, a link to it changes nothing, and a contact's badge opens the contacts' sheet", async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await app.open({ as: sampleAccounts.owner, device: { permissions: { contacts: 'granted' } } });
  await (await openDrawer(page)).getByRole('button', { name: /^Notifications/ }).click();
  await page.getByText('Moda Flat has been valued again.').click();
  await expectValuation(page, 'Moda Flat');
  await device.emit('link', `tavorin://en/properties/${sampleProperty(sandbox, 'Moda Flat').Id}/address`);

  await valueCard(page).getByRole('button', { name: 'B | Ahmet Demir' }).click();
  await expect(topWindow(page).getByText('Ahmet Demir').first()).toBeVisible();
  expect(sandbox.requestsTo('/tasinmaz')).toHaveLength(1);
});
