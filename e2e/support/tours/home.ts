/*
 * Names what the home screen shows once loaded, and builds both list screens from one helper that
 * taps some tabs and then the filter.
 */
import type { Page } from '@playwright/test';
import { type Tour, type Tours, visit } from './tour';

const placeList = (testID: string, card: string): Tour => ({
  content: (page) => page.getByTestId(testID).getByTestId(card),
  async explore(page: Page) {
    const list = page.getByTestId(testID);
    // Takes the second to the fourth tab; of two tabs only the second is tapped.
    for (const tab of (await list.getByRole('tab').all()).slice(1, 4)) await visit(tab);
    await visit(list.getByRole('button', { name: 'Filter' }));
  },
});

export const homeTours: Tours = {
  Home: { content: (page) => page.getByTestId('home-valuations').getByTestId('valuation-card') },
  Valuations: placeList('valuations', 'valuation-card'),
  Investment: placeList('investments', 'listing-card'),
};
