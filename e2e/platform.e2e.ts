/*
 * Runs the Platform page of the app's gallery in a browser and follows it through one log element,
 * in which the buttons and the embedded web view leave their results. The device behind the page
 * is simulated: a test seeds it through openGallery, then reads it, changes it or makes it fail
 * through the device fixture. Results pile up in the log, so the tests mostly look for a piece of
 * text in it.
 */
import type { Page } from '@playwright/test';
import { devices, expect, test } from './support/fixtures';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const log = (page: Page) => page.getByTestId('log');

test('system dialogs take input over an open modal, and keep Escape to themselves', async ({ app, page }) => {
  await app.openGallery('Platform');

  await press(page, 'Prompt');
  await page.getByRole('alertdialog', { name: 'Close' }).getByLabel('Reason').pressSequentially('Sold');
  await press(page, 'Send');
  await press(page, 'Date');
  // The first date dialog is dismissed, which gives the "no date" in the log. The second is filled
  // in, so one line shows both outcomes in their order.
  await page.keyboard.press('Escape');
  await press(page, 'Date');
  await page.getByRole('textbox', { name: 'Sold on' }).fill('2025-01-15');
  await press(page, 'Ok');

  await expect(log(page)).toContainText('Sold | no date | 2025-01-15T06:30:00.000Z');
});

test('the device starts from its seed, fails on demand and outlives a reload', async ({ app, device, page }) => {
  await app.openGallery('Platform', { device: { position: { latitude: 38.7 } } });
  await press(page, 'Locate');
  await press(page, 'Save');
  // One by one: the page's web view reports into the same log, whenever it has loaded.
  await expect(log(page)).toContainText('38.7');
  await expect(log(page)).toContainText('saved');

  // Both changes come before the reload, so the page has to start again with them: 41 must win
  // over the seeded 38.7.
  await device.write('position', { latitude: 41 });
  await device.fail('files.write', 'EACCES');
  await page.reload();
  await press(page, 'Locate');
  await press(page, 'Save');

  await expect(log(page)).toContainText('41');
  await expect(log(page)).toContainText('Error: EACCES');
  expect(await device.read('permissions')).toMatchObject({ location: 'granted' });
  // The second save was refused, so this file is left from the first one.
  expect(await device.fileNames('file:///documents')).toEqual(['note.txt']);
});

test('a chosen picture is cropped and scaled down', async ({ app, page }) => {
  await app.openGallery('Platform');
  // Waiting starts before the press, because an event that fires earlier would be missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Photo');
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() });

  await expect(log(page)).toContainText('data:image/png');
  const png = Buffer.from((await log(page).innerText()).split('base64,')[1] ?? '', 'base64');
  // A PNG opens with 8 bytes of signature, then 4 for the length and 4 for the type of the header
  // chunk. The width is therefore at byte 16 and the height at byte 20.
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([50, 50]);
});

for (const [phone, target] of [
  [devices.iPhone, 'window'],
  [devices.androidPhone, 'document'],
] as const) {
  test.describe(phone.os, () => {
    test.use(phone);

    test(`a web view gets messages on its ${target}, and reaches neither the app nor the web`, async ({
      app,
      device,
      page,
    }) => {
      await app.openGallery('Platform');
      await expect(log(page)).toHaveText(`hello on ${target} injected, the app is out of reach`);

      await page.frameLocator('iframe').getByRole('link', { name: 'Next' }).click();
      // A call is listed by its arguments, so this also proves that there was just one.
      await expect.poll(() => device.callsTo('webView.navigate')).toEqual([['https://example.com/next']]);
    });
  });
}
