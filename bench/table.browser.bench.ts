import { test } from '../e2e/support/fixtures';
import { report } from './support/report';

const ROW_HEIGHT = 33;

test('a table of 1,000 rows', async ({ app, page }) => {
  await app.openGallery('Tables');
  await page.getByText('Parcel 10', { exact: true }).waitFor();
  const rows = await page.getByText(/^Parcel \d+$/).count();
  const screenHeight = await page.evaluate(() => innerHeight);
  report({
    name: 'Kit: table of 1,000 rows, mounted',
    value: (rows * ROW_HEIGHT) / screenHeight,
    unit: 'screens',
    atMost: 3,
  });
});
