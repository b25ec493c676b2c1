/*
 * Moves a test around the CRM hub: on to a sub-tab, through the directory's cards and into one
 * contact's detail. `openContact` and `searchDirectory` navigate nowhere first, so the cards must
 * already be on show.
 */
import { expect, type Page } from '@playwright/test';
import type { App, LaunchOptions } from './app';
import { mainTab } from './frame';

/**
 * Must keep the order of the tabs on screen, since `hubTab` picks by position: 'alert' has index 2
 * and so presses the third tab.
 */
const subTabs = ['agenda', 'contact', 'alert', 'summary'] as const;
type SubTab = (typeof subTabs)[number];

export const hub = (page: Page) => page.getByTestId('crm-hub');
export const hubTab = (page: Page, tab: SubTab) =>
  page.getByTestId('hub-tabs').getByRole('tab').nth(subTabs.indexOf(tab));

export const contactCards = (page: Page) => page.getByTestId('contact-card').filter({ visible: true });
/**
 * Matches part of a card's text in any case, so "Ali" also finds "Alison"; `openContact` narrows
 * that by the button's exact name.
 */
export const contactCard = (page: Page, name: string) => contactCards(page).filter({ hasText: name });

/** Launches the app, signed in, and shows a sub-tab of the CRM hub. */
export async function openHub(app: App, tab: SubTab, options: LaunchOptions): Promise<void> {
  await app.open(options);
  await mainTab(app.page, 'CRM').click();
  await hubTab(app.page, tab).click();
}

export const contactDetail = (page: Page) => page.getByTestId('contact-detail').filter({ visible: true }).last();
export const contactTab = (page: Page, name: string) => contactDetail(page).getByRole('tab', { name, exact: true });

/** From the directory. */
export async function openContact(page: Page, name: string, tab?: string): Promise<void> {
  await contactCard(page, name).getByRole('button', { name, exact: true }).click();
  // Without this wait, the tab could be sought in a detail that was open before.
  await contactDetail(page).getByRole('heading', { name }).waitFor();
  if (tab) await contactTab(page, tab).click();
}

/** In the directory: types, and waits until the list has narrowed to that many cards. */
export async function searchDirectory(page: Page, text: string, count: number): Promise<void> {
  await hub(page).getByRole('searchbox').fill(text);
  await expect(contactCards(page)).toHaveCount(count);
}
