import type { Locator } from '@playwright/test';
import { complexesAt } from '@sandbox/data/homes';
import { listingTypes } from '@sandbox/data/listing/types';
import { type Listing, sampleListing } from '@sandbox/data/listings';
import { propertiesStore } from '@sandbox/data/properties';
import { Level, samplePlace, samplePoints } from '@sandbox/geography';
import { contactsAllowed, pickContacts } from './support/contacts';
import { chooseChip, chooseOption, numberField, selectField, setNumber, topWindow } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { screenViews } from './support/frame';
import { mainMap } from './support/map';
import { openSearch } from './support/search';
import { expectNewValuation, mainPrice, openEditForm, pressEdit } from './support/valuationDetail';
import {
  backButton,
  calculate,
  confirmButton,
  confirmEdit,
  editModal,
  expectStep,
  goToStep,
  missingFields,
  nextButton,
  openWizard,
  QUEUE,
  sampleProperty,
  valuateAtPoll,
  WHILE_POLLING,
} from './support/valuationEntry';

const GROSS_AREA = 'Gross Area (m²)';

const isUncovered = (mapMark: Locator) =>
  mapMark.evaluate((mark) => {
    const { x, y, width, height } = mark.getBoundingClientRect();
    return Boolean(document.elementFromPoint(x + width / 2, y + height)?.closest('[role=application]'));
  });

test('a flat in a complex is entered, valued and shown', async ({ app, page, sandbox, device }) => {
  valuateAtPoll(sandbox, 2);
  const { ComplexId, SiteName } = complexesAt(samplePlace('kadikoy', Level.Parcel)).Data?.at(-1) ?? {};
  await openWizard(app, 'housing', { device: contactsAllowed });

  await chooseOption(page, 'Gated Community Name', String(SiteName));
  await selectField(page, 'Block/Building').click();
  await page.getByRole('radio', { name: /^A Block: \(\d+ Condo - Kat Mülkiyeti\)$/ }).click();
  await chooseOption(page, 'Flat', 'Condo 1 Floor: Zemin -Mesken');
  await chooseOption(page, 'Flat', 'Condo 5 Floor: 2 -Mesken');
  // The pin stays in sight: the sheet doesn't cover it, and the markers of the tab beneath don't move the camera.
  await expect(page.getByTestId('point-information')).toContainText('m2');
  await expect.poll(() => isUncovered(mainMap(page).getByRole('img', { name: 'Selected Location' }))).toBe(true);

  await goToStep(page, 2);
  await expect(numberField(page, 'Room Count')).toHaveValue('3');
  await expect(numberField(page, 'Floor Number')).toHaveValue('2');
  const typicalArea = Number(await numberField(page, GROSS_AREA).inputValue());
  expect(typicalArea).toBeGreaterThan(90);
  await goToStep(page, 3);
  await chooseChip(page, 'Facade', 'South');
  await goToStep(page, 4);
  await chooseChip(page, 'Facilities', 'Security');
  await selectField(page, 'Related Contact(s)').click();
  await pickContacts(page, 'Select Contacts', 'Ahmet Demir');

  const sent = await calculate(page);
  expect(sent).toMatchObject({
    Id: null,
    CreatorId: sampleAccounts.owner.id,
    Latitude: samplePoints.kadikoy.latitude,
    Address: expect.stringMatching(/ \d+$/),
    ContactIds: [expect.any(Number)],
    ComplexId,
    ComplexName: SiteName,
    Area: typicalArea,
    FloorNumber: 2,
    HeatType: 50,
    Faces: [20],
    Possibilities: [20, 50, 130, 80],
  });
  await expect(page.getByText('Calculating value', { exact: true })).toBeVisible();
  const sentAt = Date.now();

  await expectNewValuation(page);
  expect(Date.now() - sentAt).toBeGreaterThan(8000);
  const id = String(sandbox.state(propertiesStore).properties.at(-1)?.record.Id);
  expect(sandbox.requestsTo(QUEUE, 'GET').map(({ query }) => query.propertyId)).toEqual([id, id]);

  const events = (await device.callsTo('pushPlatform.sendDeviceEvent')).filter(([name]) => name === 'valuation');
  expect(events.map(([, fields]) => fields)).toEqual(
    [1, 2, 3, 4].map((step) => ({ step, category: 'house', user_id: sampleAccounts.owner.id })),
  );

  await backButton(page).click();
  await expect.poll(async () => (await screenViews(device)).at(-1)).not.toBe('ValuationDetail');
  expect((await screenViews(device)).at(-1)).not.toBe('ValuationAddHousing');
});

test('what was entered survives the way back, and an invalid number holds Next', async ({
  app,
  page,
  expectErrors,
}) => {
  // The cadastre covers Turkey only.
  expectErrors(/Failed to load resource.*adaparsel/);
  await openWizard(app, 'housing', { at: 'madrid' });
  await page.getByPlaceholder('Gated Community Name If Any').fill('Las Rosas');
  await goToStep(page, 2);
  await expect(numberField(page, 'Living Room Count')).toBeHidden();
  await setNumber(page, 'Room Count', 2);
  await setNumber(page, GROSS_AREA, 150.5);
  await expect(page.getByRole('status')).toContainText(/^2 Room Warning: .* \d+-\d+m²/);

  await setNumber(page, 'Bathroom Count', '');
  await expect(missingFields(page)).toContainText('1 missing field');
  await expect(nextButton(page)).toBeDisabled();
  await chooseChip(page, 'Apartment Type', 'Studio Apartment');
  await expect(missingFields(page)).toBeHidden();

  await goToStep(page, 3);
  await chooseChip(page, 'Heating System', 'Fuel');
  await chooseChip(page, 'Energy Certification Type', 'B');
  await goToStep(page, 1);
  await expect(page.getByPlaceholder('Gated Community Name If Any')).toHaveValue('Las Rosas');
  await goToStep(page, 4);

  expect(await calculate(page)).toMatchObject({
    ComplexId: null,
    ComplexName: 'Las Rosas',
    ...{ ApartmentType: 70, Room: 0, BathRoom: 1 },
    Area: 150,
    HeatType: 150,
    EnergyCertificationType: 2,
  });
});

test('a floor that a late answer puts above its building is asked for again, and not sent', async ({
  app,
  page,
  sandbox,
}) => {
  sandbox.answer(/commonfeatures/i, { Room: 3, Age: 35, FloorCount: 30, ComparableArea: 120 });
  await openWizard(app, 'housing');
  await selectField(page, 'Block/Building').click();
  const answer = sandbox.fail('/adaparsel', 'stall');
  await page.getByRole('radio', { name: /^A Block/ }).click();
  await goToStep(page, 2);
  await setNumber(page, 'Floor Number', 29);
  await goToStep(page, 4);

  const answered = page.waitForResponse(/bagimsizbolum/);
  answer();
  await answered;
  await nextButton(page).click();
  await expectStep(page, 2);
  await expect(missingFields(page)).toContainText('1 missing field');
  const floors = Number(await numberField(page, 'Number of Total Floors').inputValue());
  expect(floors).toBeLessThan(29);
  await setNumber(page, 'Floor Number', floors);
  await goToStep(page, 4);
  expect(await calculate(page)).toMatchObject({ FloorCount: floors, FloorNumber: floors });
});

test('a flat is sent as its steps were left when an answer comes late that expects a house', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const answer = sandbox.fail(/commonfeatures/i, 'stall');
  sandbox.answer(/commonfeatures/i, { IsDetachedHouse: true, Room: 3, Age: 35, FloorCount: 5, ComparableArea: 180 });
  await openWizard(app, 'housing');
  await goToStep(page, 2);
  await setNumber(page, 'Floor Number', 1);
  await goToStep(page, 4);

  const answered = [10, 20].map((type) => page.waitForResponse(new RegExp(`commonfeatures.*=${type}$`, 'i')));
  answer();
  await Promise.all(answered);
  sandbox.fail(QUEUE, 400, { times: 1 });
  const seen = { Type: 10, Room: 0, Area: 20, Age: 0, FloorCount: 2, FloorNumber: 1 };
  expect(await calculate(page)).toMatchObject(seen);

  await goToStep(page, 2);
  await expect(numberField(page, 'Building Age')).toHaveValue('35');
});

test('a listing found by its web address fills the form', async ({ app, page }) => {
  const isTelling = ({ type, views, building }: Listing) =>
    type === listingTypes.flat && views.length > 0 && !!building?.facades.length;
  const { id, area: Area, point, views, building } = sampleListing(isTelling, 'besiktas');
  await openWizard(app, 'housing', { at: null });

  const field = (await openSearch(page, 'URL')).getByRole('textbox', { name: 'URL' });
  await field.fill(`https://homes.example/flat-${id}`);
  await field.press('Enter');
  await expect(selectField(page, 'Block/Building')).toBeVisible();
  await goToStep(page, 4);

  expect(await calculate(page)).toMatchObject({
    ...{ Area, Latitude: point.latitude, Longitude: point.longitude, Views: views, Faces: building?.facades },
    ...{ Room: building?.rooms, FloorNumber: building?.floor, FloorCount: building?.floorCount },
    ...{ Age: building?.age, HeatType: building?.heating },
  });
});

test('an edit without a change sends the stored home back, and closes once it is valued', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource.*adaparsel/);
  valuateAtPoll(sandbox, 1);
  const stored = await openEditForm(app, sandbox, 'Madrid Flat');
  const oldPrice = await mainPrice(page).innerText();
  const userLoads = sandbox.requestsTo('/users/me').length;
  await expect(editModal(page).getByRole('radio', { name: 'Fuel' })).toBeChecked();

  const sent = await confirmEdit(page);
  const storedFields = Object.keys(sent).filter((name) => name in stored && name !== 'UsageStatus');
  expect(storedFields).toEqual(expect.arrayContaining(['Id', 'Room', 'Area', 'HeatType', 'ApartmentType', 'Views']));
  expect(stored).toMatchObject(
    Object.fromEntries(Object.entries(sent).filter(([name]) => storedFields.includes(name))),
  );

  await expect(editModal(page).getByRole('button', { name: 'Close' })).toBeDisabled();
  await expect(editModal(page)).toBeHidden(WHILE_POLLING);
  await expect(mainPrice(page)).not.toHaveText(oldPrice, { useInnerText: true });
  expect(sandbox.requestsTo('/users/me')).toHaveLength(userLoads + 1);
});

test('an edit keeps an apartment type that its place does not mark', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load resource.*adaparsel/);
  const { ApartmentType } = await openEditForm(app, sandbox, 'Lisbon Studio');
  await expect(editModal(page).getByRole('radio', { name: 'Studio' })).toBeChecked();
  expect(await confirmEdit(page)).toMatchObject({ ApartmentType });
});

test('an edit is laid over what another device has changed, and a repeated look-up leaves the form open', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const fail = sandbox.fail(/commonfeatures/i, 502);
  const { ApartmentType = null } = await openEditForm(app, sandbox, 'Garden House');
  await setNumber(page, 'Floor Count', 2);
  sampleProperty(sandbox, 'Garden House', { Age: 33, HeatType: 80, FloorCount: 5 });

  fail();
  sandbox.fail(/commonfeatures/i, 'stall');
  const before = sandbox.requestsTo(/commonfeatures/i).length;
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(() => sandbox.requestsTo(/commonfeatures/i).length).toBeGreaterThan(before);
  await expect(numberField(editModal(page), 'Floor Count')).toHaveValue('2');

  const sent = await confirmEdit(page);
  expect(sent).toMatchObject({ Age: 33, HeatType: 80, FloorCount: 2 });
  expect(sent.ApartmentType ?? null).toBe(ApartmentType);
});

test('a floor that another device has taken from the building is asked for again, and not sent', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Error starting housing valuation:/);
  await openEditForm(app, sandbox, 'Moda Flat', { FloorCount: 9, FloorNumber: 3 });
  await setNumber(page, 'Floor Number', 7);
  sampleProperty(sandbox, 'Moda Flat', { FloorCount: 5, Age: 33 });
  await confirmButton(page).click();

  await expect(page.getByText(/^The values you entered are incorrect/)).toBeVisible();
  await expect(numberField(editModal(page), 'Floor Count')).toHaveValue('5');
  await expect(numberField(editModal(page), 'Floor Number')).toHaveValue('7');
  await expect(confirmButton(page)).toBeDisabled();
  await setNumber(page, 'Floor Number', 4);
  expect(await confirmEdit(page)).toMatchObject({ FloorCount: 5, FloorNumber: 4, Age: 33 });
  expect(sandbox.requestsTo(QUEUE, 'POST')).toHaveLength(1);
});

test('the edit form holds an invalid number, and keeps its edits after a refusal', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error starting housing valuation:/);
  sandbox.fail(QUEUE, { status: 400, body: { detail: 'More than 30 Days have passed.' } });
  await openEditForm(app, sandbox, 'Garden House');

  await setNumber(page, 'Floor Count', 9);
  await expect(confirmButton(page)).toBeDisabled();
  await editModal(page).getByRole('button', { name: 'Close' }).click();
  await expect(editModal(page)).toBeHidden();
  await pressEdit(page);

  await page.getByRole('button', { name: 'Help: Building Information' }).click();
  await expect(topWindow(page).getByRole('img', { name: 'Number of Total Floors' })).toBeVisible();
  await topWindow(page).getByRole('button', { name: 'Close' }).last().click();

  await setNumber(page, 'Floor Count', 2);
  expect(await confirmEdit(page)).toMatchObject({ FloorCount: 2, TotalOpenArea: 420 });
  await expect(page.getByText(/more than 30 days have passed since/)).toBeVisible();
  await expect(numberField(page, 'Floor Count')).toHaveValue('2');
});
