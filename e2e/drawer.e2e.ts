import { threadsOf } from '@sandbox/data/chatThreads';
import { consultanciesStore } from '@sandbox/data/consultancies';
import { requestCards } from './support/consultancy';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, openDrawer, screenViews } from './support/frame';
import { pullDown } from './support/gestures';
import { loadingEnds, pendingRequests } from './support/screens';
import { openSettings } from './support/settings';

const ACTIVE_REQUESTS = '/consultancy/getuseractiveconsultancies';

test('a visitor is offered the sign-in and the two explaining pages', async ({ app, page, device }) => {
  await app.open();
  const drawer = await openDrawer(page);
  await expect(drawer.getByRole('button', { name: 'What is Ilvar' })).toBeVisible();
  await expect(drawer.getByRole('button', { name: 'Favorites' })).toHaveCount(0);

  await drawer.getByRole('button', { name: 'Register / Sign In' }).click();
  await expect.poll(() => screenViews(device)).toEqual(['Login']);
});

test('a user deletes one chat and opens another', async ({ app, page, sandbox }) => {
  await app.open({ as: sampleAccounts.agent });
  const drawer = await openDrawer(page);
  await expect(
    drawer.getByRole('button', { name: 'Selin Karaca' }).getByRole('img', { name: 'Available' }),
  ).toBeVisible();

  await drawer.getByRole('button', { name: 'Delete: Rental yields in Kadıköy' }).click();
  await expect(drawer.getByText('Rental yields in Kadıköy')).toHaveCount(0);
  expect(sandbox.requestsTo('/history', 'DELETE')).toHaveLength(1);

  await drawer.getByRole('button', { name: 'Agents near Fenerbahçe', exact: true }).click();
  await expect(mainTab(page, 'Ilvar')).toHaveAttribute('aria-selected', 'true');
  await expect(drawer).not.toBeInViewport();
});

test('a launch reads the chats once, whenever the visitor id comes, and another language does not read them again', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  const chats = () => sandbox.requestsTo('/history').length;
  const requests = () => sandbox.requestsTo(ACTIVE_REQUESTS).length;
  await app.open({ as: sampleAccounts.owner });
  await expect.poll(() => device.callsTo('fingerprint.getVisitorId')).toHaveLength(1);
  await loadingEnds(page);
  const before = requests();
  await openSettings(page, 'Language');
  await page.getByRole('radio', { name: /Español/ }).click();
  await expect.poll(requests).toBeGreaterThan(before);
  expect(chats()).toBe(1);
});

test('a change of the profile reads neither the chats nor the requests again', async ({ app, page, sandbox }) => {
  const pending = pendingRequests(page);
  const reads = () => ['/users/me', '/history', ACTIVE_REQUESTS].map((path) => sandbox.requestsTo(path).length);
  await app.open({ as: sampleAccounts.agent });
  await openSettings(page, 'Profile');
  await expect.poll(() => pending.size).toBe(0);
  const [records = 0, ...others] = reads();

  await page.getByRole('switch', { name: 'Comments' }).click();
  // It is made on top of a fresh record, which is then read once more.
  await expect.poll(() => reads()[0]).toBe(records + 2);
  await expect.poll(() => pending.size).toBe(0);
  expect(reads()).toEqual([records + 2, ...others]);
});

test('a pull on Home brings the first request of a user who had none, and the chats held elsewhere', async ({
  app,
  page,
  sandbox,
}) => {
  const stored = sandbox.state(consultanciesStore);
  const chats = threadsOf(sandbox, sampleAccounts.owner.id);
  const [requests, heldElsewhere] = [stored.splice(0), chats.splice(0, 1)];
  await app.open({ as: sampleAccounts.owner });
  await loadingEnds(page);
  stored.push(...requests);
  chats.unshift(...heldElsewhere);
  await pullDown(page.getByTestId('home'));
  await expect(requestCards(page.getByTestId('home'))).toHaveCount(1);
  await expect((await openDrawer(page)).getByText('What is my flat in Moda worth?')).toBeVisible();
});

test('the tab bar fades as a page scrolls, and is back on the next page', async ({ app, page }) => {
  await app.open();
  const background = page.getByTestId('tab-bar-background');
  await expect(background).toHaveCSS('opacity', '1');

  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 60);
    await expect(background).toHaveCSS('opacity', /^0\.[56]$/, { timeout: 200 });
  }).toPass();

  await mainTab(page, 'Ilvar').click();
  await expect(background).toHaveCSS('opacity', '1');
});
