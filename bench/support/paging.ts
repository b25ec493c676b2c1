import type { Locator, Page } from '@playwright/test';
import { boxOf } from '../../e2e/support/gestures';
import { scrollUntil } from '../../e2e/support/listings';

/** Scrolls until the tenth page has been asked for, and answers the most screens of rows that were mounted at once. */
export async function mostScreensMounted(page: Page, rows: Locator, pagesAsked: () => number): Promise<number> {
  const { height } = await boxOf(rows.first());
  let most = 0;
  for (let wanted = 2; wanted <= 10; wanted++) {
    await scrollUntil(page, async () => {
      most = Math.max(most, await rows.count());
      return pagesAsked() >= wanted;
    });
  }
  return (most * height) / (await page.evaluate(() => innerHeight));
}
