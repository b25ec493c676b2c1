import type { Page } from '@playwright/test';
import type { App, LaunchOptions } from './app';
import { mainTab } from './frame';

const subTabs = ['agenda', 'contact', 'alert', 'summary'] as const;
type SubTab = (typeof subTabs)[number];

export const hub = (page: Page) => page.getByTestId('crm-hub');
export const hubTab = (page: Page, tab: SubTab) =>
  page.getByTestId('hub-tabs').getByRole('tab').nth(subTabs.indexOf(tab));

export const contactCard = (page: Page, name: string) =>
  page.getByTestId('contact-card').filter({ hasText: name }).filter({ visible: true });

/** Launches the app, signed in, and shows a sub-tab of the CRM hub. */
export async function openHub(app: App, tab: SubTab, options: LaunchOptions): Promise<void> {
  await app.open(options);
  await mainTab(app.page, 'CRM').click();
  await hubTab(app.page, tab).click();
}

export const contactDetail = (page: Page) => page.getByTestId('contact-detail');

/** From the directory. */
export async function openContact(page: Page, name: string, tab?: string): Promise<void> {
  await contactCard(page, name).getByText(name).click();
  await contactDetail(page).getByRole('heading', { name }).waitFor();
  if (tab) await contactDetail(page).getByRole('tab', { name: tab, exact: true }).click();
}
