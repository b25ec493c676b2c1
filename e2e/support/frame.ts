import { expect, type Page } from '@playwright/test';
import type { BreadcrumbRecord } from '@/core/geometry';
import type { SimulatedDevice } from './device';

/** The bottom bar's tabs, as against the tabs inside a screen. */
export const mainTabs = (page: Page) => page.getByTestId('main-tabs').getByRole('tab');
export const mainTab = (page: Page, name: string) =>
  page.getByTestId('main-tabs').getByRole('tab', { name, exact: true });

/** Opens the drawer from a tab's header, and answers its panel. */
export async function openDrawer(page: Page) {
  const panel = page.getByTestId('drawer');
  await page.getByRole('button', { name: /^Men[uúü]$/ }).click();
  await expect(panel).toBeInViewport({ ratio: 0.99 });
  return panel;
}

export const returnToForeground = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/** The labels of the map position that the next launch would restore. */
export async function storedTrail(device: SimulatedDevice): Promise<string[]> {
  const trail: BreadcrumbRecord[] = JSON.parse((await device.stored('breadcrumbs')) ?? '[]');
  return trail.map(({ label }) => label);
}

/** The screens shown since the first, as the analytics service has been told them. */
export async function screenViews(device: SimulatedDevice): Promise<unknown[]> {
  return (await device.callsTo('analytics.logScreenView')).flat();
}
