import { expect, type Page } from '@playwright/test';

/** The search bar of the screen in front. Its text is the map's place. */
export const searchBar = (page: Page) =>
  page
    .getByTestId('search-bar')
    .filter({ has: page.getByRole('button') })
    .last();

export const searchModal = (page: Page) => page.getByTestId('search-modal');

/** Opens the search from the bar in front, at the tab with this caption. */
export async function openSearch(page: Page, tab: string) {
  const modal = searchModal(page);
  await searchBar(page).getByRole('button').first().click();
  await modal.getByRole('tab', { name: tab, exact: true }).click();
  return modal;
}

/** Moves the map to the first result of an address search. The app must be in English. */
export async function searchForPlace(page: Page, text: string): Promise<void> {
  const modal = await openSearch(page, 'Address');
  const field = modal.getByRole('textbox', { name: 'Address' });
  await field.fill(text);
  await field.press('Enter');
  await modal.getByRole('list', { name: 'Search results' }).getByRole('button').first().click();
  await expect(modal).toBeHidden();
  await expect(searchBar(page).getByRole('button').first()).toBeEnabled();
}
