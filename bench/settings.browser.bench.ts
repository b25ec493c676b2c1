import { sampleAccounts, test } from '../e2e/support/fixtures';
import { boxOf } from '../e2e/support/gestures';
import { openSettings } from '../e2e/support/settings';
import { report } from './support/report';

test('2,000 sign-ins', async ({ app, page, sandbox }) => {
  const logins = Array.from({ length: 2000 }, () => ({
    loginDate: '2026-01-01T10:00:00',
    ip: '203.0.113.7',
    isMobile: true,
  }));
  sandbox.answer('/users/lastlogins', { succesfulLogins: logins, unSuccesfulLogins: [] });
  await app.open({ as: sampleAccounts.owner });
  await openSettings(page, 'Recent Activities');

  const mounted = page.getByTestId('activity');
  const { height } = await boxOf(mounted.nth(4));
  const value = ((await mounted.count()) * height) / (await page.evaluate(() => innerHeight));
  report({ name: 'Settings: 2,000 sign-in rows, mounted', value, unit: 'screens', atMost: 3 });
});
