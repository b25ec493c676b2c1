import type { Page, Route } from '@playwright/test';
import { storeVersionsStore } from '@sandbox/routes/version';
import type { App } from './support/app';
import { button, field, openSignIn, showEmailForm, signIn, submitPassword } from './support/auth';
import { contactsAllowed } from './support/contacts';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, mainTabs, returnToForeground, storedTrail } from './support/frame';
import { loadingEnds } from './support/screens';

const { owner, agent, turkish } = sampleAccounts;
const offline = { connectivity: { isConnected: false } };

const noConnection = (page: Page) => page.getByText('No internet connection :(');
const searchBar = (page: Page) => page.getByTestId('search-bar').filter({ visible: true });

async function restartWithExpiredAccess(app: App) {
  await app.page.evaluate(() => {
    const { secure } = window.simulator.shelves;
    const pair = JSON.parse(secure.get('token') ?? '');
    secure.set('token', JSON.stringify({ ...pair, accessTokenExpiration: '2020-01-01T00:00:00' }));
  });
  await app.restart();
}

// Each failed step is logged.
test.beforeEach(({ expectErrors }) => expectErrors(/^(?!.*(TypeError|RangeError|ReferenceError))/s));

test('a launch without a network catches up on reconnecting', async ({ app, page, sandbox, device }) => {
  const mend = sandbox.fail(/./, 'drop');
  await app.open({ as: turkish, language: 'en', device: offline, link: 'tavorin://en/analysis/turkey/ankara/agents' });
  await expect(noConnection(page)).toBeVisible();

  mend();
  await device.setConnected(true);
  await expect(mainTabs(page)).toHaveCount(7);
  await expect(mainTab(page, 'Ana Sayfa')).toBeVisible();
  await expect(searchBar(page)).toContainText('Ankara');
  await expect(page.getByTestId('agent-card').first()).toBeVisible();
  for (const path of ['/version', '/Version/Mobile', '/currency']) {
    expect(sandbox.requestsTo(path).map(({ status }) => status)).toContain(200);
  }
});

test('a launch that was left half-way is made up for', async ({ app, page, sandbox }) => {
  const versionRequest = new Promise<Route>((hold) => void page.route(/Version\/Mobile/i, hold, { times: 1 }));
  await app.launch({ as: owner });
  const held = await versionRequest;
  await returnToForeground(page);

  sandbox.fail('/users/me', 'drop', { times: 1 });
  await held.fallback();
  await expect(mainTabs(page)).toHaveCount(7);
});

test('an update check that is made up for still forces the update', async ({ app, page, sandbox, device }) => {
  Object.assign(sandbox.state(storeVersionsStore), { IOSLabel: '99.0.0', AndroidLabel: '99.0.0' });
  const mend = sandbox.fail(/./, 'drop');
  await app.open({ device: offline, isFirstRun: true });

  mend();
  await device.setConnected(true);
  await expect(button(page, 'Update')).toBeVisible();
  await expect(page.getByTestId('main-tabs').or(page.getByTestId('intro'))).toHaveCount(0);
});

test('without any place Analysis says so, and Try Again loads one', async ({ app, page, sandbox, device }) => {
  const mend = sandbox.fail('/geo/map', 502);
  await app.open();
  await mainTab(page, 'Analysis').click();
  await loadingEnds(page);

  mend();
  await button(page, 'Try Again').click();
  await expect(page.getByTestId('analysis').getByTestId('search-bar')).toContainText('İstanbul');
  expect((await storedTrail(device)).at(-1)).toBe('İstanbul');
});

test('a 502 on the refresh keeps the sign-in, which is back with the app, and holds up no visitor', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: owner });
  const mend = sandbox.fail('/auth/refreshtoken', 502);
  await restartWithExpiredAccess(app);
  await expect(mainTabs(page)).toHaveCount(6);

  await openSignIn(page);
  await showEmailForm(page);
  await page.getByRole('link', { name: 'Forgot password?' }).click();
  await field(page, 'E-mail').fill(owner.email);
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toContainText('We have sent the password reset link');

  mend();
  await returnToForeground(page);
  await expect(mainTabs(page)).toHaveCount(7);
});

test('a user whose record is late is not asked to sign in, and a sign-in being sent outlasts its arrival', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  let mend = sandbox.fail('/users/me', 502);
  await app.open({ as: owner, link: 'tavorin://en/properties/add/housing' });
  await expect(button(page, 'Try Again')).toBeVisible();
  await expect(page.getByText('Sign in to continue.')).toBeHidden();
  mend();
  await button(page, 'Try Again').click();
  await expect(button(page, 'Next')).toBeVisible();

  mend = sandbox.fail('/users/me', 502);
  await app.restart();
  await openSignIn(page);
  const answer = sandbox.fail('/auth/login', 'stall');
  await submitPassword(page, agent);
  await expect.poll(() => sandbox.requestsTo('/auth/login')).toHaveLength(1);
  mend();
  await returnToForeground(page);
  await expect.poll(async () => (await device.read('push')).contactKey).toBe(owner.id.toUpperCase());
  answer();
  await expect(mainTabs(page)).toHaveCount(7);
  await expect.poll(async () => (await device.read('push')).contactKey).toBe(agent.id.toUpperCase());
});

test('a keychain that cannot be read at one launch costs neither the sign-in nor the consent', async ({
  app,
  page,
  device,
}) => {
  await app.open({ as: agent, device: contactsAllowed });
  await expect.poll(() => device.stored('contacts_consent_status')).toBe('true');
  await device.fail('secureStore.getItem', 'errSecInteractionNotAllowed');
  await app.restart();
  await expect(mainTabs(page)).toHaveCount(6);

  await device.recover('secureStore.getItem');
  await returnToForeground(page);
  await expect(mainTabs(page)).toHaveCount(7);
  expect(await device.stored('contacts_consent_status')).toBe('true');
});

test('a refresh that is never answered holds neither the splash nor a new sign-in', async ({ app, page, sandbox }) => {
  test.slow();
  await app.open({ as: owner });
  sandbox.fail('/auth/refreshtoken', 'stall');
  await restartWithExpiredAccess(app);

  await openSignIn(page);
  await signIn(page, agent);
  await expect(mainTabs(page)).toHaveCount(7);
});

for (const phone of ['iPhone', 'androidPhone'] as const) {
  test.describe(phone, () => {
    test.use(devices[phone]);

    test('a moment offline covers an open modal, and leaves what was typed', async ({ app, page, device }) => {
      await app.open({ as: owner, link: 'tavorin://en/analysis/turkey/ankara/agents' });
      await searchBar(page).getByRole('button', { name: 'Search' }).click();
      const typed = page.getByRole('dialog').locator('input').first();
      await typed.fill('Tunalı');

      await device.setConnected(false);
      await noConnection(page).click();
      await page.keyboard.type('lost');
      await page.screenshot({ path: test.info().outputPath('offline.png') });

      await device.setConnected(true);
      await expect(noConnection(page)).toBeHidden();
      await expect(typed).toHaveValue('Tunalı');
    });
  });
}

test('a screen that throws gives way to the error text, and the way back stays', async ({ app, page, watchdog }) => {
  watchdog.allowsRenderErrors = true;
  watchdog.expectErrors(/TypeError/);
  await app.open();
  // Without the parameters that it needs.
  await page.evaluate('remoteControl.show({ screen: "EmailList" })');

  await button(page, 'Try Again').click();
  await page.screenshot({ path: test.info().outputPath('boundary.png') });
  await button(page, 'Back').click();
  await expect(mainTab(page, 'Home')).toBeVisible();
});
