import type { Page } from '@playwright/test';
import { sampleAccounts } from '@sandbox/index';
import { assistantStore } from '@sandbox/routes/assistant';
import { notificationsStore } from '@sandbox/routes/notifications';
import { answers, ask, questions } from '../assistant';
import { openDrawer } from '../frame';
import { showScreen } from '../screens';
import { press, shownButton, type WriteGroup } from './write';

const { owner } = sampleAccounts;
const THREAD = 'Agents near Fenerbahçe';

const notifications = { screen: 'NotificationList', params: {} } as const;
const drawerEntry = (page: Page) =>
  page.getByTestId('drawer').getByRole('button', { name: /^Notifications/, includeHidden: true });
const history = (page: Page) => page.getByRole('dialog', { name: 'Ilvar History' });

export const messages: WriteGroup[] = [
  {
    name: 'the assistant',
    launch: { as: owner },
    writes(sandbox) {
      sandbox.state(assistantStore).wordMs = 1;
      return [
        {
          name: 'a question',
          request: 'POST /evaluate',
          screen: { screen: 'AI', params: {} },
          submit: ({ page }) => ask(page, 'Help'),
          keeps: (page) => questions(page).last(),
          success: { shows: (page) => answers(page).filter({ hasText: /\w/ }) },
          isQuiet: true,
        },
        {
          name: 'deleting a thread',
          request: 'DELETE /history',
          open: async ({ page }) => (await openDrawer(page)).getByRole('button', { name: 'Ilvar History' }).click(),
          submit: ({ page }) =>
            history(page)
              .getByRole('button', { name: `Delete: ${THREAD}` })
              .click(),
          success: { hides: (page) => history(page).getByText(THREAD) },
          isQuiet: true,
          ignoresBody: true,
        },
      ];
    },
  },
  {
    name: 'notifications',
    launch: { as: owner, device: { push: { inbox: [] } } },
    writes(sandbox) {
      const createdDate = new Date().toISOString();
      const unread = (id: number) => ({ id, key: 70, title: '', content: `Request ${id}`, createdDate, isRead: false });
      const waiting = [1, 2, 3, 4, 5, 6];
      sandbox.state(notificationsStore)[owner.id] = waiting.map(unread);
      return [
        {
          // A row counts as read at once, so each attempt takes another. The count waits for the service.
          name: 'reading one',
          request: 'POST /usernotification/notificationreadstatus',
          async submit({ page }) {
            await showScreen(page, notifications);
            await press(`Request ${waiting.pop()}`)({ page });
            await page.getByTestId('consultancy-list').waitFor();
            await showScreen(page, { screen: 'Home', params: {} });
          },
          success: { shows: (page) => drawerEntry(page).filter({ hasText: '5' }) },
          isQuiet: true,
        },
        {
          // All count as read at once, and the list's next opening shows what the service holds.
          name: 'reading all',
          request: 'GET /usernotification/notificationreadstatusforall',
          screen: notifications,
          async submit({ page }) {
            await press('Mark all as read', 'Back')({ page });
            await showScreen(page, notifications);
          },
          success: { hides: shownButton('Mark all as read') },
          isQuiet: true,
        },
      ];
    },
  },
];
