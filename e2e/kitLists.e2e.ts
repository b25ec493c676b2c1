import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/fixtures';

const widthOf = async (locator: Locator) => Math.round((await locator.boundingBox())?.width ?? 0);

async function scrollBy(page: Page, distance: number) {
  await page.mouse.move(150, 300);
  await page.mouse.wheel(0, distance);
}

test('the speed dial opens, runs an action, closes on its veil and narrows as the list scrolls', async ({
  app,
  page,
}) => {
  await app.openGallery('Lists');
  const events = page.getByTestId('events');
  const chevron = page.getByRole('button', { name: 'More actions' });
  const pill = page.getByTestId('speed-dial');

  await page.getByRole('button', { name: 'New valuation' }).click();
  await chevron.click();
  await page.getByRole('menuitem', { name: 'New alert' }).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);

  await chevron.click();
  await expect(page.getByRole('menuitem')).toHaveCount(3);
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('menuitem')).toHaveCount(0);
  await expect(events).toHaveText('valuation,alert');

  const resting = (await widthOf(pill.getByText('New valuation'))) + 120;
  await expect.poll(() => widthOf(pill)).toBe(resting);
  await scrollBy(page, 400);
  await expect.poll(() => widthOf(pill)).toBe(104);
  await scrollBy(page, -400);
  await expect.poll(() => widthOf(pill)).toBe(resting);
});

test('a list has as many equally wide columns as fit', async ({ app, page }) => {
  await app.openGallery('Lists');
  const grid = () =>
    page.getByTestId('card').evaluateAll((cards) => {
      const frames = cards.map((card) => card.getBoundingClientRect());
      const distinct = (values: number[]) => new Set(values.map(Math.round)).size;
      return { columns: distinct(frames.map(({ x }) => x)), widths: distinct(frames.map(({ width }) => width)) };
    });

  for (const [width, columns] of [
    [390, 1],
    [1024, 2],
    [1366, 3],
  ] as const) {
    await page.setViewportSize({ width, height: 800 });
    await expect.poll(grid).toEqual({ columns, widths: 1 });
  }
});

test('a list refreshes on a pull and asks for one page at its end', async ({ app, page }) => {
  await app.openGallery('Lists');
  const events = page.getByTestId('events');

  await page.getByText('Listing 1', { exact: true }).hover();
  await page.mouse.down();
  await page.mouse.move(250, 400, { steps: 8 });
  await page.mouse.up();
  await expect(events).toHaveText('refresh');

  for (const _visit of ['first', 'second']) {
    await expect(async () => {
      await scrollBy(page, 6000);
      await expect(page.getByTestId('list-footer')).toBeInViewport({ timeout: 1000 });
    }).toPass();
    await scrollBy(page, -6000);
    await expect(page.getByText('Listing 1', { exact: true })).toBeInViewport();
  }
  await expect(events).toHaveText('refresh,page');
});

test('an empty list shows its skeleton while it loads, then its empty state', async ({ app, page }) => {
  await app.openGallery('Lists');
  const message = page.getByText('No listings here yet.');

  await page.getByRole('tab', { name: 'Loading' }).click();
  await expect(page.getByTestId('skeleton')).toBeVisible();
  await expect(message).toBeHidden();

  await page.getByRole('tab', { name: 'Empty' }).click();
  await expect(message).toBeVisible();
  await expect(page.getByTestId('skeleton')).toBeHidden();
  await expect(page.getByTestId('events')).toHaveText('');
});
