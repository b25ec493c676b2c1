import type { Locator, Page } from '@playwright/test';
import type { Place } from '@sandbox/geography';
import type { App, LaunchOptions } from './app';
import { mainTabs } from './frame';
import { dragBy } from './gestures';
import { startAt } from './map';

/** Those mounted. A recycling list keeps them in no particular order. */
export const valuationCards = (scope: Page | Locator) => scope.getByTestId('valuation-card');

export const valuationCard = (scope: Page | Locator, name: string) => valuationCards(scope).filter({ hasText: name });

/** Slides a valuation's card to the right, presses "Delete" and confirms. */
export async function deleteValuation(card: Locator): Promise<void> {
  await card.hover();
  await dragBy(card, 150);
  await card.getByRole('button', { name: 'Delete', exact: true }).click();
  await card.page().getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
}

const tabNames = { valuations: /Valuations|Değerlemeler/, investments: /Investment|Yatırım/ };

/** Launches the app with the map at a place, and shows one of that place's lists. */
export async function openList(
  app: App,
  list: keyof typeof tabNames,
  place?: Place,
  options: LaunchOptions = {},
): Promise<Locator> {
  const start = startAt(place);
  await app.open({ ...options, storage: { ...start.storage, ...options.storage } });
  await mainTabs(app.page)
    .and(app.page.getByRole('tab', { name: tabNames[list] }))
    .click();
  return app.page.getByTestId(list);
}
