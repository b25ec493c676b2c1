/*
 * Taps the tabs of the hub, of a contact and of the favourites in turn, from a list taken before
 * the first tap.
 */
import { type Tours, visit } from './tour';

export const contactTours: Tours = {
  Assistant: {
    async explore(page) {
      for (const tab of await page.getByTestId('hub-tabs').getByRole('tab').all()) await visit(tab);
    },
  },
  ContactDetail: {
    async explore(page) {
      for (const tab of await page.getByTestId('contact-detail').getByRole('tab').all()) await visit(tab);
    },
  },
  Favorites: {
    content: (page) => page.getByRole('tab', { name: /For the Demir family/ }),
    async explore(page) {
      for (const tab of await page.getByRole('tab').all()) await visit(tab);
      // Comes after the loop, so it acts on the tab tapped last.
      await visit(page.getByRole('button', { name: 'Compare' }));
    },
  },
  ComparisonScreen: { content: (page) => page.getByRole('button', { name: /Remove/ }) },
};
