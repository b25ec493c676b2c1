import { devices, expect, test } from './support/fixtures';
import { storedTrail } from './support/frame';
import { boxOf } from './support/gestures';
import { intro, readSlides, tour } from './support/intro';
import { searchBar } from './support/search';
import { openWizard } from './support/valuationEntry';

test("a fresh install asks for both permissions, lands on the device's city and runs the tour, once", async ({
  app,
  page,
  device,
}) => {
  await app.open({ isFirstRun: true });
  await expect(intro(page).getByRole('button')).toHaveText(['Next']);
  await readSlides(page);

  await expect(intro(page)).toBeHidden();
  expect(await device.read('permissions')).toMatchObject({ notifications: 'granted', location: 'granted' });
  expect(await device.callsTo('pushPlatform.setUserPermission')).toEqual([[true]]);
  await expect.poll(() => storedTrail(device)).toEqual(['World', 'Turkiye', 'İstanbul']);
  await expect(page.getByTestId('home-trends')).toContainText('Kadıköy');

  await expect(tour(page).getByRole('button')).toHaveText(['Skip', 'Next']);
  for (let step = 1; step < 9; step++) await tour(page).getByRole('button', { name: 'Next' }).click();
  await expect(tour(page)).toContainText('Expand Action Menu');
  await tour(page).getByRole('button', { name: 'Finish' }).click();
  await expect(tour(page)).toBeHidden();

  await page.clock.install();
  await app.restart();
  await expect(page.getByTestId('home-trends')).toContainText('Kadıköy');
  await page.clock.runFor(1500);
  await expect(intro(page).or(tour(page))).toHaveCount(0);
});

test("a position that comes after the map's tour still leads to the device's city", async ({ app, page, device }) => {
  await app.open({ isFirstRun: true, device: { satellites: { areInView: false } } });
  await readSlides(page);
  await tour(page).getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('button', { name: 'Map', exact: true }).click();
  for (let step = 1; step < 6; step++) await tour(page).getByRole('button', { name: 'Next' }).click();
  await tour(page).getByRole('button', { name: 'Finish' }).click();
  await expect.poll(() => device.stored('mapTutorialCompleted')).toBe('true');
  await expect(searchBar(page)).toContainText('World');

  await device.write('satellites', { areInView: true });
  await expect.poll(() => storedTrail(device)).toEqual(['World', 'Turkiye', 'İstanbul']);
});

test("the map's tour in a valuation skips the breadcrumbs, which are not there", async ({ app, page }) => {
  await openWizard(app, 'housing', { at: null, storage: { mapTutorialCompleted: '' } });
  await tour(page).getByRole('button', { name: 'Next' }).click();
  await expect(tour(page).getByRole('heading')).toHaveText('Map Layers');
});

test.describe('on Android', () => {
  test.use(devices.androidPhone);

  test("refusals lead to the country of the device's language, and a full store keeps the intro open", async ({
    app,
    page,
    device,
    expectErrors,
  }) => {
    expectErrors(/Error setting storage item/);
    await app.open({
      isFirstRun: true,
      language: 'en',
      device: { device: { language: 'pt' }, permissionAnswers: { location: 'denied', notifications: 'denied' } },
    });
    for (let slide = 1; slide < 5; slide++) await intro(page).getByRole('button', { name: 'Next' }).click();
    await expect.poll(() => storedTrail(device)).toEqual(['World', 'Portugal']);
    expect((await device.callsTo('permissions.request')).flat()).toEqual(['notifications', 'location']);

    await device.fail('keyValueStore.setItem');
    await intro(page).getByRole('button', { name: 'Ok' }).click();
    await device.recover('keyValueStore.setItem');
    await intro(page).getByRole('button', { name: 'Ok' }).click();

    await tour(page).getByRole('button', { name: 'Skip' }).click();
    await expect.poll(() => device.stored('homeTutorialBasicCompleted')).toBe('true');
    await page.getByTestId('location-banner').click();
    await expect.poll(() => device.callsTo('links.openSettings')).toHaveLength(1);
  });
});

test.describe('in a low window over three buttons', () => {
  test.use({ ...devices.androidPhone, viewport: { width: 360, height: 700 } });

  test('the texts of a slide end above its buttons', async ({ app, page }) => {
    await app.open({ isFirstRun: true });
    const next = intro(page).getByRole('button', { name: 'Next' });
    await next.click();
    const text = await boxOf(intro(page).getByText(/No forms to fill in/));
    expect(text.y + text.height).toBeLessThan((await boxOf(next)).y);
  });
});

test.describe('on a tablet', () => {
  test.use(devices.androidTablet);

  test("the map's tour follows Home's, which explains only what is there", async ({ app, page }) => {
    const refused = { permissionAnswers: { location: 'denied', notifications: 'denied' } } as const;
    await app.open({ isFirstRun: true, language: 'en', device: refused });
    await readSlides(page);
    await expect(page.getByTestId('search-bar').first()).toContainText('World');

    const titles: string[] = [];
    for (const name of [...Array(6).fill('Next'), 'Finish']) {
      titles.push(await tour(page).getByRole('heading').innerText());
      await tour(page).getByRole('button', { name }).click();
    }
    expect(titles).toEqual([
      'Tavorin User Guide',
      'Profile & Menu',
      'Currency Selector',
      'Search Properties',
      'Find My Location',
      'Quick Actions',
      'Expand Action Menu',
    ]);
    await expect(tour(page).getByRole('heading')).toHaveText('Map View');
  });

  test("the map's tour, which visits other districts, leaves Home its own investments", async ({
    app,
    page,
    device,
  }) => {
    await app.open({ storage: { mapTutorialCompleted: '' } });
    const nearby = page.getByTestId('home').getByText('Investment Kadıköy/Caferağa');
    await expect(nearby).toBeVisible();
    for (let step = 1; step < 6; step++) await tour(page).getByRole('button', { name: 'Next' }).click();
    await expect.poll(() => storedTrail(device)).toContain('Adalar');
    await tour(page).getByRole('button', { name: 'Finish' }).click();
    await expect.poll(() => device.stored('mapTutorialCompleted')).toBe('true');
    await expect.poll(() => storedTrail(device)).not.toContain('Adalar');
    await expect(nearby).toBeVisible();
  });
});
