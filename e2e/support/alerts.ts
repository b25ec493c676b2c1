import { expect, type Locator, type Page } from '@playwright/test';
import { alertsStore, ringingAlertOf } from '@sandbox/data/alerts';
import { type Listing, listingsAround } from '@sandbox/data/listings';
import { type Sandbox, samplePoints } from '@sandbox/index';
import type { App, LaunchOptions } from './app';
import { openHub } from './crm';
import { dragBy } from './gestures';

export const alertCards = (page: Page) => page.getByTestId('alert-card').filter({ visible: true });
export const alertCard = (page: Page, name: string) => alertCards(page).filter({ hasText: name });

/** Launches the app, signed in, and shows the alerts of the map's region. */
export async function openAlerts(app: App, options: LaunchOptions & Required<Pick<LaunchOptions, 'as'>>) {
  await openHub(app, 'alert', options);
  await expect(app.page.getByTestId('alert-list')).toBeVisible();
}

/** From the list of alerts. */
export async function startAlert(page: Page): Promise<void> {
  // The button ignores a press that comes straight after a change of sub-tab.
  await page
    .getByTestId('crm-hub')
    .getByRole('button', { name: /^(Set Alarm|Alarm Kur)$/ })
    .click({ delay: 250 });
}

/** Slides a card to the side that shows the action, and presses it. */
export async function pressAlertAction(card: Locator, action: 'Delete' | 'Disable' | 'Enable' | 'Edit'): Promise<void> {
  await card.hover();
  await dragBy(card, action === 'Delete' ? 150 : -190);
  await card.getByRole('button', { name: action, exact: true }).click();
}

/** The wizard's steps, whose value is the step in front. */
export const alertSteps = (page: Page) =>
  page.getByRole('progressbar').and(page.locator('[aria-valuemax="5"]')).filter({ visible: true });

/** Presses "Next" in the wizard until it shows this step. */
export async function goToAlertStep(page: Page, step: number): Promise<void> {
  const bar = alertSteps(page);
  for (let shown = Number(await bar.getAttribute('aria-valuenow')); shown < step; shown++) {
    await page.getByRole('button', { name: /^(Next|İleri)$/ }).click();
    await expect(bar).toHaveAttribute('aria-valuenow', String(shown + 1));
  }
}

/** Gives an account's first alert this many matches, and answers the alert and their listings. */
export function seedMatches(sandbox: Sandbox, userId: string, count: number) {
  const { Id, Name } = ringingAlertOf(userId);
  const listings: Listing[] = [];
  for (const point of Object.values(samplePoints)) {
    if (listings.length < count) listings.push(...listingsAround(point, 700).slice(0, count - listings.length));
  }
  for (const alert of sandbox.state(alertsStore).alerts) {
    if (alert.Id === Id) alert.matchIds = listings.map(({ id }) => id);
  }
  return { Name, listings };
}
