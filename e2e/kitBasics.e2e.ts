import { expect, test } from './support/fixtures';
import { boxOf } from './support/gestures';

test('the tab bar underlines the chosen tab, brings it into view and fades the edge that hides more', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 800 });
  await app.openGallery('TabsAndBars');
  const tab = (name: string) => page.getByRole('tab', { name });
  const underlineInsets = async (name: string) => {
    const [frame, line] = await Promise.all([tab(name).boundingBox(), page.getByTestId('tab-underline').boundingBox()]);
    return (
      frame &&
      line &&
      [line.x - frame.x, frame.x + frame.width - line.x - line.width].every((inset) => Math.abs(inset - 5.5) <= 1)
    );
  };

  await expect.poll(() => underlineInsets('Trend')).toBe(true);
  await expect(page.getByTestId('edge-fade-left')).toBeHidden();
  await expect(tab('Elections')).toBeDisabled();

  await tab('Comparable listings').click();
  await expect.poll(async () => Math.round((await tab('Comparable listings').boundingBox())?.x ?? 0)).toBe(50);
  await expect.poll(() => underlineInsets('Comparable listings')).toBe(true);
  await expect(page.getByTestId('edge-fade-left')).toBeVisible();
});

test("a bar chart's numbers stand in the high bars, and on top of the low ones", async ({ app, page }) => {
  await app.openGallery('TabsAndBars');
  const footOf = async (bar: string) => {
    const { y, height } = await boxOf(page.getByRole('img', { name: bar }).getByText('ppl.'));
    return y + height;
  };
  const [high, low, zero] = [await footOf('20-29 years'), await footOf('50-59 years'), await footOf('60-69 years')];

  // The scale ends at 27,000 people, which is 224 points high.
  expect(Math.round(zero - low)).toBe(Math.round((9400 / 27_000) * 224));
  expect(high).toBeGreaterThan(zero);
});

test('a menu runs its entry, and a long press copies markdown without its markup', async ({ app, page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.openGallery('Explanations');

  // The second half of a double tap must not close the menu.
  await page.getByRole('button', { name: 'Operations' }).dblclick({ delay: 60 });
  await expect(page.getByRole('menuitem')).toHaveCount(2);
  await page.getByRole('menuitem', { name: 'Share' }).click();
  await expect(page.getByTestId('events')).toHaveText('share');
  await expect(page.getByRole('menu')).toBeHidden();

  await page.getByText('Prices in Kadıköy').click({ delay: 800 });
  await page.getByRole('menuitem', { name: 'Copy' }).click();
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toMatch(/^Prices in Kadıköy\s+The "average" flat costs 8\.4 million lira/);
});

test("a modal tells its close button from the system's back action, and a locked one stays", async ({ app, page }) => {
  await app.openGallery('Explanations');
  const modal = page.getByRole('dialog', { name: 'Notes' });
  const events = page.getByTestId('events');
  const open = async (name: string) => {
    await page.getByRole('button', { name, exact: true }).click();
    await expect(modal).toBeVisible();
  };

  await open('Modal');
  await modal.getByRole('button', { name: 'Close' }).click();
  await expect(modal).toBeHidden();
  await open('Modal');
  await page.keyboard.press('Escape');
  await expect(modal).toBeHidden();
  await expect(events).toHaveText('close,request');

  await open('Locked modal');
  await page.keyboard.press('Escape');
  await expect(events).toHaveText('close,request,request');
  await expect(modal.getByRole('button', { name: 'Close' })).toBeDisabled();
});

test('web pages open with the theme, and answering the consent box closes the page', async ({ app, page }) => {
  await app.openGallery('WebPages', { theme: 'dark' });
  const frame = page.locator('iframe');

  await page.getByRole('button', { name: 'Open support' }).click();
  await expect(frame).toHaveAttribute('src', /\/support\.html\?lang=en&theme=dark&type=support$/);
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Open terms' }).click();
  await expect(frame).toHaveAttribute('src', /\/terms\?device=mobile&theme=dark$/);
  await page.getByRole('checkbox').click();
  await expect(frame).toBeHidden();
  await expect(page.getByText('Consent given')).toBeVisible();
});
