/*
 * Tours the map screen: the search first, then a point chosen by a long press, then the tabs of
 * the legal notices. The search is cancelled before the map is pressed.
 */
import type { Page } from '@playwright/test';
import { longPress, mainMap } from '../map';
import { searchBar, searchModal } from '../search';
import { lookOver, type Tours, visit } from './tour';

async function exploreSearch(page: Page) {
  const modal = searchModal(page);
  const field = modal.getByRole('textbox', { name: 'Address' });
  // Without the search button the modal does not open, so the rest is skipped.
  if (!(await visit(searchBar(page).getByRole('button')))) return;

  for (const tab of await modal.getByRole('tab').all()) await visit(tab);
  // The loop leaves the last tab open, and the address field is needed next.
  await visit(modal.getByRole('tab', { name: 'Address', exact: true }));
  await field.fill('Moda');
  await field.press('Enter');
  await lookOver(page, 'the search results');
  await visit(modal.getByRole('button', { name: 'Cancel' }));
}

export const mapTours: Tours = {
  Map: {
    async explore(page) {
      await exploreSearch(page);

      await longPress(page);
      await lookOver(page, 'a point');
      if (!(await visit(mainMap(page).getByRole('button', { name: 'Legal notices' })))) return;
      for (const tab of await page.getByRole('dialog', { name: 'Legal notices' }).getByRole('tab').all())
        await visit(tab);
    },
  },
};
