import { sampleListing } from '@sandbox/data/listings';
import { samplePoints } from '@sandbox/index';
import type { PropertyRecord } from '@/core/records/property';
import { chooseChip, numberField, setNumber } from './support/controls';
import { expect, sampleAccounts, test } from './support/fixtures';
import { listingLink, pressDialAction } from './support/listings';
import { searchForPlace } from './support/search';
import { expectNewValuation, openEditForm } from './support/valuationDetail';
import {
  calculate,
  confirmEdit,
  editModal,
  expectStep,
  goToStep,
  missingFields,
  nextButton,
  openWizard,
  QUEUE,
  valuateAtPoll,
  WHILE_POLLING,
} from './support/valuationEntry';

const STREET = '/retailstreetbuffer';
const TYPE = 'Commercial Property Category';
const FLOORS = 'Total Floor of The Building';

test('a warehouse holds Next while a field is missing, and keeps every value after a refusal', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  valuateAtPoll(sandbox, 1);
  await openWizard(app, 'commercial');
  await goToStep(page, 2);

  // The office's fields stop holding Next once they are hidden.
  await chooseChip(page, TYPE, 'Office/Bureau');
  await setNumber(page, FLOORS, 0);
  await expect(missingFields(page)).toContainText('3 missing field');
  await chooseChip(page, TYPE, 'Warehouse/Storage');
  await expect(missingFields(page)).toContainText('1 missing field');
  await expect(nextButton(page)).toBeDisabled();
  await setNumber(page, 'Building Age', 12);

  await goToStep(page, 3);
  await setNumber(page, 'Total Usable Warehouse Area (m²)', 1800);
  await setNumber(page, 'Entry Height', 2);
  await expect(page.getByText('Minimum value that can be: 2.5')).toBeVisible();
  await expect(nextButton(page)).toBeDisabled();
  await setNumber(page, 'Entry Height', 5.5);

  await goToStep(page, 4);
  await expect(page.getByRole('group', { name: 'Facilities' }).getByRole('checkbox')).toHaveCount(20);
  await chooseChip(page, 'Facilities', 'Loading Ramp');

  sandbox.fail(QUEUE, 400, { times: 1 });
  const refused = await calculate(page);
  const Wkt = expect.stringMatching(/^POLYGON/);
  expect(refused).toMatchObject({ Type: 350, Age: 12, WarehouseStoreArea: 1800, EntryHeight: 5.5, Wkt });
  await expect(page.getByText(/^The values you entered are incorrect/)).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Loading Ramp' })).toBeChecked();

  expect(await calculate(page)).toEqual({ ...refused, SalesStatementDate: expect.any(String) });
  await expectNewValuation(page);
});

test("a shop is never sent with an earlier point's street", async ({ app, page, sandbox }) => {
  await openWizard(app, 'commercial');
  const { latitude: Lat, longitude: Long } = samplePoints.kadikoy;
  await expect.poll(() => sandbox.requestsTo(STREET).at(-1)?.body).toMatchObject({ Lat, Long, Level: 0 });

  sandbox.answer(STREET, { ShapeGeometryBuffer: null });
  await searchForPlace(page, 'Lale Sokak 7, Caferağa');
  await expect.poll(() => sandbox.requestsTo(STREET).at(-1)?.body).not.toMatchObject({ Lat });
  await goToStep(page, 3);
  await setNumber(page, 'Ground Floor Closed Area (m²)', 60);
  await goToStep(page, 4);

  expect(await calculate(page)).toMatchObject({ Type: 340, GroundFloorClosedArea: 60, Wkt: '' });
});

test("an office's listing opens the wizard filled in", async ({ app, page }) => {
  const listing = sampleListing(({ type }) => type.wizardCode === 310);
  await app.open({ as: sampleAccounts.owner, link: listingLink(listing) });
  await pressDialAction(page, 'Valuate');
  await expect(page.getByText(/^The form information was automatically filled/)).toBeVisible();
  await expectStep(page, 1);

  await goToStep(page, 2);
  await expect(page.getByRole('radio', { name: 'Office/Bureau' })).toBeChecked();
  await expect(numberField(page, FLOORS)).toHaveValue(String(listing.building?.floorCount));
  await goToStep(page, 3);
  await expect(numberField(page, 'Gross Area (m²)')).toHaveValue(String(listing.area));
});

const edits: [name: string, changes: Partial<PropertyRecord>][] = [
  ['Corner Shop', {}],
  ['Çankaya Office', { SubType: 120, FloorCount: 1, FloorNumber: 0, Possibilities: [50, 100, 150] }],
  ['Konak Warehouse', {}],
];

for (const [name, changes] of edits) {
  test(`an edit without a change sends ${name} back as it is stored`, async ({ app, page, sandbox }) => {
    const stored = await openEditForm(app, sandbox, name, changes);

    const { SalesStatementDate, ...sent } = await confirmEdit(page);
    expect(sent).toMatchObject({ Id: stored.Id, Type: stored.Type, Possibilities: stored.Possibilities });
    expect(stored).toMatchObject(Object.fromEntries(Object.entries(sent).filter(([field]) => field in stored)));
  });
}

test('an edit is polled for through failures, and after a minute Close ends that', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  await page.clock.install();
  await openEditForm(app, sandbox, 'Çankaya Office');
  const close = editModal(page).getByRole('button', { name: 'Close' });
  const polls = () => sandbox.requestsTo(QUEUE, 'GET').length;
  await chooseChip(page, 'Unit Type', 'Detached Office');

  sandbox.fail(QUEUE, 502, { times: 1 });
  await confirmEdit(page);
  await expect(page.getByText(/^There was an error updating/)).toBeVisible();

  sandbox.fail(QUEUE, 500, { method: 'GET' });
  expect(await confirmEdit(page)).toMatchObject({ UnitType: 10, SubType: 140 });
  await expect.poll(polls, WHILE_POLLING).toBeGreaterThan(1);
  await expect(close).toBeDisabled();

  await page.clock.fastForward(60_000);
  await close.click();
  await expect(editModal(page)).toBeHidden();
  const pollsAtClose = polls();
  await page.clock.runFor(11_000);
  expect(polls()).toBe(pollsAtClose);
});
