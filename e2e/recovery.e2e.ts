/*
 * Breaks the launch, the sign-in or a screen, and checks that the app recovers without losing what
 * the user had. Many tests share one course: sandbox.fail puts a fault on a route and returns the
 * function that ends it, the app runs into the fault, and after the mending something prompts a
 * new attempt, such as a reconnection, a return to the foreground or the Try Again button. The
 * fault has to be in place before the step that should meet it, and has to end before the step
 * that should succeed. The user's name in the drawer is the usual proof that the record has been
 * read.
 */
import type { Page, Route } from '@playwright/test';
import { accountsStore } from '@sandbox/data/accounts';
import { storeVersionsStore } from '@sandbox/routes/version';
import type { App } from './support/app';
import { button, field, signIn, submitPassword } from './support/auth';
import { contactsAllowed } from './support/contacts';
import { hubTab } from './support/crm';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, openDrawer, returnToForeground, storedTrail } from './support/frame';
import { loadingEnds, screenInFront, showScreen } from './support/screens';
import { openSettings, shownButton } from './support/settings';

const { owner, agent, turkish } = sampleAccounts;
const offline = { connectivity: { isConnected: false } };

const noConnection = (page: Page) => page.getByText('No internet connection :(');
const searchBar = (page: Page) => page.getByTestId('search-bar').filter({ visible: true });

/** The drawer names whoever is signed in, also while it is closed. */
async function expectUser(page: Page, { name, surName }: { name: string; surName: string }) {
  // Role queries skip hidden elements by default, so includeHidden is needed while the drawer is
  // closed. For the same reason the check counts the button and does not ask whether it is
  // visible.
  const user = page.getByTestId('drawer').getByRole('button', { name: `${name} ${surName}`, includeHidden: true });
  await expect(user).toHaveCount(1);
}

/**
 * Backdates the access token in the stored pair and restarts, so that the launch has to refresh
 * it. The rest of the pair stays as it was. Call it with a user signed in, since an absent token
 * ends in JSON.parse(''), which throws. A fault on the refresh route must be set beforehand, as
 * the restart already sends the request.
 */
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
  // The pattern matches any path, so each request is dropped, besides the device reporting that it
  // is offline.
  const mend = sandbox.fail(/./, 'drop');
  await app.open({ as: turkish, language: 'en', device: offline, link: 'tavorin://en/analysis/turkey/ankara/agents' });
  await expect(noConnection(page)).toBeVisible();

  // Requests must work before the device reports a connection, because that report sets off the
  // catching up.
  mend();
  await device.setConnected(true);
  await expectUser(page, turkish);
  // The launch and its link are in English, so a Turkish label shows that the language of the
  // user's record has been applied.
  await expect(mainTab(page, 'Ana Sayfa')).toBeVisible();
  await expect(searchBar(page)).toContainText('Ankara');
  await expect(page.getByTestId('agent-card').first()).toBeVisible();
  for (const path of ['/version', '/Version/Mobile', '/currency']) {
    // Dropped attempts may stand in the same list, so one success for each path is enough.
    expect(sandbox.requestsTo(path).map(({ status }) => status)).toContain(200);
  }
});

test('a launch that was left half-way is made up for', async ({ app, page, sandbox }) => {
  // The promise's resolver serves as the route handler: the first matching request stays pending,
  // and its Route is handed to the test. Later requests pass, because the handler serves once.
  const versionRequest = new Promise<Route>((hold) => void page.route(/Version\/Mobile/i, hold, { times: 1 }));
  await app.launch({ as: owner });
  const held = await versionRequest;
  await returnToForeground(page);

  // Set while the version request is still held, so that the launch loses its one read of the
  // record as it goes on. Only a second read can bring the name into the drawer.
  sandbox.fail('/users/me', 'drop', { times: 1 });
  await held.fallback();
  await expectUser(page, owner);
});

test('an update check that is made up for still forces the update', async ({ app, page, sandbox, device }) => {
  // Both labels are raised, so the update is due whichever store the app asks about.
  Object.assign(sandbox.state(storeVersionsStore), { IOSLabel: '99.0.0', AndroidLabel: '99.0.0' });
  const mend = sandbox.fail(/./, 'drop');
  await app.open({ device: offline, isFirstRun: true });

  mend();
  await device.setConnected(true);
  await expect(button(page, 'Update')).toBeVisible();
  // On a first run the intro could come up as well as the tabs, so neither may be there.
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
  // The trail is read from the device, so the place has been stored and not merely shown.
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

  // Resetting a password needs no sign-in, so this request must get through while the refresh
  // keeps failing.
  await showScreen(page, { screen: 'ForgotPassword' });
  await field(page, 'E-mail').fill(owner.email);
  await button(page, 'Send').click();
  await expect(page.getByRole('alert')).toContainText('We have sent the password reset link');

  // A request without a status is still unanswered. Waiting until none is left keeps a late 502
  // from arriving after the mending.
  const underWay = () => sandbox.requestsTo('/auth/refreshtoken').filter(({ status }) => !status);
  await expect.poll(underWay).toEqual([]);
  mend();
  await returnToForeground(page);
  await expectUser(page, owner);
});

test('a user whose record is late is no visitor, and is offered to read it again', async ({ app, page, sandbox }) => {
  const mend = sandbox.fail('/users/me', 502);
  // The link leads to a screen for signed-in users. The sign-in is there and only the record is
  // missing, so the screen has to offer another try instead of asking for a sign-in.
  await app.open({ as: owner, link: 'tavorin://en/properties/add/housing' });
  await expect(button(page, 'Try Again')).toBeVisible();
  await expect(page.getByText('Sign in to continue.')).toBeHidden();

  await page.evaluate('remoteControl.returnToTabs()');
  for (const tab of ['Home', 'Valuations', 'CRM']) {
    await mainTab(page, tab).click();
    if (tab === 'CRM') await hubTab(page, 'contact').click();
    // Several buttons may match, and a locator that must be visible accepts a single one, so
    // hidden ones are dropped and the first is taken.
    await expect(button(page, 'Try Again').filter({ visible: true }).first()).toBeVisible();
    await page.screenshot({ path: test.info().outputPath(`${tab}.png`) });
  }
  const drawer = await openDrawer(page);
  await page.screenshot({ path: test.info().outputPath('drawer.png') });
  await expect(page.getByText(/Sign In|logging in/)).toHaveCount(0);

  mend();
  await drawer.getByRole('button', { name: 'Try Again' }).click();
  await expectUser(page, owner);
  await expect(drawer.getByText('Try Again')).toHaveCount(0);
});

for (const language of ['en', 'de']) {
  test(`on a phone in "${language}", a record that comes after the splash leaves prices in the place's currency`, async ({
    app,
    page,
    sandbox,
  }) => {
    test.slow();
    // With no currency in any account, the late record has none to impose, and TRY can only come
    // from elsewhere.
    for (const { information } of sandbox.state(accountsStore)) Object.assign(information, { currency: null });
    // The answer is held back until the place is on screen, which puts the record after the
    // splash.
    const answer = sandbox.fail('/users/me', 'stall');
    await app.open({ as: owner, device: { device: { language } } });
    await expect(searchBar(page)).toContainText('İstanbul');

    answer();
    await expectUser(page, owner);
    await openSettings(page);
    await expect(shownButton(page, 'Currency')).toContainText('TRY');
  });
}

// With the right password the agent replaces the owner. With the wrong one the owner stays signed
// in, and the form still has to give way to Home.
for (const [course, password] of [
  ['goes on', agent.password],
  ['fails, and its form closes', 'Wrong12!'],
] as const) {
  test(`a sign-in that is sent before a late record comes ${course}`, async ({ app, page, sandbox, device }) => {
    // The key registered for push tells whose session the app holds, even while the Login screen
    // covers everything else.
    const contactKey = async () => (await device.read('push')).contactKey;
    const mend = sandbox.fail('/users/me', 502);
    await app.open({ as: owner });
    await showScreen(page, { screen: 'Login' });
    const answer = sandbox.fail('/auth/login', 'stall');
    await submitPassword(page, { ...agent, password });
    // The sign-in must have been sent, and still be open, before the owner's record may arrive.
    await expect.poll(() => sandbox.requestsTo('/auth/login')).toHaveLength(1);

    mend();
    await returnToForeground(page);
    await expect.poll(contactKey).toBe(owner.id.toUpperCase());
    // The record is in by now, yet the form has to stay in front while its own request is pending.
    expect(await screenInFront(page)).toBe('Login');
    answer();
    await expect.poll(() => screenInFront(page)).toBe('Home');
    await expect.poll(contactKey).toBe((password === agent.password ? agent : owner).id.toUpperCase());
  });
}

test('a keychain that cannot be read at one launch costs neither the sign-in nor the consent', async ({
  app,
  page,
  device,
}) => {
  await app.open({ as: agent, device: contactsAllowed });
  // The consent has to be stored before the restart, or there would be nothing to lose.
  await expect.poll(() => device.stored('contacts_consent_status')).toBe('true');
  // A failed read is not the same as an empty keychain: if the app took it for one, it would treat
  // the user as signed out.
  await device.fail('secureStore.getItem', 'errSecInteractionNotAllowed');
  await app.restart();

  await device.recover('secureStore.getItem');
  await returnToForeground(page);
  await expectUser(page, agent);
  expect(await device.stored('contacts_consent_status')).toBe('true');
});

test('a refresh that is never answered holds neither the splash nor a new sign-in', async ({ app, page, sandbox }) => {
  test.slow();
  await app.open({ as: owner });
  // The function that would release the request is not kept, so the refresh stays open to the end
  // of the test.
  sandbox.fail('/auth/refreshtoken', 'stall');
  await restartWithExpiredAccess(app);

  await showScreen(page, { screen: 'Login' });
  await signIn(page, agent);
  await expectUser(page, agent);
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
      // The click and the typing try to get past the notice. The word must not reach the field,
      // whose value is compared once the connection is back.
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
  // The pattern set before each test leaves TypeError out, so it has to be expected here by name.
  watchdog.expectErrors(/TypeError/);
  await app.open();
  // Without the parameters that it needs.
  await page.evaluate('remoteControl.show({ screen: "EmailList" })');

  // The parameters are still missing, so another try cannot help, and Back has to remain usable
  // after it.
  await button(page, 'Try Again').click();
  await page.screenshot({ path: test.info().outputPath('boundary.png') });
  await button(page, 'Back').click();
  await expect(mainTab(page, 'Home')).toBeVisible();
});
