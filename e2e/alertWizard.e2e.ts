import type { Page } from '@playwright/test';
import { alertsStore, ringingAlertOf } from '@sandbox/data/alerts';
import { sampleContactIds } from '@sandbox/data/contacts';
import { Level, placeFields, samplePlace, samplePoints } from '@sandbox/geography';
import type { Sandbox } from '@sandbox/index';
import { alertCard, alertCards, goToAlertStep, openAlerts, pressAlertAction, startAlert } from './support/alerts';
import { analysisList } from './support/analysis';
import { contactsAllowed, pickContacts, sheet } from './support/contacts';
import { chooseChip, slideTo } from './support/controls';
import { contactDetail } from './support/crm';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, storedTrail } from './support/frame';
import { pressDialAction } from './support/listings';
import { drawTriangle, mainMap, startAt } from './support/map';
import { showScreen } from './support/screens';

const { agent } = sampleAccounts;
const SAME_NAME = /You have another alarm with the same name/;
const WENT_WRONG = /Something went wrong/;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const nameField = (page: Page) => page.getByRole('textbox', { name: 'Alarm Name' });
const lastSaved = (sandbox: Sandbox) => sandbox.requestsTo('/alert', 'POST').at(-1)?.body;

test('an alert at a point is saved with exactly what was chosen, under a name of its own', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await openAlerts(app, { as: agent, device: { ...contactsAllowed, position: samplePoints.kadikoy } });
  // The radius is the map's, which the analysis sets.
  await mainTab(page, 'Analysis').click();
  await expect(analysisList(page)).toBeVisible();
  await mainTab(page, 'CRM').click();
  await startAlert(page);
  await button(page, 'My location').click();
  await expect(page.getByTestId('point-information')).toBeVisible();
  await goToAlertStep(page, 2);
  await chooseChip(page, 'Real Estate', 'Land/Plot');
  await chooseChip(page, 'Type', 'For Rent');
  await expect(page.getByRole('radio', { name: 'Land/Plot' })).toHaveCount(0);

  await goToAlertStep(page, 3);
  await chooseChip(page, 'Room Count', '2');
  await chooseChip(page, 'Facilities', 'Indoor Pool');
  await button(page, 'Back').last().click();
  await goToAlertStep(page, 4);
  await slideTo(page, 'Price Range', 11 / 15, 0);

  await goToAlertStep(page, 5);
  await expect(nameField(page)).not.toHaveValue('');
  await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
  await pickContacts(page, 'Select Contacts', 'Zeynep');
  await nameField(page).fill(' ');
  await expect(button(page, 'Complete')).toBeDisabled();
  await nameField(page).fill('My Work Region');
  await expect(page.getByText(SAME_NAME)).toBeVisible();
  await expect(button(page, 'Complete')).toBeDisabled();
  await nameField(page).fill('My Work Regions');
  await button(page, 'Complete').click();

  await expect(alertCard(page, 'My Work Regions')).toContainText('R | Zeynep Arslan');
  const { CountryId, CityId, CountyId, DistrictId } = placeFields(samplePlace('kadikoy'));
  const unset = (...flags: string[]) => Object.fromEntries(flags.map((flag) => [flag, false]));
  expect(lastSaved(sandbox)).toEqual({
    ...{ Name: 'My Work Regions', UserId: agent.id, ContactIds: sampleContactIds(agent.id, 'zeynep') },
    ...{ CountryId, CityId, CountyId, DistrictId, Address: expect.stringMatching(/^Bahariye Caddesi/), Wkt: '' },
    ...{ Level: 0, Lat: samplePoints.kadikoy.latitude, Lon: samplePoints.kadikoy.longitude, Distance: 0.5 },
    ...{ PropertyPriceType: 2, PropertyCategory: 1, PropertyType: 4, Rooms: 2, BuildYear: 5, FloorNumber: 5 },
    ...{ ListingType: 1, ListingActive: 1, MinDuration: 0 },
    ...{ AreaMin: 50, AreaMax: 750, PriceMin: 10_000, PriceMax: 100_000 },
    AttributeSwimmingPoolIndoor: true,
    ...unset('AttributeEstateHousing', 'AttributeSwimmingPoolOutdoor', 'AttributeElevator', 'AttributeGenerator'),
    ...unset('AttributeParkingAreaOutdoor', 'AttributeParkingAreaIndoor', 'AttributeSecurity'),
    ...unset('ViewCity', 'ViewNature', 'ViewLake', 'ViewSea', 'ViewBosporus'),
  });
  expect((await device.callsTo('analytics.logEvent')).flat()).toContain('alarm_set');
});

test('an alert that is named before its place has an address waits for that', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await openAlerts(app, { as: agent, device: { position: samplePoints.kadikoy } });
  await startAlert(page);
  const answer = sandbox.fail('/1.x', 'stall');
  await device.write('position', samplePoints.cankaya);
  await button(page, 'My location').click();
  await expect(page.getByTestId('point-information')).toBeVisible();
  await goToAlertStep(page, 5);
  await nameField(page).fill('By the Ferry');
  await expect(button(page, 'Complete')).toBeDisabled();
  answer();
  await button(page, 'Complete').click();
  await expect.poll(() => lastSaved(sandbox)).toMatchObject({ Address: expect.stringMatching(/ \d+$/) });
});

test('the contact that an alert was started for can be taken out', async ({ app, page, sandbox }) => {
  await openAlerts(app, { as: agent, device: contactsAllowed, ...startAt(samplePlace('kadikoy', Level.District)) });
  await showScreen(page, { screen: 'AlertAdd', params: { contactId: sampleContactIds(agent.id, 'zeynep')[0] } });
  await goToAlertStep(page, 5);
  await page.getByRole('button', { name: /^Remove: Zeynep/ }).click();
  await nameField(page).fill('For nobody');
  await button(page, 'Complete').click();
  await expect.poll(() => lastSaved(sandbox)).toMatchObject({ ContactIds: [] });
});

test('a county needs a polygon, which is sent as WKT and never outlives the wizard', async ({ app, page, sandbox }) => {
  await openAlerts(app, { as: agent, ...startAt(samplePlace('kadikoy', Level.County)) });
  await startAlert(page);
  await drawTriangle(page);
  await button(page, 'Close').click();

  await startAlert(page);
  await button(page, 'Next').click();
  await expect(page.getByText('You must select a location or district to set an alarm.')).toBeVisible();

  await drawTriangle(page);
  await goToAlertStep(page, 5);
  await nameField(page).fill('Triangle');
  await button(page, 'Complete').click();
  await expect(alertCard(page, 'Triangle')).toBeVisible();
  expect(lastSaved(sandbox)).toMatchObject({ Level: 4, Wkt: expect.stringMatching(/^POLYGON\(\((.+?, ){3}.+\)\)$/) });
});

test('an alert keeps its place, its area and its name while another place is shown over it', async ({
  app,
  page,
  sandbox,
}) => {
  await openAlerts(app, {
    as: agent,
    device: { ...contactsAllowed, position: samplePoints.cankaya },
    ...startAt(samplePlace('kadikoy', Level.District)),
  });
  await startAlert(page);
  await drawTriangle(page);
  await goToAlertStep(page, 5);
  await nameField(page).fill('By the Sea');
  await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
  await pickContacts(page, 'Select Contacts', 'Zeynep');
  await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
  await sheet(page, 'Select Contacts').getByRole('button', { name: 'Zeynep Arslan', exact: true }).click();
  await pressDialAction(page, 'Set Alarm');
  await button(page, 'My location').last().click();
  await expect(page.getByTestId('point-information')).toBeVisible();
  await button(page, 'Back').filter({ visible: true }).first().click();
  await expect(contactDetail(page)).toBeVisible();

  sandbox.fail('/alert', { delay: 1500 }, { method: 'POST', times: 1 });
  await contactDetail(page).getByRole('button', { name: 'Back' }).click();
  for (let step = 5; step > 1; step--) await button(page, 'Back').last().click();
  await expect(button(page, 'Search').last()).toContainText('Kadıköy');
  await expect(page.getByTestId('drawing-banner')).toContainText('The alarm area has been set');
  await goToAlertStep(page, 5);
  await button(page, 'Complete').click();
  await page.getByRole('combobox', { name: 'Related Contact(s)' }).click();
  await sheet(page, 'Select Contacts').getByRole('button', { name: 'Zeynep Arslan', exact: true }).click();
  await expect.poll(() => sandbox.state(alertsStore).alerts.at(-1)?.Name).toBe('By the Sea');
  expect(lastSaved(sandbox)).toMatchObject({
    Level: 4,
    Wkt: expect.stringMatching(/^POLYGON/),
    CityId: placeFields(samplePlace('kadikoy')).CityId,
    Address: expect.stringContaining('Kadıköy'),
  });
  // The slow save has closed its own wizard, and not what was opened since.
  await contactDetail(page).getByRole('button', { name: 'Back' }).click();
  await expect(button(page, 'Complete')).toHaveCount(0);
  await expect(page.getByTestId('alert-list')).toBeVisible();
});

test('an area that is confirmed in an edit is saved, although the analysis beneath has a map of its own', async ({
  app,
  page,
  sandbox,
}) => {
  const { Name } = ringingAlertOf(agent.id);
  await openAlerts(app, { as: agent });
  await mainTab(page, 'Analysis').click();
  await expect(analysisList(page)).toBeVisible();
  await mainTab(page, 'CRM').click();
  await alertCard(page, Name).getByRole('button', { name: Name }).click();
  await button(page, 'Edit').last().click();
  const requests = sandbox.requests.length;
  await drawTriangle(page);
  await expect(page.getByTestId('drawing-banner')).toContainText('area');
  await goToAlertStep(page, 5);
  expect(
    sandbox.requests.slice(requests).filter(({ body, query }) => JSON.stringify([body, query]).includes('POLYGON')),
  ).toEqual([]);
  await button(page, 'Save').click();
  await expect.poll(() => lastSaved(sandbox)).toMatchObject({ Level: 4, Wkt: expect.stringMatching(/^POLYGON/) });
});

test('renaming an alert changes nothing else, and a save that is not confirmed keeps the wizard', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of (400|502)/);
  const { Id, Name } = ringingAlertOf(agent.id);
  const stored = () => sandbox.state(alertsStore).alerts.find((alert) => alert.Id === Id);
  const before = structuredClone(stored());
  // Without access to the contacts, the wizard cannot show the alert's three links.
  await openAlerts(app, { as: agent });
  await pressAlertAction(alertCard(page, Name), 'Edit');
  await goToAlertStep(page, 5);

  await nameField(page).fill('Lisbon Flats');
  await button(page, 'Save').click();
  await expect(page.getByText(SAME_NAME)).toBeVisible();

  // Another device edits the alert meanwhile.
  const elsewhere = { PriceMax: 5_000_000, ContactIds: sampleContactIds(agent.id, 'ahmet', 'zeynep') };
  Object.assign(stored() ?? {}, elsewhere);
  await nameField(page).fill('By the Ferry');
  sandbox.fail('/alert', 502, { method: 'POST', times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText(WENT_WRONG)).toBeVisible();

  await button(page, 'Save').click();
  await expect(alertCard(page, 'By the Ferry')).toBeVisible();
  expect(stored()).toMatchObject({ ...before, ...elsewhere, Name: 'By the Ferry' });
});

test('the map goes back once an edit closes, even if it was still on its way to the alert', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  const { Name } = ringingAlertOf(agent.id);
  await openAlerts(app, { as: agent });
  await expect(alertCard(page, Name)).toBeVisible();
  const trail = await storedTrail(device);
  const names = await alertCards(page).allInnerTexts();
  const answer = sandbox.fail('/geo/map', 'stall');
  const requests = sandbox.requestsTo('/geo/map').length;
  await pressAlertAction(alertCard(page, 'Offices in Beşiktaş'), 'Edit');
  await expect.poll(() => sandbox.requestsTo('/geo/map').length).toBeGreaterThan(requests);
  await button(page, 'Close').click();
  answer();

  await pressAlertAction(alertCard(page, Name), 'Edit');
  await expect(button(page, 'Search').last()).toContainText('Caferağa');
  await button(page, 'Close').click();
  await expect(alertCards(page)).toHaveText(names, { useInnerText: true });
  expect(await storedTrail(device)).toEqual(trail);
});

test('an edit waits for a good read, and for its stored polygon to be confirmed', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  const stored = sandbox
    .state(alertsStore)
    .alerts.find((alert) => alert.UserId === agent.id && alert.Name === 'Seaside Rentals');
  // As the web site takes it, between two stops of the slider.
  Object.assign(stored ?? {}, { PriceMax: 82_000 });
  await openAlerts(app, { as: agent });
  sandbox.fail('/alert', 502, { times: 1 });
  await pressAlertAction(alertCard(page, 'Seaside Rentals'), 'Edit');
  await expect(button(page, 'Try Again')).toBeVisible();
  await expect(button(page, 'Next')).toBeDisabled();

  await button(page, 'Try Again').click();
  const confirm = mainMap(page).getByTestId('drawing-banner').getByRole('button', { name: 'Ok' });
  await confirm.waitFor();
  // A finger reaches each corner: none lies under the banner or a button.
  for (const corner of await page.getByRole('button', { name: /^Corner/ }).all()) await corner.click({ trial: true });
  await button(page, 'Next').click();
  await expect(page.getByText(/^First, complete the area drawing/)).toBeVisible();

  await confirm.click();
  await goToAlertStep(page, 4);
  await slideTo(page, 'Price Range', 2 / 15, 0);
  await goToAlertStep(page, 5);
  await button(page, 'Save').click();
  await expect(alertCard(page, 'Seaside Rentals')).toBeVisible();
  expect(lastSaved(sandbox)).toMatchObject({
    Level: 4,
    Wkt: 'POLYGON((29.033 40.985, 29.04 40.985, 29.04 40.99, 29.033 40.99, 29.033 40.985))',
    PriceMin: 500,
    PriceMax: 82_000,
  });
});
