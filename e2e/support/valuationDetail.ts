import { expect, type Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/index';
import type { PropertyRecord } from '@/core/records/property';
import type { App, LaunchOptions } from './app';
import { editModal, sampleProperty, WHILE_POLLING } from './valuationEntry';

const valuationPage = (page: Page) => page.getByTestId('valuation-page');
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

/** Waits for a wizard's property to be valued, and for its detail to show the price. */
export async function expectNewValuation(page: Page): Promise<void> {
  await expect(mainPrice(page)).toContainText(/\d/, WHILE_POLLING);
}

/** Presses Edit on the tab of the properties, and waits for the form. */
export async function pressEdit(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(editModal(page).getByRole('heading').nth(1)).toBeVisible();
}

/** Opens the edit form of a sample property as its owner, and answers the property as it is stored. */
export async function openEditForm(
  app: App,
  sandbox: Sandbox,
  name: string,
  changes?: Partial<PropertyRecord>,
): Promise<PropertyRecord> {
  const stored = sampleProperty(sandbox, name, changes);
  await openValuation(app, sandbox, name);
  await showTab(app.page, 'Properties');
  await pressEdit(app.page);
  return stored;
}

/** Presses an entry of the menu above the value card. */
export async function pressOperation(page: Page, name: string): Promise<void> {
  await valuationPage(page)
    .getByRole('button', { name: /^(Options|Seçenekler)$/ })
    .click();
  await page.getByRole('menuitem', { name, exact: true }).click();
}
