import { sampleListing } from '@sandbox/data/listings';
import { chooseChip, numberField, setNumber, stepper } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { listingLink, pressDialAction } from './support/listings';
import { spotOnMap } from './support/map';
import { expectNewValuation, openEditForm } from './support/valuationDetail';
import {
  calculate,
  confirmButton,
  confirmEdit,
  expectStep,
  goToStep,
  missingFields,
  nextButton,
  openWizard,
  valuateAtPoll,
} from './support/valuationEntry';

const AREA = 'Area (m²)';
const HEIGHT = 'Hmax (m)';
const FLOORS = 'Maximum Floor Permission';
const TAKS = 'Floor Coverage Ratio';
const KAKS = 'Floor Coverage';

const plan = (attributes: object) => ({ features: [{ attributes }] });

test('a plot takes its zoning plan, keeps its figures in step and is valued', async ({ app, page, sandbox }) => {
  valuateAtPoll(sandbox, 1);
  const answer = sandbox.fail('/imar', 'stall');
  sandbox.answer('/imar', plan({ HMAX: '15.50', KAT_ADEDI: '5', MAKS_TAKS: '0.40', KAKS: '2.00' }));
  await openWizard(app, 'plot');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).not.toBeEmpty();
  // A figure that comes after the tap gives way to the first key as well.
  await numberField(page, TAKS).click();
  answer();
  await expect(numberField(page, TAKS)).toHaveValue('0.4');
  await page.keyboard.type('0.45');
  await expect(numberField(page, TAKS)).toHaveValue('0.45');
  await expect(numberField(page, HEIGHT)).toHaveValue('15.5');

  // A slip that its field refuses must not raise KAKS, which would stay up.
  await setNumber(page, TAKS, 4);
  await expect(numberField(page, KAKS)).toHaveValue('2');
  await setNumber(page, TAKS, 0.45);

  // Passing through "0.3" must not leave TAKS there, nor an emptied field its height.
  await setNumber(page, KAKS, 0.35);
  await expect(numberField(page, TAKS)).toHaveValue('0.35');
  await setNumber(page, FLOORS, '');
  await expect(numberField(page, HEIGHT)).toHaveValue('15.5');

  await chooseChip(page, 'Zoning Type', 'Villa Plot');
  await setNumber(page, FLOORS, 9);
  await expect(numberField(page, HEIGHT)).toHaveValue('27.5');
  await expect(nextButton(page)).toBeDisabled();
  await setNumber(page, FLOORS, 8);
  await numberField(page, HEIGHT).fill('27.5');
  // A finger on a button doesn't take the focus out of the field.
  await nextButton(page).dispatchEvent('click');
  await expect(numberField(page, FLOORS)).toHaveValue('9');
  await expectStep(page, 2);
  await expect(nextButton(page)).toBeDisabled();
  await chooseChip(page, 'Zoning Type', 'In Village');
  await expect(numberField(page, FLOORS)).toBeHidden();
  await expect(nextButton(page)).toBeEnabled();
  await chooseChip(page, 'Zoning Type', 'Residential');
  await expect(numberField(page, FLOORS)).toHaveValue('9');

  await setNumber(page, TAKS, '');
  await page.getByRole('checkbox', { name: 'Free' }).click();
  await expect(numberField(page, FLOORS)).not.toBeEditable();
  await expect(missingFields(page)).toContainText('1 missing field');
  await setNumber(page, TAKS, 1);
  // Typing passes through "1.", which equals TAKS and must keep its point.
  await setNumber(page, KAKS, 1.5);
  await chooseChip(page, 'Cooperative Deed', 'Yes');
  await goToStep(page, 3);
  await chooseChip(page, 'Facilities', 'On Corner');

  // biome-ignore format: a table
  expect(await calculate(page)).toMatchObject({
    Type: 210, HMax: 27.5, MaxFloor: 9, TAKS: 1, KAKS: 1.5, IsShareHolding: true, OwnedShareArea: 1, TotalShareArea: 2,
    Possibilities: [185],
  });
  await expectNewValuation(page);
});

test('what was typed stays when the zoning plan comes late, and when it is asked for again', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  const answer = sandbox.fail('/imar', 'stall');
  const fail = sandbox.fail('/imar', 502);
  await openWizard(app, 'plot');
  await goToStep(page, 2);
  await chooseChip(page, 'Zoning Type', 'Commercial Zoned');
  await setNumber(page, HEIGHT, 9.5);
  await setNumber(page, KAKS, 0.9);
  answer();
  await goToStep(page, 3);

  fail();
  sandbox.answer('/imar', plan({ HMAX: '36.50', KAT_ADEDI: '12', MAKS_TAKS: '0.40', KAKS: '2.00' }));
  const before = sandbox.requestsTo('/imar').length;
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(() => sandbox.requestsTo('/imar').length).toBeGreaterThan(before);
  await goToStep(page, 2);
  await expect(numberField(page, TAKS)).toHaveValue('0.4');
  await goToStep(page, 3);
  expect(await calculate(page)).toMatchObject({ Type: 240, HMax: 9.5, MaxFloor: 3, TAKS: 0.4, KAKS: 0.9 });
});

for (const [figures, attributes, sent] of [
  [
    { [TAKS]: 0.3 },
    { HMAX: '36.50', KAT_ADEDI: '12', MAKS_TAKS: '0.40', KAKS: '2.00' },
    { HMax: 36.5, MaxFloor: 12, TAKS: 0.3, KAKS: 0.3 },
  ],
  [{ [HEIGHT]: 9.5, [KAKS]: 0.9 }, { HMAX: 'SERBEST' }, { HMax: 9.5, MaxFloor: 3, TAKS: 0, KAKS: 0.9 }],
] as const) {
  test(`a late zoning plan with the height ${attributes.HMAX} changes nothing that was entered in the step it missed`, async ({
    app,
    page,
    sandbox,
  }) => {
    const answer = sandbox.fail('/imar', 'stall');
    sandbox.answer('/imar', plan(attributes));
    await openWizard(app, 'plot');
    await goToStep(page, 2);
    for (const [field, figure] of Object.entries(figures)) await setNumber(page, field, figure);
    await goToStep(page, 3);

    const answered = page.waitForResponse(/imar/);
    answer();
    await answered;
    expect(await calculate(page)).toMatchObject(sent);
  });
}

test('a look back at the map changes nothing, and a neighbour of the same address brings its own plan', async ({
  app,
  page,
  sandbox,
}) => {
  const street = { name: 'Köy Yolu', description: 'Kadıköy' };
  sandbox.answer('/1.x', { response: { GeoObjectCollection: { featureMember: [{ GeoObject: street }] } } });
  const firstPlan = sandbox.answer('/imar', plan({ HMAX: '36.50', KAT_ADEDI: '12', MAKS_TAKS: '0.40', KAKS: '2.00' }));
  await openWizard(app, 'plot');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).not.toBeEmpty();
  await setNumber(page, AREA, 77);
  await expect(numberField(page, HEIGHT)).toHaveValue('36.5');

  await goToStep(page, 1);
  await expect(page.getByText(/ m2$/)).toBeVisible();
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).toHaveValue('77');
  await expect(numberField(page, HEIGHT)).toHaveValue('36.5');

  await goToStep(page, 1);
  firstPlan();
  sandbox.answer('/imar', { features: [] });
  const before = sandbox.requestsTo('/imar').length;
  const { x, y } = await spotOnMap(page, 0.3, 0.35);
  await page.mouse.click(x, y, { delay: 800 });
  await expect.poll(() => sandbox.requestsTo('/imar').length).toBeGreaterThan(before);
  await goToStep(page, 2);
  await expect(numberField(page, HEIGHT)).toBeEmpty();
  await setNumber(page, KAKS, 0.5);
  await goToStep(page, 3);
  expect(await calculate(page)).toMatchObject({ Area: 77, HMax: 3.5, MaxFloor: 1, TAKS: 0, KAKS: 0.5 });
});

for (const [cadastre, fault] of [
  ['answers last', { delay: 1000 }],
  ['knows no parcel', { status: 200, body: {} }],
] as const) {
  test(`a listing fills what the zoning plan leaves open, when the cadastre ${cadastre}`, async ({
    app,
    page,
    sandbox,
  }) => {
    const listing = sampleListing(({ type }) => type.kind === 'plot');
    sandbox.answer('/imar', plan({ KAKS: '4.00' }));
    sandbox.fail('/adaparsel', fault);
    await app.open({ as: sampleAccounts.owner, link: listingLink(listing) });
    await pressDialAction(page, 'Valuate');
    await expect(page.getByText(/^The form information was automatically filled/)).toBeVisible();
    if ('delay' in fault) await expect(page.getByText(/ m2$/).filter({ visible: true })).toBeVisible();

    await goToStep(page, 2);
    await expect(numberField(page, HEIGHT)).not.toBeEmpty();
    await goToStep(page, 3);
    expect(await calculate(page)).toMatchObject({ Area: listing.area, KAKS: 4 });
  });
}

test('an edit without a change sends the stored plot back', async ({ app, page, sandbox }) => {
  const deed = { IsShareHolding: true, OwnedShareArea: 3, TotalShareArea: 8 };
  const stored = await openEditForm(app, sandbox, 'Çankaya Plot', deed);

  const sent = await confirmEdit(page);
  expect(sent).toMatchObject({ Id: stored.Id, Area: 640, HMax: 15.5, MaxFloor: 5, TAKS: 0.35, KAKS: 1.5, ...deed });
  expect(stored).toMatchObject(Object.fromEntries(Object.entries(sent).filter(([field]) => field in stored)));
});

test('an emptied KAKS takes over the TAKS, and one that is put back is sent', async ({ app, page, sandbox }) => {
  await openEditForm(app, sandbox, 'Çankaya Plot');
  await setNumber(page, KAKS, '');
  await setNumber(page, TAKS, 0.4);
  await expect(numberField(page, KAKS)).toHaveValue('0.4');
  await setNumber(page, KAKS, 1.5);
  expect(await confirmEdit(page)).toMatchObject({ TAKS: 0.4, KAKS: 1.5 });
});

test('the edit form asks for the zoning of the type that is chosen, within its limits', async ({
  app,
  page,
  sandbox,
}) => {
  await openEditForm(app, sandbox, 'Çankaya Plot', { Type: 290, KAKS: null });
  await expect(numberField(page, KAKS)).toBeHidden();
  await chooseChip(page, 'Zoning Type', 'Villa Plot');
  await expect(confirmButton(page)).toBeDisabled();
  await setNumber(page, KAKS, 0.5);
  await setNumber(page, FLOORS, 9);
  await expect(confirmButton(page)).toBeDisabled();
  await stepper(page, FLOORS, '-').click();

  expect(await confirmEdit(page)).toMatchObject({ Type: 280, MaxFloor: 8, HMax: 24.5, KAKS: 0.5 });
});
