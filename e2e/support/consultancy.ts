import { expect, type Locator, type Page } from '@playwright/test';
import { requestNumberOf } from '@sandbox/data/consultancies';
import { openDrawer } from './frame';

/** Those mounted. A recycling list keeps them in no particular order. */
export const requestCards = (scope: Page | Locator) => scope.getByTestId('consultancy-card');

export const requestList = (page: Page) => page.getByTestId('consultancy-list');

/** By the request's id in the sandbox. */
export const requestCard = (page: Page, id: number) =>
  requestList(page).getByRole('group', { name: `#${requestNumberOf(id)}` });

export const leadSheet = (page: Page) => page.getByRole('dialog', { name: 'Consultancy Request' });

/** From a tab, through the drawer. */
export async function openRequests(page: Page): Promise<void> {
  await (await openDrawer(page)).getByRole('button', { name: /^(Requests|Talepler)/ }).click();
  await expect(requestCards(requestList(page)).first()).toBeVisible();
}

/** Presses a button of a card, and then the one of the alert that follows. */
export async function confirmOn(card: Locator, button: string, answer = 'Yes'): Promise<void> {
  await card.getByRole('button', { name: button, exact: true }).click();
  await card.page().getByRole('alertdialog').getByRole('button', { name: answer, exact: true }).click();
}
