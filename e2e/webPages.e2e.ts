import type { Page } from '@playwright/test';
import { expect, test } from './support/fixtures';

const events = (page: Page, kind: string) => page.getByTestId('event').filter({ hasText: new RegExp(`^${kind}`) });

for (const os of ['ios', 'android'] as const) {
  test.describe(os, () => {
    test.use({ os });

    test('an article shows sanitised, at its own height, and reports its links', async ({ app, page, sandbox }) => {
      await app.openGallery('RichText');
      const frame = page.getByTitle('Article');
      const article = frame.contentFrame();
      await expect(page.getByText('Loading')).toBeHidden();

      await expect(article.getByText(/Rents rose by `\$\{four}` percent/)).not.toHaveCSS('color', 'rgb(255, 0, 0)');
      await expect(article.locator('body script, [onload], form, input')).toHaveCount(0);
      expect(await article.locator('title').textContent()).toBe('Document');
      // Its font and its pictures arrive later than its text, and make it taller.
      await expect(async () => {
        const content = await article.locator('body').boundingBox();
        expect((await frame.boundingBox())?.height).toBeCloseTo((content?.height ?? 0) + 50, 0);
      }).toPass({ timeout: 15_000 });

      await article.getByText('Earlier article').click();
      await article.getByText('Another site').click();
      await expect(events(page, 'link')).toHaveText([
        'link tavorin://en/blog/rents',
        `linkForBack https://elsewhere.example/?from=${sandbox.origins.site}/en`,
      ]);
    });

    test('bold text typed in the editor arrives as one message, even after an arrow key', async ({ app, page }) => {
      await app.openGallery('RichText', { theme: 'dark' });
      const editor = page.getByTitle('Notes').contentFrame();

      // The article above the editor pushes it down as it arrives.
      await expect(page.getByText('Loading')).toBeHidden();
      await editor.getByText('Sea view').click();
      await page.keyboard.press('End');
      await editor.getByRole('button', { name: 'Bold' }).click();
      await page.keyboard.type('!!!');
      await page.keyboard.press('ArrowLeft');
      await expect(events(page, 'send')).toHaveText(['send <p>Sea view<b>!!!</b></p>']);
    });
  });
}

test('an article whose sanitiser cannot be fetched shows its text alone', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/);
  sandbox.fail(/purify/, 404);
  await app.openGallery('RichText');
  await expect(page.getByText('Loading')).toBeHidden();
  const article = page.getByTitle('Article').contentFrame().locator('body');
  await expect(article).toHaveText(/^Prices in spring\s+Rents rose by [^<]+percent/);
  await expect(article).not.toContainText('attacked');
  await expect(article.locator('*')).toHaveCount(0);
});

test('the caret keeps its place when a text that has grown too long is cut', async ({ app, page }) => {
  await app.openGallery('RichText');
  await expect(page.getByText('Loading')).toBeHidden();
  const text = page.getByTitle('Notes').contentFrame().locator('.note-editable');

  await text.getByText('Sea view').click();
  await page.keyboard.press('End');
  await page.keyboard.type(' and a garden with old orange trees');
  await expect(text).toHaveText('Sea view and a garden with old orange');
  await page.keyboard.type('xyz');
  await expect(events(page, 'send')).toHaveCount(2);
  await expect(text).toHaveText('Sea view and a garden with old orange');
});

test('a change of theme recolours the editor, and keeps what was just typed in it', async ({ app, page }) => {
  await app.openGallery('RichText');
  await expect(page.getByText('Loading')).toBeHidden();
  const text = page.getByTitle('Notes').contentFrame().locator('.note-editable');
  const lightColor = await text.evaluate((element) => getComputedStyle(element).color);

  await text.getByText('Sea view').click();
  await page.keyboard.press('End');
  await page.keyboard.type('!!!');
  await page.getByRole('button', { name: 'Dark' }).click();
  await expect(text).not.toHaveCSS('color', lightColor);
  await expect(text).toHaveText('Sea view!!!');
  await expect(events(page, 'send')).toHaveText(['send <p>Sea view!!!</p>']);
});

test('an image zooms up to three times, holds the list still meanwhile, and resets', async ({ app, page }) => {
  await app.openGallery('RichText');
  await expect(page.getByText('Loading')).toBeHidden();
  const image = page.getByTitle('Article').contentFrame().getByAltText('Chart');

  await image.evaluate((target) => {
    const touch = (type: string, pointerId: number, clientX: number) =>
      target.dispatchEvent(new PointerEvent(type, { pointerId, clientX, pointerType: 'touch', bubbles: true }));
    touch('pointerdown', 1, 100);
    touch('pointerdown', 2, 110);
    for (const x of [120, 130, 150]) touch('pointermove', 2, x);
    touch('pointerup', 2, 150);
    touch('pointerup', 1, 100);
  });
  await expect(image).toHaveCSS('transform', 'matrix(3, 0, 0, 3, 0, 0)');
  await expect(events(page, 'scroll').first()).toHaveText('scroll false');
  await expect(events(page, 'scroll').last()).toHaveText('scroll true');

  await image.dblclick();
  await expect(image).toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
});
