import { test } from '../e2e/support/fixtures';
import { openDrawer } from '../e2e/support/frame';
import { boxOf } from '../e2e/support/gestures';
import { sampleAccounts } from '../sandbox';
import { report } from './support/report';

test('1,000 notifications', async ({ app, page, sandbox }) => {
  const createdDate = new Date().toISOString();
  const rows = Array.from({ length: 1000 }, (_, id) => ({
    id,
    key: 10,
    title: '',
    content: `Row ${id}`,
    createdDate,
    isRead: true,
  }));
  sandbox.answer('/usernotification/getnotifications', {
    mobileDeviceNotificationDtos: rows,
    totalNotificationCount: 0,
  });
  await app.open({ as: sampleAccounts.owner });
  await (await openDrawer(page)).getByRole('button', { name: /^Notifications/ }).click();

  const mounted = page.getByTestId('notification');
  const { height } = await boxOf(mounted.nth(5));
  const value = ((await mounted.count()) * height) / (await page.evaluate(() => innerHeight));
  report({ name: 'Notifications: 1,000 rows, mounted', value, unit: 'screens', atMost: 3 });
});
