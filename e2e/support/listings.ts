import { expect, type Locator, type Page } from '@playwright/test';
import { type Listing, listingRow } from '@sandbox/data/listings';
import { analysisTab, openAnalysis } from './analysis';
import type { App, LaunchOptions } from './app';
import { dragBy } from './gestures';

/** The link that opens a listing's page, as the app shares it. */
export const listingLink = (listing: Listing) => `tavorin://en/property${listingRow({ imagesUrl: '' }, listing).URL}`;

export const listingPage = (page: Page) => page.getByTestId('listing-page');

/** Those mounted. A recycling list keeps them in no particular order. */
export const listingCards = (scope: Page | Locator) => scope.getByTestId('listing-card');

/** Slides a card aside and presses one of its actions. */
export async function pressCardAction(card: Locator, action: string): Promise<void> {
  await card.hover();
  await dragBy(card, -190);
  await card.getByRole('button', { name: action, exact: true }).click();
}

/** Opens the speed dial and presses one of its actions. */
export async function pressDialAction(page: Page, action: string): Promise<void> {
  await page.getByRole('button', { name: 'More actions', exact: true }).filter({ visible: true }).last().click();
  await page.getByRole('menuitem', { name: action, exact: true }).click();
}

/** Launches the app at the device's position and shows the listings around it. */
export async function openComparables(app: App, options: LaunchOptions = {}): Promise<void> {
  await openAnalysis(app, 'point', options);
  await analysisTab(app.page, /^(Comparable|Emsal)/).click();
  await expect(listingCards(app.page).first()).toBeVisible();
}

/** Scrolls the list under the middle of the screen until the test passes. */
export async function scrollUntil(page: Page, isThere: () => boolean | Promise<boolean>): Promise<void> {
  await page.mouse.move(150, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    expect(await isThere()).toBe(true);
  }).toPass({ intervals: [50], timeout: 30_000 });
}
