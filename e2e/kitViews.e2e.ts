import { devices, expect, test, withMotion } from './support/fixtures';
import { boxOf, dragBy } from './support/gestures';

test.use(withMotion);

test('the main header folds its search bar away as the list scrolls, and brings it back', async ({ app, page }) => {
  await app.openGallery('MainHeader');
  const strip = page.getByTestId('search-strip');
  await expect(strip).toHaveCSS('height', '55px');

  await page.getByRole('button', { name: /^We can help/ }).hover();
  await page.mouse.wheel(0, 600);
  await expect(strip).toHaveCSS('height', '0px');
  await page.mouse.wheel(0, -600);
  await expect(strip).toHaveCSS('height', '55px');
});

test.describe('on a tablet', () => {
  test.use(devices.androidTablet);

  test('the split divider stops at its bounds, and resets on a double tap and on a turn', async ({ app, page }) => {
    await app.openGallery('MainHeader');
    const divider = page.getByRole('slider');
    const content = page.getByTestId('content-pane');
    await expect(content).toHaveCSS('width', '704px');

    await dragBy(divider, 3);
    await expect(content).toHaveCSS('width', '704px');
    await dragBy(divider, 500);
    await expect(content).toHaveCSS('width', '896px');
    await dragBy(divider, -800);
    await expect(content).toHaveCSS('width', '384px');
    await divider.dblclick();
    await expect(content).toHaveCSS('width', '704px');

    await dragBy(divider, 100);
    await page.setViewportSize({ width: 800, height: 1280 });
    await expect(content).toHaveCSS('height', '768px');
  });
});

test('a table sorts both ways with "-" last, and a place cell drills the map down', async ({ app, page }) => {
  await app.openGallery('Tables');
  const table = page.getByRole('table').first();
  await expect(page.getByTestId('place')).toHaveText(/^T/);

  await table.getByRole('button', { name: 'Price' }).click();
  await expect(table.getByRole('link')).toHaveText(['İzmir', 'Ankara', 'Bolu']);
  await table.getByRole('button', { name: 'Price' }).click();
  await expect(table.getByRole('link')).toHaveText(['Ankara', 'İzmir', 'Bolu']);
  await expect(table.getByText('March 1, 2026')).toBeAttached();

  await table.getByRole('link', { name: 'Ankara' }).click();
  await expect(page.getByTestId('place')).toHaveText('Ankara');
});

test('photos page, zoom and pan', async ({ app, page }) => {
  await app.openGallery('Carousels');
  const second = page.getByRole('button', { name: 'Photo 2' });
  await dragBy(page.getByTestId('carousel').first(), -190);
  await expect.poll(async () => (await boxOf(second)).x).toBeLessThan(1);
  await second.click();
  await expect(page.getByText('2/4')).toBeVisible();

  const viewer = page.getByTestId('carousel');
  const photo = page.getByTestId('zoomed-image').nth(1);
  await viewer.dblclick();
  await expect(photo).toHaveCSS('transform', 'matrix(1.8, 0, 0, 1.8, 0, 0)');
  await dragBy(viewer, -190);
  await expect(photo).toHaveCSS('transform', /^matrix\(1.8, 0, 0, 1.8, -1\d\d/);
  await expect(page.getByText('2/4')).toBeVisible();

  await viewer.dblclick();
  await expect(photo).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
  await dragBy(viewer, -260);
  await expect(page.getByText('3/4')).toBeVisible();
});
