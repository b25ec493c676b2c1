import { expect, type Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/index';
import type { PropertyRecord } from '@/core/records/property';
import type { App, LaunchOptions } from './app';
import { sampleProperty } from './valuationEntry';

export const valuationPage = (page: Page) => page.getByTestId('valuation-page');
export const valueCard = (page: Page) => page.getByTestId('value-card');
export const mainPrice = (page: Page) => page.getByTestId('main-price');
export const detailTabs = (page: Page) => valuationPage(page).getByRole('tab');
export const tabContent = (page: Page) => valuationPage(page).getByRole('tabpanel');
export const reportCards = (page: Page) => page.getByTestId('report-card');

/** Waits until the screen shows the property of that name. */
export async function expectValuation(page: Page, name: string): Promise<void> {
  await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  await expect(valueCard(page)).toBeVisible();
}

/**
 * Launches the app on a property of the sample portfolios: as its owner, unless `as` names somebody else or is
 * `undefined`. Outside Turkey the parcel look-up is refused, so a journey there needs `expectErrors`.
 */
export async function openValuation(
  app: App,
  sandbox: Sandbox,
  name: string,
  options: LaunchOptions = {},
): Promise<PropertyRecord> {
  const property = sampleProperty(sandbox, name);
  await app.open({
    as: { id: property.CreatorId ?? '' },
    link: `tavorin://en/properties/${property.Id}/address`,
    ...options,
  });
  await expectValuation(app.page, name);
  return property;
}

export async function showTab(page: Page, name: string): Promise<void> {
  await valuationPage(page).getByRole('tab', { name, exact: true }).click();
}

/** Presses an entry of the menu above the value card. */
export async function pressOperation(page: Page, name: string): Promise<void> {
  await valuationPage(page)
    .getByRole('button', { name: /^(Options|Seçenekler)$/ })
    .click();
  await page.getByRole('menuitem', { name, exact: true }).click();
}
