import { sampleListing } from '@sandbox/data/listings';
import { chooseChip, numberField, setNumber, stepper } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { listingLink, pressDialAction } from './support/listings';
import { searchForPlace } from './support/search';
import { expectNewValuation, openEditForm } from './support/valuationDetail';
import {
  calculate,
  confirmButton,
  confirmEdit,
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
  sandbox.answer('/imar', plan({ HMAX: '15.50', KAT_ADEDI: '5', MAKS_TAKS: '0.40', KAKS: '2.00' }));
  await openWizard(app, 'plot');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).not.toBeEmpty();
  await expect(numberField(page, HEIGHT)).toHaveValue('15.5');

  // Passing through "0.3" must not leave TAKS there.
  await numberField(page, KAKS).clear();
  await numberField(page, KAKS).pressSequentially('0.35');
  await expect(numberField(page, TAKS)).toHaveValue('0.35');

  await chooseChip(page, 'Zoning Type', 'Villa Plot');
  await setNumber(page, FLOORS, 9);
  await expect(numberField(page, HEIGHT)).toHaveValue('27.5');
  await expect(nextButton(page)).toBeDisabled();
  await chooseChip(page, 'Zoning Type', 'In Village');
  await expect(numberField(page, FLOORS)).toBeHidden();
  await expect(nextButton(page)).toBeEnabled();
  await chooseChip(page, 'Zoning Type', 'Residential');
  await expect(numberField(page, FLOORS)).toHaveValue('5');

  await setNumber(page, TAKS, '');
  await page.getByRole('checkbox', { name: 'Free' }).click();
  await expect(numberField(page, FLOORS)).not.toBeEditable();
  await expect(missingFields(page)).toContainText('1 missing field');
  await setNumber(page, TAKS, 1);
  await setNumber(page, KAKS, '');
  // Typing passes through "1.", which equals TAKS and must keep its point.
  await numberField(page, KAKS).pressSequentially('1.5');
  await chooseChip(page, 'Cooperative Deed', 'Yes');
  await goToStep(page, 3);
  await chooseChip(page, 'Facilities', 'On Corner');

  // biome-ignore format: a table
  expect(await calculate(page)).toMatchObject({
    Type: 210, HMax: 15.5, MaxFloor: 5, TAKS: 1, KAKS: 1.5, IsShareHolding: true, OwnedShareArea: 1, TotalShareArea: 2,
    Possibilities: [185],
  });
  await expectNewValuation(page);
});

test('a zoning plan that comes while a figure is typed stays as the service gave it', async ({
  app,
  page,
  sandbox,
}) => {
  const answer = sandbox.fail('/imar', 'stall');
  sandbox.answer('/imar', plan({ MAKS_TAKS: '0.40', KAKS: '2.00' }));
  await openWizard(app, 'plot');
  await goToStep(page, 2);
  await numberField(page, KAKS).pressSequentially('1');
  answer();
  await expect(numberField(page, TAKS)).toHaveValue('0.4');
  await numberField(page, KAKS).press('End');
  await numberField(page, KAKS).pressSequentially('1');
  await expect(numberField(page, KAKS)).toHaveValue('21');
  await expect(numberField(page, TAKS)).toHaveValue('0.4');
});

test('a look back at the map keeps what was entered, and another address starts over', async ({
  app,
  page,
  sandbox,
}) => {
  await openWizard(app, 'plot');
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).not.toBeEmpty();
  await setNumber(page, AREA, 77);
  await chooseChip(page, 'Zoning Type', 'Commercial Zoned');

  await goToStep(page, 1);
  await expect(page.getByText(/ m2$/)).toBeVisible();
  await goToStep(page, 2);
  await expect(numberField(page, AREA)).toHaveValue('77');
  await expect(page.getByRole('radio', { name: 'Commercial Zoned' })).toBeChecked();

  await goToStep(page, 1);
  sandbox.answer('/imar', plan({ KAKS: '0.90' }));
  await searchForPlace(page, 'Lale Sokak 7, Caferağa');
  await goToStep(page, 2);
  await expect(numberField(page, KAKS)).toHaveValue('0.9');
  await expect(numberField(page, HEIGHT)).toBeEmpty();
  await expect(numberField(page, AREA)).not.toHaveValue('77');
  await expect(page.getByRole('radio', { name: 'Residential', exact: true })).toBeChecked();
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

test("the edit form keeps the stored type's limits", async ({ app, page, sandbox }) => {
  await openEditForm(app, sandbox, 'Çankaya Plot', { Type: 280 });
  await chooseChip(page, 'Zoning Type', 'In Village');
  await setNumber(page, FLOORS, 9);
  await expect(confirmButton(page)).toBeDisabled();
  await stepper(page, FLOORS, '-').click();

  expect(await confirmEdit(page)).toMatchObject({ Type: 290, MaxFloor: 8, HMax: 24.5 });
});
