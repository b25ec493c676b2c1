import type { Locator, Page } from '@playwright/test';
import { sampleContactIds } from '@sandbox/data/contacts';
import { propertiesOf } from '@sandbox/data/properties';
import { Level, samplePlace } from '@sandbox/geography';
import { contactsAllowed, sheet } from './support/contacts';
import { chooseOption, selectField, setNumber, topWindow } from './support/controls';
import { devices } from './support/devices';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, returnToForeground } from './support/frame';
import { pressCardAction } from './support/listings';
import { deleteValuation, openList, valuationCard, valuationCards } from './support/lists';
import { cameraAtRest, legend, longPress, mainMap } from './support/map';
import { shownButton } from './support/settings';
import { expectNewValuation } from './support/valuationDetail';
import { calculate, expectStep, goToStep, valuateAtPoll } from './support/valuationEntry';

const { agent, owner } = sampleAccounts;
const LIST = '/tasinmazliste';

async function applyFilter(page: Page, list: Locator, edit: () => Promise<void>) {
  await list.getByRole('button', { name: 'Filter' }).click();
  await edit();
  await topWindow(page).getByRole('button', { name: 'Ok' }).click();
}

test('signed out, nothing is asked for', async ({ app, sandbox }) => {
  const list = await openList(app, 'valuations');
  await expect(list.getByText(/^Access your valuations by logging in/)).toBeVisible();
  expect(sandbox.requestsTo(LIST)).toEqual([]);
});

test('the filter narrows the list, and another kind keeps only the choices about contacts', async ({
  app,
  page,
  sandbox,
}) => {
  const list = await openList(app, 'valuations', undefined, { as: agent, device: contactsAllowed });
  const lastQuery = () => sandbox.requestsTo(LIST).at(-1)?.query;
  const always = { ActivePageNumber: '1', DataLevel: '10', UserId: agent.id, ItemSize: '40', OrderBy: '1', Sort: '2' };

  await list.getByRole('tab', { name: 'Residential' }).click();
  await applyFilter(page, list, async () => {
    await chooseOption(page, 'Value', 'Rent Value');
    await chooseOption(page, 'Contact Assignment', 'Not Assigned');
  });
  await expect.poll(lastQuery).toEqual({
    ...always,
    PropertyCategory: '1',
    PropertyPriceType: '2',
    HasContact: 'false',
    PropertyType: '4',
    Rooms: '5',
  });
  await expect(valuationCards(list).first()).toContainText(/\D\d{1,3}[.,]\d{3} \S - /);

  await list.getByRole('tab', { name: 'Land/Plot' }).click();
  await expect
    .poll(lastQuery)
    .toEqual({ ...always, PropertyCategory: '3', PropertyPriceType: '1', HasContact: 'false', PropertyType: '3' });

  await list.getByRole('tab', { name: 'All' }).click();
  await applyFilter(page, list, async () => {
    await chooseOption(page, 'Contact Assignment', 'All');
    await selectField(page, 'Related Contact').click();
    const picker = sheet(page, 'Related Contact');
    await picker.getByRole('searchbox').fill('Zeynep');
    await picker.getByRole('radio', { name: 'Zeynep' }).click();
    await picker.waitFor({ state: 'hidden' });
  });
  await expect.poll(lastQuery).toEqual({
    ...always,
    PropertyCategory: '0',
    PropertyPriceType: '1',
    ContactId: `${sampleContactIds(agent.id, 'zeynep')}`,
  });
});

test("Home's heading opens all the valuations that it counts, whatever was chosen in the list before", async ({
  app,
  page,
  sandbox,
}) => {
  const list = await openList(app, 'valuations', undefined, { as: owner });
  const lastQuery = () => sandbox.requestsTo(LIST).at(-1)?.query;
  await list.getByRole('tab', { name: 'Commercial' }).click();
  await applyFilter(page, list, () => chooseOption(page, 'Contact Assignment', 'Not Assigned'));
  await expect.poll(lastQuery).toMatchObject({ PropertyCategory: '2', HasContact: 'false' });

  await mainTab(page, 'Home').click();
  const count = propertiesOf(sandbox.state, owner.id).length;
  await page
    .getByTestId('home-valuations')
    .getByRole('link', { name: `(${count})` })
    .click();
  await expect(list.getByRole('tab', { name: 'All' })).toHaveAttribute('aria-selected', 'true');
  await expect.poll(lastQuery).toMatchObject({ DataLevel: '10', ItemSize: '40', PropertyCategory: '0' });
  expect(lastQuery()).not.toHaveProperty('HasContact');
});

test("a deleted valuation leaves the app's icon and Home", async ({ app, page, device }) => {
  const list = await openList(app, 'valuations', undefined, { as: owner });
  const onIcon = async () =>
    (await device.read('shortcuts')).items.find(({ type }) => type === 'valuationDetail')?.title;
  await expect.poll(onIcon).toBeDefined();
  const name = (await onIcon()) ?? '';

  await deleteValuation(valuationCard(list, name));
  await expect.poll(onIcon).not.toBe(name);
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(valuationCards(page.getByTestId('home')).first()).toBeVisible();
  await expect(valuationCard(page.getByTestId('home'), name)).toHaveCount(0);
});

test('the next day, the list and Home show the latest values, and a read that is cut off shows no message', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const list = await openList(app, 'valuations', undefined, { as: owner });
  const [property] = propertiesOf(sandbox.state, owner.id);
  const name = property?.record.Name ?? '';
  await expect(valuationCard(list, name)).toBeVisible();

  for (const [days, scope] of [list, page.getByTestId('home')].entries()) {
    Object.assign(property?.history.at(-1) ?? {}, { ValueMax: (days + 61) * 1e6 });
    await page.clock.setSystemTime(Date.now() + (days + 1) * 86_400_000);
    sandbox.fail(LIST, 'drop', { times: 1 });
    await returnToForeground(page);
    await expect(valuationCard(scope, name)).toContainText(`${days + 61}.000.000`);
    await expect(page.getByText('Network request failed')).toHaveCount(0, { timeout: 1 });
    await mainTab(page, 'Home').click();
    await expect(valuationCard(page.getByTestId('home'), name)).toContainText(`${days + 61}.000.000`);
  }
});

test('two homes are valued from the list, and the one that is not deleted stays in it', async ({
  app,
  page,
  sandbox,
}) => {
  valuateAtPoll(sandbox, 1);
  const list = await openList(app, 'valuations', samplePlace('besiktas'), { as: owner });
  const valueHome = async (area: number) => {
    await shownButton(page, 'Valuate').click();
    await shownButton(page, 'Residential').click();
    await expectStep(page, 1);
    await cameraAtRest(page);
    await longPress(page);
    await goToStep(page, 2);
    await setNumber(page, 'Gross Area (m²)', area);
    await goToStep(page, 4);
    await calculate(page);
    await expectNewValuation(page);
    await shownButton(page, 'Back').click();
    await expect(shownButton(page, 'Residential')).toBeVisible();
    await shownButton(page, 'Back').click();
    await expect(valuationCard(list, `${area} m²`)).toBeVisible();
  };
  await valueHome(181);
  await valueHome(192);

  // The list stays as it is while it is read again.
  const answer = sandbox.fail(LIST, 'stall');
  await deleteValuation(valuationCard(list, '192 m²'));
  await expect(valuationCard(list, '192 m²')).toHaveCount(0);
  await expect(valuationCard(list, '181 m²')).toBeVisible();
  answer();
});

test('a card shares, and deletes only once the service confirms it', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/status of 504/, /Failed to delete item/);
  const list = await openList(app, 'valuations', samplePlace('besiktas'), { as: owner });
  const card = valuationCard(list, 'Garden House');

  await pressCardAction(card, 'Share');
  await expect
    .poll(() => device.callsTo('share.open'))
    .toMatchObject([[{ url: expect.stringMatching(/\/en\/properties\/7002\/[a-z\d-]+$/), message: 'Garden House' }]]);

  sandbox.fail('/tasinmaz', 504, { times: 1 });
  await deleteValuation(card);
  await expect(page.getByText(/^Something went wrong/)).toBeVisible();

  await deleteValuation(card);
  await expect(list.getByText(/^You do not have any real estate in this region\. You can add/)).toBeVisible();
  expect(propertiesOf(sandbox.state, owner.id).map(({ record }) => record.Name)).not.toContain('Garden House');
});

test.describe('beside the map', () => {
  test.use(devices.androidTablet);

  test("a district's valuations stand on the map once each, and leave it with their cards", async ({ app, page }) => {
    const list = await openList(app, 'valuations', samplePlace('kadikoy'), { as: owner });
    const pin = (name: string) => mainMap(page).getByRole('button', { name });
    await expect(pin('Corner Shop')).toHaveCount(1);

    await deleteValuation(valuationCard(list, 'Corner Shop'));
    await expect(pin('Corner Shop')).toHaveCount(0);
    await expect(pin('Moda Flat')).toHaveCount(1);

    await cameraAtRest(page);
    await pin('Moda Flat').click();
    await expect(page.getByTestId('map-callout')).toContainText('125 m²');
  });

  test('above a district the map is coloured by the same filter', async ({ app, page, sandbox }) => {
    const list = await openList(app, 'valuations', samplePlace('kadikoy', Level.City), { as: agent });
    await list.getByRole('tab', { name: 'Commercial' }).click();
    await expect
      .poll(() => sandbox.requestsTo('/tasinmazthematicmap').at(-1)?.query)
      .toMatchObject({ PropertyCategory: '2', PropertyType: '5', Rooms: '4' });
    await expect(legend(page)).toBeVisible();

    const counts = sandbox.requestsTo('/tasinmazthematicmap').length;
    await deleteValuation(valuationCards(list).first());
    await expect.poll(() => sandbox.requestsTo('/tasinmazthematicmap')).toHaveLength(counts + 1);
  });
});
