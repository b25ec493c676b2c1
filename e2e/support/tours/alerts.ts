import type { Page } from '@playwright/test';
import { listingCards } from '../listings';
import { type Tours, visit } from './tour';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

export const alertTours: Tours = {
  AlertEdit: {
    content: (page) => button(page, 'Next').and(page.locator(':not([aria-disabled=true])')),
    async explore(page) {
      for (let step = 1; step < 5; step++) await visit(button(page, 'Next'));
    },
  },
  AlertDetail: {
    content: (page) => listingCards(page.getByTestId('alert-matches')),
    async explore(page) {
      await visit(button(page, 'Map').last());
    },
  },
};
