import type { Page } from '@playwright/test';
import { sampleListing } from '@sandbox/data/listings';
import { Level, samplePlace, samplePoints } from '@sandbox/geography';
import type { App } from './support/app';
import { chooseChip, numberField, setNumber, stepper } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { listingLink, pressDialAction } from './support/listings';
import { openSearch, searchForPlace } from './support/search';
import { expectNewValuation, openEditForm } from './support/valuationDetail';
import {
  calculate,
  confirmButton,
  confirmEdit,
  editModal,
  goToStep,
  missingFields,
  nextButton,
  openWizard,
  valuateAtPoll,
} from './support/valuationEntry';

const ELEVATION = '/maps/api/elevation/json';
const GEOCODER = '/maps/api/geocode/json';
const NEARBY = '/maps/api/place/nearbysearch/json';

const AREA = 'Area (m²)';
const ROAD = 'Distance to Asphalt Road (km)';
const SETTLEMENT = 'Distance to Settlement (km)';

const detectSlope = (page: Page) => page.getByRole('button', { name: 'Auto Detect: Slope' });
const detectDistances = (page: Page) => page.getByRole('button', { name: /^Auto Detect: Distance/ });
const chip = (page: Page, name: string) => page.getByRole('radio', { name });

async function openLandFeatures(app: App) {
  await openWizard(app, 'land', { at: 'polatli' });
  await goToStep(app.page, 2);
}

test('a vineyard is detected, asked for its crop and valued', async ({ app, page, sandbox }) => {
  valuateAtPoll(sandbox, 1);
  await openLandFeatures(app);
  const area = Math.floor(samplePlace('polatli', Level.Parcel).area);
  await expect(numberField(page, AREA)).toHaveValue(area.toLocaleString('en-US'));

  await chooseChip(page, 'Slope', 'Steep Terrain (%15+)');
  await detectSlope(page).click();
  await expect(chip(page, 'Slightly Sloped')).toBeChecked();
  await page.getByRole('button', { name: 'Elevation Analysis' }).click();
  await expect(page.getByText(/^Avg\. Elevation: \d+\.\dm$/)).toBeVisible();

  await detectDistances(page).click();
  await expect(numberField(page, ROAD)).toHaveValue('0.56');
  await expect(numberField(page, SETTLEMENT)).toHaveValue(/^\d\.\d+$/);
  const settlement = Number(await numberField(page, SETTLEMENT).inputValue());
  expect([ELEVATION, GEOCODER, NEARBY].map((path) => sandbox.requestsTo(path).length)).toEqual([2, 4, 6]);

  await chooseChip(page, 'Cooperative Deed', 'Yes');
  await stepper(page, 'Share Owned', '+').click();
  await expect(numberField(page, 'Total Share')).toHaveValue('3');

  await chooseChip(page, 'Land Type', 'Vineyard, Garden');
  await goToStep(page, 3);
  await chooseChip(page, 'Current Crop', 'Vegetable');
  await goToStep(page, 4);
  await chooseChip(page, 'Facilities', 'Water');
  await chooseChip(page, 'Facilities', 'Electricity');

  // biome-ignore format: a table
  expect(await calculate(page)).toMatchObject({
    Type: 235, Area: area, Slope: 2, CurrentPeriodProductionType: 500, Possibilities: [175, 170],
    DistanceToTheNearestAsphaltRoad: 0.56, DistanceToTheNearestResidentialArea: settlement,
    IsShareHolding: true, OwnedShareArea: '2', TotalShareArea: 3, Latitude: samplePoints.polatli.latitude,
  });
  await expectNewValuation(page);
});

test('Next waits some seconds for the distances that were asked for, unless the user enters them', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/service test failed:/);
  await page.clock.install();
  await openLandFeatures(app);
  const connect = sandbox.fail(/maps\/api/, 'stall');
  await detectDistances(page).click();
  await page.clock.runFor(5000);
  await expect(nextButton(page)).toBeDisabled();
  await page.clock.runFor(6000);
  await expect(page.getByText(/^The road and settlement services cannot be reached/)).toBeVisible();
  await expect(nextButton(page)).toBeEnabled();
  connect();

  const answer = sandbox.fail(NEARBY, 'stall');
  await detectDistances(page).click();
  await expect(nextButton(page)).toBeDisabled();
  await setNumber(page, ROAD, 0);
  await setNumber(page, SETTLEMENT, 0);
  await expect(nextButton(page)).toBeEnabled();

  await setNumber(page, ROAD, '');
  await setNumber(page, SETTLEMENT, '');
  answer();
  await goToStep(page, 3);
  const sent = await calculate(page);
  expect(sent).toMatchObject({ DistanceToTheNearestAsphaltRoad: 0.56 });
  expect(sent.DistanceToTheNearestResidentialArea).toBeGreaterThan(0);
});

test('a service that fails says so and leaves its field to the user', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load resource/, /service test failed:/, /Error calculating slope:/);
  await openLandFeatures(app);

  sandbox.fail(ELEVATION, 403, { times: 1 });
  await detectSlope(page).click();
  await expect(page.getByText(/^Slope detection is temporarily unavailable/)).toBeVisible();

  sandbox.answer(
    ELEVATION,
    { status: 'OK', results: [{ elevation: 40, location: { lat: 41, lng: 29 } }] },
    { times: 1 },
  );
  sandbox.answer(ELEVATION, { status: 'OVER_QUERY_LIMIT' });
  await detectSlope(page).click();
  await expect(page.getByText(/^Too many requests at the moment/)).toBeVisible();
  await expect(detectSlope(page)).toBeEnabled();

  await setNumber(page, ROAD, 7);
  sandbox.fail(GEOCODER, 403);
  await detectDistances(page).click();
  await expect(numberField(page, SETTLEMENT)).not.toHaveValue('');
  await expect(numberField(page, ROAD)).toHaveValue('7');

  const answer = sandbox.fail(NEARBY, 'stall');
  const before = sandbox.requestsTo(NEARBY).length;
  await detectDistances(page).click();
  await expect(page.getByRole('button', { name: /^Calculating.*: Distance/ })).toBeDisabled();
  await setNumber(page, SETTLEMENT, 3);
  answer();
  // The probe's, and then those of the estimate itself.
  await expect.poll(() => sandbox.requestsTo(NEARBY).length).toBe(before + 6);
  await expect(detectDistances(page)).toBeEnabled();
  await expect(numberField(page, SETTLEMENT)).toHaveValue('3');

  sandbox.fail(NEARBY, 'drop');
  await detectDistances(page).click();
  await expect(page.getByText(/^The road and settlement services cannot be reached/)).toBeVisible();
});

test('without a parcel the area holds Next, and so does a share only while it shows', async ({
  app,
  page,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource.*adaparsel/);
  await openWizard(app, 'land', { at: 'madrid' });
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).toHaveValue('0');
  await expect(nextButton(page)).toBeDisabled();

  await setNumber(page, AREA, 5000);
  await chooseChip(page, 'Cooperative Deed', 'Yes');
  await setNumber(page, 'Share Owned', 0);
  await expect(missingFields(page)).toBeVisible();

  await setNumber(page, 'Share Owned', 30);
  await setNumber(page, 'Total Share', 120);
  await expect(numberField(page, 'Total Share')).toHaveValue('120');
  await expect(numberField(page, 'Share Owned')).toHaveValue('30');

  await setNumber(page, 'Share Owned', 0);
  await chooseChip(page, 'Cooperative Deed', 'No');

  await goToStep(page, 3);
  expect(await calculate(page)).toMatchObject({ Type: 230, Area: 5000, OwnedShareArea: 1, TotalShareArea: 1 });
});

test('the area follows the chosen parcel until the user enters one', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load resource.*adaparsel/);
  await openWizard(app, 'land');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).not.toHaveValue('0');
  const firstArea = await numberField(page, AREA).inputValue();

  await goToStep(page, 1);
  await searchForPlace(page, 'Lale Sokak 7, Caferağa');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).not.toHaveValue(firstArea);

  await goToStep(page, 1);
  const findParcels = sandbox.fail(/adaparsel/, 404);
  await searchForPlace(page, 'Lale Sokak 9, Caferağa');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).toHaveValue('0');
  findParcels();

  await setNumber(page, AREA, 777);
  await goToStep(page, 1);
  await page.getByRole('button', { name: 'My location' }).last().click();
  await expect(page.getByText(new RegExp(`${firstArea}(\\.\\d+)? m2$`))).toBeVisible();
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).toHaveValue('777');
});

test('a land listing opens the wizard with its own area, not that of its parcel', async ({ app, page }) => {
  const listing = sampleListing(({ type }) => type.kind === 'land', 'polatli');
  await app.open({ as: sampleAccounts.owner, link: listingLink(listing) });
  await pressDialAction(page, 'Valuate');
  await expect(page.getByText(/automatically filled/)).toBeVisible();

  await goToStep(page, 3);
  expect(await calculate(page)).toMatchObject({ Area: listing.area });
});

test('a listing found by its web address gives the area and the views', async ({ app, page }) => {
  const listing = sampleListing(({ type, views }) => type.kind === 'land' && views.length > 0, 'polatli');
  await openWizard(app, 'land', { at: null });

  const field = (await openSearch(page, 'URL')).getByRole('textbox', { name: 'URL' });
  await field.fill(`https://homes.example/field-${listing.id}`);
  await field.press('Enter');
  await expect(page.getByTestId('search-bar').last()).toContainText(listing.district.name);
  await goToStep(page, 3);

  expect(await calculate(page)).toMatchObject({ Area: listing.area, Views: listing.views });
});

for (const name of ['Family Vineyard', 'Olive Grove']) {
  test(`an edit without a change sends the ${name} back as it is stored`, async ({ app, page, sandbox }) => {
    const stored = await openEditForm(app, sandbox, name);

    const sent = Object.entries(await confirmEdit(page)).filter(([, value]) => value !== null);
    expect({ ...stored, OnlyValuation: false }).toMatchObject(Object.fromEntries(sent));
    expect(sent.map(([field]) => field)).toEqual(expect.arrayContaining(['Slope', 'OwnedShareArea', 'Views']));
  });
}

test('the edit form follows the type with its crop, and holds a road that is too far', async ({
  app,
  page,
  sandbox,
}) => {
  const stored = await openEditForm(app, sandbox, 'Family Vineyard');
  await chooseChip(editModal(page), 'Land Type', 'Crop Field');
  await expect(chip(page, 'Vegetable')).toBeHidden();
  await chooseChip(editModal(page), 'Land Type', 'Vineyard, Garden');
  await expect(chip(page, 'Cereal')).toBeChecked();

  const location = { lat: Number(stored.Latitude) + 1, lng: stored.Longitude };
  sandbox.answer(GEOCODER, { status: 'OK', results: [{ geometry: { location } }] });
  const road = 'Distance to Apshalt Road (km)';
  await detectDistances(page).click();
  await expect(numberField(page, road)).toHaveValue('111.19');
  await expect(confirmButton(page)).toBeDisabled();

  const { DistanceToTheNearestAsphaltRoad = null } = stored;
  await setNumber(page, road, Number(DistanceToTheNearestAsphaltRoad));
  expect(await confirmEdit(page)).toMatchObject({
    DistanceToTheNearestAsphaltRoad,
    CurrentPeriodProductionType: 100,
  });
});
