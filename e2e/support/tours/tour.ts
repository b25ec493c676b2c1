import { expect, type Locator, type Page } from '@playwright/test';
import type { ScreenName } from '@/core/navigation';
import { blemishes, loadingEnds } from '../screens';

/** What the journeys against a failing and an untidy service need to know of a screen that reads. */
export interface Tour {
  /** Something that shows only once the screen's read has succeeded. Left out where a failure is rightly quiet. */
  content?(page: Page): Locator;
  /** Opens the screen's tabs, sheets and later steps, each with `visit`. */
  explore?(page: Page): Promise<void>;
}

export type Tours = Partial<Record<ScreenName, Tour>>;

/** Waits for what is in front to come to rest, and looks it over. */
export async function lookOver(page: Page, what: string): Promise<void> {
  await loadingEnds(page);
  expect.soft(await blemishes(page), `blemishes on ${what}`).toEqual([]);
  await expect(page.getByRole('button').or(page.getByRole('tab')).first(), `a control on ${what}`).toBeVisible();
}

/** Taps a control and looks over what it opens. False when a spoilt answer has left the control out or disabled. */
export async function visit(control: Locator): Promise<boolean> {
  const first = control.first();
  if (!(await first.isVisible()) || !(await first.isEnabled())) return false;
  await first.click();
  await lookOver(control.page(), String(control));
  return true;
}
