import type { Page } from '@playwright/test';
import { sampleListing } from '@sandbox/data/listings';
import { Level, placeAt, samplePlace, samplePoints } from '@sandbox/geography';
import type { PropertyKind } from '@/features/valuation_entry';
import { submitPassword } from './support/auth';
import { chooseChip, numberField, setNumber, topWindow } from './support/controls';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTab } from './support/frame';
import { listingLink, listingPage, pressDialAction } from './support/listings';
import { valuationCard } from './support/lists';
import { longPress, startAt, tapRegion } from './support/map';
import { mainPrice } from './support/valuationDetail';
import {
  backButton,
  calculate,
  changePlace,
  expectPlace,
  expectStep,
  goToStep,
  nextButton,
  openWizard,
  QUEUE,
} from './support/valuationEntry';

const CHOOSER = 'tavorin://en/property-value';
const card = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a visitor is sent to sign in from the chooser, and comes back to a linked wizard', async ({ app, page }) => {
  await app.open({ link: CHOOSER });
  await card(page, 'Plot').click();
  await expect(card(page, 'Continue with Google')).toBeVisible();

  await app.open({ link: 'tavorin://en/properties/add/housing' });
  await expect(page.getByText('Sign in to continue.')).toBeVisible();
  await expect(nextButton(page)).toBeHidden();
  await card(page, 'Sign In').click();
  await submitPassword(page, sampleAccounts.owner);
  await expect(nextButton(page)).toBeVisible();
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

test('a parcel that was tapped on the map is the place', async ({ app, page }) => {
  const [block, parcel] = [samplePlace('polatli', Level.Block), samplePlace('polatli', Level.Parcel)];
  await openWizard(app, 'land', { at: null, ...startAt(samplePlace('polatli')) });
  for (const { name } of [block, parcel]) {
    // The first tap names it.
    await tapRegion(page, name);
    await tapRegion(page, name);
    await expect(page.getByTestId('search-bar').last()).toContainText(`, ${name}`);
  }

  await goToStep(page, 3);
  const { Latitude, Longitude, ...sent } = await calculate(page);
  expect(placeAt({ latitude: Number(Latitude), longitude: Number(Longitude) }, Level.Parcel)?.id).toBe(parcel.id);
  expect(sent).toMatchObject({ Area: Math.floor(parcel.area), Address: expect.stringMatching(/ \d+$/) });
});

test('a valuation that fails to start keeps every value, but sends no garden once it is a flat', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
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

  await goToStep(page, 2);
  await chooseChip(page, 'Housing Type', 'Flat');
  await goToStep(page, 4);
  expect(await calculate(page)).toMatchObject({ Type: 10, TotalOpenArea: '' });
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
  const answer = sandbox.fail(/commonfeatures/i, 'stall');
  await device.write('position', samplePoints.cankaya);
  await page.getByRole('button', { name: 'My location' }).last().click();
  await expect(nextButton(page)).toBeDisabled();
  arrive();

  await nextButton(page).dblclick();
  await expectStep(page, 2);
  await expect(nextButton(page)).toBeDisabled();
  answer();
  await expect(nextButton(page)).toBeEnabled();

  sandbox.fail(/commonfeatures/i, 500);
  await changePlace({ page, device }, 'kadikoy');
  await goToStep(page, 2);
  await setNumber(page, 'Floor Number', 1);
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

test('a double tap on "Valuate" opens the chooser, and not the wizard of the card beneath the finger', async ({
  app,
  page,
}) => {
  await app.open({ as: sampleAccounts.agent });
  await mainTab(page, 'Analysis').click();
  await page.getByRole('button', { name: 'More actions' }).filter({ visible: true }).click();
  await page.getByRole('menuitem', { name: 'Valuate' }).dblclick({ delay: 60 });
  await page.getByRole('button', { name: 'Land', exact: true }).click();
  await expectStep(page, 1);
});

test('a wizard keeps its place when another one moves the map, and shows it again on its first step', async ({
  app,
  page,
  device,
}) => {
  await openWizard(app, 'housing');
  await goToStep(page, 3);

  await device.emit('link', 'tavorin://en/properties/add/land');
  await expectStep(page, 1);
  await changePlace({ page, device }, 'cankaya');
  await backButton(page).click();

  await expectStep(page, 3);
  await goToStep(page, 1);
  await expectPlace(page, 'kadikoy');
  await goToStep(page, 4);
  const { latitude: Latitude } = samplePoints.kadikoy;
  expect(await calculate(page)).toMatchObject({ Latitude, Address: expect.stringMatching(/ \d+$/) });
});

/** All that a wizard asks about a place. */
const LOOK_UPS = /geo\/map$|\/1\.x|adaparsel|imar|commonfeatures|complexsearch|retailstreetbuffer/i;

interface SlowValuation {
  kind: PropertyKind;
  /** What the service says of the first place, and of the second. */
  answers?: [path: RegExp, first: object, second: object];
  /** On the second step, at the first place. */
  enter: (page: Page) => Promise<void>;
  lastStep: number;
  sent: object;
}

const zoning = (attributes: object) => ({ features: [{ attributes }] });

const slowValuations: SlowValuation[] = [
  {
    kind: 'housing',
    answers: [
      /commonfeatures/i,
      { Room: 3, Age: 35, FloorCount: 9, ComparableArea: 120, Possibilities: [{ Id: 110, Value: 1 }] },
      { Room: 2, Age: 2, FloorCount: 4, ComparableArea: 75, Possibilities: [{ Id: 50, Value: 1 }] },
    ],
    enter: (page) => setNumber(page, 'Bathroom Count', 2),
    lastStep: 4,
    sent: { BathRoom: 2, Room: 2, Age: 2, FloorCount: 4, Area: 75, Possibilities: [50] },
  },
  {
    kind: 'plot',
    answers: [
      /imar/,
      zoning({ HMAX: '36.50', KAT_ADEDI: '12', MAKS_TAKS: '0.40', KAKS: '2.00' }),
      zoning({ HMAX: '9.50', KAT_ADEDI: '3', KAKS: '0.90' }),
    ],
    enter: (page) => setNumber(page, 'Floor Coverage Ratio', 0.25),
    lastStep: 3,
    sent: {
      TAKS: 0.25,
      HMax: 9.5,
      MaxFloor: 3,
      KAKS: 0.9,
      Area: Math.floor(samplePlace('cankaya', Level.Parcel).area),
    },
  },
  {
    kind: 'land',
    async enter(page) {
      await setNumber(page, 'Distance to Water Source (km)', 4);
      await page.getByRole('button', { name: /^Auto Detect: Distance/ }).click();
      await expect(numberField(page, 'Distance to Settlement (km)')).not.toHaveValue('');
    },
    lastStep: 3,
    sent: {
      DistanceToTheNearestWaterSupply: 4,
      DistanceToTheNearestResidentialArea: 0,
      Area: Math.floor(samplePlace('cankaya', Level.Parcel).area),
    },
  },
  {
    kind: 'commercial',
    answers: [
      /retailstreetbuffer/,
      { ShapeGeometryBuffer: 'SRID=4326;POLYGON((1 1))' },
      { ShapeGeometryBuffer: 'SRID=4326;POLYGON((2 2))' },
    ],
    async enter(page) {
      await chooseChip(page, 'Commercial Property Category', 'Warehouse/Storage');
      await setNumber(page, 'Building Age', 12);
      await goToStep(page, 3);
      await setNumber(page, 'Total Usable Warehouse Area (m²)', 1800);
    },
    lastStep: 4,
    sent: { Type: 350, Age: 12, WarehouseStoreArea: 1800, Wkt: 'POLYGON((2 2))' },
  },
];

for (const { kind, answers, enter, lastStep, sent } of slowValuations) {
  test(`over a slow line, ${kind} is valued at the place chosen last, with all that was entered`, async ({
    app,
    page,
    device,
    sandbox,
  }) => {
    sandbox.fail(LOOK_UPS, { delay: 1200 });
    const isFirstPlace = answers && sandbox.answer(answers[0], answers[1]);
    await openWizard(app, kind);
    await goToStep(page, 2);
    await enter(page);

    isFirstPlace?.();
    if (answers) sandbox.answer(answers[0], answers[2]);
    await changePlace({ page, device }, 'cankaya');
    await goToStep(page, lastStep);
    const { latitude: Latitude, longitude: Longitude } = samplePoints.cankaya;
    expect(await calculate(page)).toMatchObject({ ...sent, Latitude, Longitude });
  });
}

test('a listing is valued at its own place, which is asked for when it has none or cannot be loaded', async ({
  app,
  page,
  device,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /goToPoint|goToDistrict|geo/i);
  await openWizard(app, 'housing');
  const listing = sampleListing(({ type }) => type.kind === 'housing', 'besiktas');
  await device.emit('link', listingLink(listing));
  await expect(listingPage(page)).toBeVisible();

  const arrive = sandbox.fail(/geo\/map/, 502);
  await pressDialAction(page, 'Valuate');
  await expect(page.getByText(/^The form information was automatically filled/)).toBeVisible();
  await nextButton(page).click();
  await expect(page.getByText(/^First, choose a location/)).toBeVisible();
  await expectStep(page, 1);

  arrive();
  await backButton(page).click();
  await pressDialAction(page, 'Valuate');
  await goToStep(page, 4);
  expect(await calculate(page)).toMatchObject({ Latitude: listing.point.latitude, Area: listing.area });
});

test('a property is sent with its address, which may come late', async ({ app, page, device, sandbox }) => {
  await openWizard(app, 'plot');
  const answer = sandbox.fail('/1.x', 'stall');
  await changePlace({ page, device }, 'cankaya');
  await goToStep(page, 3);
  await expect(nextButton(page)).toBeDisabled();
  answer();
  expect(await calculate(page)).toMatchObject({ Address: expect.stringMatching(/ \d+$/) });
});

test('look-ups that are never answered hold no step for ever', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load|Network error/);
  await page.clock.install();
  await openWizard(app, 'housing');
  sandbox.fail(LOOK_UPS, 'stall');
  await page.getByRole('button', { name: 'One level up' }).last().click();
  await expect(nextButton(page)).toBeDisabled();
  // The user may choose another place by then, but not go on with the one before.
  await page.clock.runFor(20_000);
  await expect(page.getByRole('button', { name: 'My location' }).last()).toBeEnabled();
  await expect(nextButton(page)).toBeDisabled();
  await page.clock.runFor(41_000);
  await goToStep(page, 4);
  expect(await calculate(page)).toMatchObject({ Latitude: samplePoints.kadikoy.latitude });
});

test('whoever leaves the wait finds the value in the list and on its page once it is there', async ({ app, page }) => {
  await page.clock.install();
  await openWizard(app, 'plot');
  await goToStep(page, 3);
  const { Name } = await calculate(page);
  await page.getByRole('button', { name: 'Back' }).click();

  await mainTab(page, 'Valuations').click();
  const valuation = valuationCard(page.getByTestId('valuations'), String(Name));
  await expect(valuation).toContainText('Calculating value');
  await valuation.click();
  await expect(mainPrice(page)).toHaveText('Calculating value...');
  await page.clock.runFor(60_000);
  await expect(mainPrice(page)).toContainText('₺');
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expect(valuation).toContainText('₺');
});

test.describe('on Android', () => {
  test.use(devices.androidPhone);

  test("only the header's arrow leaves the wait, and that ends its polling", async ({ app, page, sandbox, device }) => {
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
