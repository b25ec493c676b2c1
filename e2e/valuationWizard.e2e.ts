import type { Page } from '@playwright/test';
import { samplePlace, samplePoints } from '@sandbox/index';
import { chooseChip, numberField, setNumber, topWindow } from './support/controls';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { screenViews } from './support/frame';
import { longPress, startAt } from './support/map';
import { backButton, calculate, expectStep, goToStep, nextButton, openWizard, QUEUE } from './support/valuationEntry';

const CHOOSER = 'tavorin://en/property-value';
const card = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a visitor is sent to sign in, from the chooser and from a link to a wizard', async ({ app, page, device }) => {
  const lastScreen = async () => (await screenViews(device)).at(-1);
  await app.open({ link: CHOOSER });
  await card(page, 'Plot').click();
  await expect.poll(lastScreen).toBe('Login');

  await app.open({ link: 'tavorin://en/properties/add/housing' });
  await expect.poll(lastScreen).toBe('Login');
  await expect(nextButton(page)).toBeHidden();
});

test('in Spain only homes are valued, and the wizard needs a point', async ({ app, page, expectErrors }) => {
  expectErrors(/Failed to load resource.*adaparsel/);
  await app.open({ as: sampleAccounts.owner, link: CHOOSER, ...startAt(samplePlace('madrid')) });
  for (const kind of ['Plot', 'Land', 'Commercial']) await expect(card(page, kind)).toBeDisabled();
  await card(page, 'Residential').click();

  await nextButton(page).click();
  await expect(page.getByText(/^First, choose a location/)).toBeVisible();
  await expectStep(page, 1);

  await longPress(page);
  await expect(page.getByPlaceholder('Gated Community Name If Any')).toBeVisible();
  await goToStep(page, 2);
  await page.getByRole('button', { name: 'Help: Area Information' }).click();
  await expect(topWindow(page).getByRole('img', { name: 'Gross Area' })).toBeVisible();
  await topWindow(page).getByRole('button', { name: 'Close' }).click();

  await goToStep(page, 1);
  await backButton(page).click();
  await expect(card(page, 'Residential')).toBeVisible();
});

test('a valuation that fails to start says why and keeps every value', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load resource/);
  await openWizard(app, 'housing');
  await goToStep(page, 2);
  await chooseChip(page, 'Housing Type', 'Detached House');
  await setNumber(page, 'Number of Total Floors', 2);
  await setNumber(page, 'Garden Area (m²)', 300);
  await expect(numberField(page, 'Floor Number')).toBeHidden();
  await goToStep(page, 4);

  sandbox.fail(QUEUE, 'drop', { times: 1 });
  await nextButton(page).click();
  await expect(page.getByText(/^There was an error updating the information/)).toBeVisible();

  const bodies = [];
  for (const [fault, message] of [
    [400, /^The values you entered are incorrect/],
    [502, /^There was an error updating the information/],
    [{ status: 200, body: { IsValuated: false } }, /^There was an error updating the information/],
  ] as const) {
    sandbox.fail(QUEUE, fault, { times: 1 });
    bodies.push(await calculate(page));
    await expect(page.getByText(message)).toBeVisible();
    await expectStep(page, 4);
  }

  expect(bodies[0]).toMatchObject({ Type: 20, FloorCount: 2, TotalOpenArea: '300' });
  expect(bodies[0]).not.toHaveProperty('ApartmentType');
  expect(bodies[2]).toEqual(bodies[0]);
});

test("Next waits for the map's move and for the step's loads, and a failed one frees it", async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load/);
  await openWizard(app, 'housing');
  const arrive = sandbox.fail(/geo\/map$/, 'stall');
  await device.write('position', samplePoints.cankaya);
  await page.getByRole('button', { name: 'My location' }).last().click();
  await expect(nextButton(page)).toBeDisabled();
  arrive();

  const answer = sandbox.fail(/commonfeatures/i, 'stall');
  await nextButton(page).dblclick();
  await expectStep(page, 2);
  await expect(nextButton(page)).toBeDisabled();
  answer();
  await expect(nextButton(page)).toBeEnabled();

  sandbox.fail(/commonfeatures/i, 500);
  await goToStep(page, 1);
  await goToStep(page, 2);
  await expect(nextButton(page)).toBeEnabled();
});

test('a double tap goes on or back by one step: it neither sends the property nor leaves the wizard', async ({
  app,
  page,
  sandbox,
}) => {
  await openWizard(app, 'housing');
  await goToStep(page, 3);
  await nextButton(page).dblclick();
  await expectStep(page, 4);
  expect(sandbox.requestsTo(QUEUE, 'POST')).toHaveLength(0);

  await goToStep(page, 2);
  await backButton(page).dblclick();
  await expectStep(page, 1);
});

test('a wizard whose point another one has moved asks for it again', async ({ app, page, device }) => {
  await openWizard(app, 'housing');
  await goToStep(page, 3);

  await device.emit('link', 'tavorin://en/properties/add/land');
  await expectStep(page, 1);
  await device.write('position', samplePoints.cankaya);
  await page.getByRole('button', { name: 'My location' }).last().click();
  await expect(page.getByText(samplePlace('cankaya').name).filter({ visible: true }).first()).toBeVisible();
  await expect(nextButton(page)).toBeEnabled();
  await backButton(page).click();

  await expect(page.locator('[aria-valuetext="1/4"]').filter({ visible: true })).toBeVisible();
});

test.describe('on Android', () => {
  test.use(devices.androidPhone);

  test("only the header's arrow leaves the wait, and that ends the polling", async ({ app, page, sandbox, device }) => {
    await page.clock.install();
    await openWizard(app, 'housing');
    await goToStep(page, 4);
    await calculate(page);

    await device.emit('backPress', null);
    await expect(page.getByText('Calculating value', { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page.getByText('Calculating value', { exact: true })).toBeHidden();

    const polls = sandbox.requestsTo(QUEUE, 'GET').length;
    await page.clock.runFor(11_000);
    expect(sandbox.requestsTo(QUEUE, 'GET')).toHaveLength(polls);
  });
});
