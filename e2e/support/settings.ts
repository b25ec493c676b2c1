import type { Page } from '@playwright/test';
import { openDrawer } from './frame';

export const shownButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** From a tab to the settings hub, and on through these rows. In English. */
export async function openSettings(page: Page, ...rows: string[]): Promise<void> {
  await (await openDrawer(page)).getByRole('button', { name: 'Settings' }).click();
  for (const row of rows) await shownButton(page, row).click();
}

export async function signOutThroughSettings(page: Page): Promise<void> {
  await openSettings(page, 'Account', 'Sign Out');
}
