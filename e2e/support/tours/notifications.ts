/*
 * Taps every tab of the notification list and of the blog, and on the blog then opens the first
 * link. The blog's detail is only known by its frame.
 */
import type { Page } from '@playwright/test';
import { type Tours, visit } from './tour';

async function visitTabs(page: Page) {
  for (const tab of await page.getByRole('tab').all()) await visit(tab);
}

export const notificationTours: Tours = {
  NotificationList: { content: (page) => page.getByTestId('notification'), explore: visitTabs },
  Blog: {
    content: (page) => page.getByRole('link'),
    async explore(page) {
      await visitTabs(page);
      await visit(page.getByRole('link'));
    },
  },
  BlogDetail: { content: (page) => page.locator('iframe') },
};
