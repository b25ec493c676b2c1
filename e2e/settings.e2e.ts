import { accountsStore, findAccount } from '@sandbox/data/accounts';
import { serverTime } from '@sandbox/data/time';
import { makePdf } from '@sandbox/media/pdf';
import { openSignIn, signIn } from './support/auth';
import { expect, sampleAccounts, test } from './support/fixtures';
import { mainTabs } from './support/frame';
import { loadingEnds } from './support/screens';
import { openSettings, shownButton } from './support/settings';

const { owner, agent } = sampleAccounts;
const INFO = '/users/UpdateUserProfileInfo';
const DETAIL = '/users/UpdateUserProfileDetail';

test('choosing Español switches texts and currency for good, unless the service refuses', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error setting language via API/);
  await app.open({ as: owner });
  await openSettings(page, 'Language');
  sandbox.fail('/users/language', 502, { times: 1 });
  await page.getByRole('radio', { name: /Español/ }).click();
  await expect(page.getByText(/unable to process your request/)).toBeVisible();
  expect(await device.stored('language')).toBeNull();
  expect(sandbox.requestsTo('/users/currency')).toEqual([]);

  await page.getByRole('radio', { name: /Español/ }).click();
  await expect(shownButton(page, 'Moneda')).toContainText('€ EUR');
  await expect
    .poll(() => sandbox.state(accountsStore).find(({ id }) => id === owner.id)?.information)
    .toMatchObject({ language: 3, currency: 3 });
  await app.restart();
  await expect(mainTabs(page).first()).toHaveAccessibleName('Inicio');
});

test('of two quick choices the last stays, whatever becomes of the first', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error setting language via API/);
  await app.open({ as: owner });
  await openSettings(page, 'Language');
  const service = () => findAccount(sandbox.state, owner.id)?.information;

  sandbox.fail('/users/currency', { delay: 1500 }, { times: 1 });
  await page.getByRole('radio', { name: /Español/ }).click();
  await page.getByRole('radio', { name: /Türkçe/ }).click();
  await expect(shownButton(page, 'Para Birimi')).toContainText('₺ TRY');
  await expect.poll(service).toMatchObject({ language: 1, currency: 1 });

  await shownButton(page, 'Dil').click();
  const answer = sandbox.fail('/users/language', 'stall', { times: 1 });
  sandbox.fail('/users/language', 502, { times: 1 });
  await page.getByRole('radio', { name: /Español/ }).click();
  await page.getByRole('radio', { name: /Português/ }).click();
  answer();
  await expect(shownButton(page, 'Moeda')).toContainText('€ EUR');
  await expect.poll(service).toMatchObject({ language: 4, currency: 3 });
});

test('the account saves on leaving, only what changed and is proven; its switch saves at once', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: owner });
  await openSettings(page, 'Account', 'Back', 'Account');
  expect(sandbox.requestsTo(INFO)).toEqual([]);

  const twoStep = page.getByRole('switch', { name: 'Use 2-Step Verification' });
  const answer = sandbox.fail(INFO, 'stall');
  await twoStep.click();
  await expect.poll(() => sandbox.requestsTo(INFO)[0]?.body).toMatchObject({ twoFactorEnabled: true });

  await page.getByRole('radio', { name: 'Public Employee' }).click();
  await page.getByRole('textbox', { name: 'E-mail' }).fill('unproven@example.com');
  await shownButton(page, 'Back').click();
  answer();
  await expect
    .poll(() => sandbox.requestsTo(INFO)[1])
    .toMatchObject({ status: 200, body: { userType: 60, email: owner.email, twoFactorEnabled: true } });
});

test('a save that never ends holds up no sign-out, and what waited behind it is not sent for the next user', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: owner });
  await openSettings(page, 'Account');
  await page.clock.install();
  const answer = sandbox.fail(INFO, 'stall');
  await page.getByRole('switch', { name: 'Use 2-Step Verification' }).click();
  await page.getByRole('radio', { name: 'Public Employee' }).click();
  await shownButton(page, 'Sign Out').click();
  await page.clock.runFor(16_000);
  await openSignIn(page);
  await signIn(page, agent);

  const answered = page.waitForResponse((response) => response.url().includes(INFO));
  answer();
  await answered;
  await page.clock.runFor(1000);
  expect(sandbox.requestsTo(INFO)).toHaveLength(1);
});

test('the done key keeps to the password rules, and an answer without success keeps the sheet', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Error changing password/);
  const CHANGE = /changepassword/i;
  sandbox.answer(CHANGE, { success: false });
  await app.open({ as: owner });
  await openSettings(page, 'Account', 'Change Your Password');
  const confirmation = page.getByPlaceholder('Confirm New Password');

  for (const password of ['weak', 'Strong-Enough-1']) {
    await page.getByPlaceholder('New Password', { exact: true }).fill(password);
    await confirmation.fill(password);
    await confirmation.press('Enter');
  }
  await expect(page.getByText(/^We are currently unable/)).toBeVisible();
  await expect(confirmation).toHaveValue('Strong-Enough-1');
  expect(sandbox.requestsTo(CHANGE)).toMatchObject([{ body: { newPassword: 'Strong-Enough-1' } }]);
});

test('what is typed while the app saves in the background is saved after it', async ({ app, page, sandbox }) => {
  await app.open({ as: agent });
  await openSettings(page, 'Profile', 'Real Estate Agency Details');
  const name = page.getByRole('textbox', { name: 'Real Estate Office Name' });
  const storedName = await name.inputValue();

  const answer = sandbox.fail(DETAIL, 'stall');
  await name.fill('Moda Homes');
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await name.fill(storedName);
  await shownButton(page, 'Back').click();
  answer();
  await expect
    .poll(() => sandbox.requestsTo(DETAIL))
    .toMatchObject([
      { status: 200, body: { OfficeName: 'Moda Homes' } },
      { status: 200, body: { OfficeName: storedName } },
    ]);
});

test('deleting the account needs the typed confirmation; a refusal names support, and success signs out', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error deleting account/);
  await app.open({ as: owner, storage: { addressSearchLogs: '[]' } });
  await openSettings(page, 'Account');
  async function confirmWith(typed: string) {
    await shownButton(page, 'Delete Account').click();
    await page.getByRole('alertdialog').getByRole('textbox').fill(typed);
    await page.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click();
  }

  await confirmWith('delete');
  await expect(page.getByText(/^To delete your account/)).toBeVisible();
  expect(sandbox.requestsTo('/users', 'DELETE')).toEqual([]);

  const stored = findAccount(sandbox.state, owner.id)?.information;
  const role = stored?.role;
  // The service keeps an administrator's account.
  Object.assign(stored ?? {}, { role: 25 });
  await confirmWith('delete account');
  await expect(page.getByText(/^We cannot process the deletion.*support@example\.com/s)).toBeVisible();

  Object.assign(stored ?? {}, { role });
  await confirmWith(' Delete Account ');
  await expect(mainTabs(page)).toHaveCount(6);
  expect(await device.stored('token', 'secure')).toBeNull();
  await expect.poll(() => device.stored('addressSearchLogs')).toBeNull();
});

test('the photo and the switches save at once, the sections on leaving', async ({ app, page, sandbox }) => {
  const base64 = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';
  await app.open({ as: agent, device: { picker: { choice: { name: 'me.png', mimeType: 'image/png', base64 } } } });
  await openSettings(page, 'Select From Photos');
  await page.getByRole('menuitem', { name: 'Select From Photos' }).click();
  await expect.poll(() => sandbox.requestsTo('/useravatarupload')[0]?.status).toBe(200);

  await shownButton(page, 'Profile').click();
  await page.getByRole('switch', { name: 'Comments' }).click();
  await expect
    .poll(() => sandbox.requestsTo('/users/UpdateProfileVisibility')[0]?.body)
    .toMatchObject({ shareProfile: true, AllowComment: false });

  for (const name of ['Languages Served', 'Back', 'Languages Served']) await shownButton(page, name).click();
  await page.getByRole('checkbox', { name: /Português/ }).click();
  await shownButton(page, 'Back').click();

  await shownButton(page, 'Real Estate Agency Details').click();
  await page.getByRole('textbox', { name: 'Real Estate Office Name' }).fill('Moda Homes');
  await shownButton(page, 'Back').click();
  await expect(shownButton(page, 'Real Estate Agency Details')).toContainText('Moda Homes');

  await shownButton(page, 'About Me').click();
  await page.getByRole('textbox', { name: 'Slogan' }).fill('By The Sea');
  const editor = page.frameLocator('iframe').locator('[contenteditable=true]');
  await expect(editor).not.toBeEmpty();
  await editor.fill('');
  // The page brings the editor to its top, and a tap during that scroll would not count.
  await expect(page.getByText(/^Showcase your personality/)).not.toBeInViewport();
  await editor.pressSequentially('Hello');
  await page.getByRole('tab', { name: /Español/ }).click();
  await expect(editor).not.toContainText('Hello');
  await page.getByRole('tab', { name: /English/ }).click();
  await expect(editor).toHaveText('Hello');
  sandbox.fail('/translate', { delay: 1000 });
  // The scroll that brings the button into view can swallow the first tap.
  const question = page.getByRole('alertdialog', { name: 'Translate' });
  await expect(async () => {
    await shownButton(page, 'Translate').click();
    await expect(question).toBeVisible({ timeout: 2000 });
  }).toPass();
  await question.getByRole('button', { name: 'Cancel' }).click();
  await shownButton(page, 'Translate').click();
  expect(sandbox.requestsTo('/translate')).toEqual([]);
  await question.getByRole('button', { name: 'Translate' }).click();
  await expect.poll(() => sandbox.requestsTo('/translate')).toHaveLength(1);
  await shownButton(page, 'Back').click();

  await expect(shownButton(page, 'About Me')).toContainText('By The Sea');
  // The user's own texts don't wait for the translation.
  await expect.poll(() => sandbox.requestsTo(DETAIL).map(({ status }) => status)).toEqual([200, 200, 200, 200]);
  expect(sandbox.requestsTo(DETAIL)[3]?.body).toMatchObject({
    aboutDetails: expect.arrayContaining([
      expect.objectContaining({ language: 4, slogan: '[PT] By The Sea', about: expect.stringContaining('Hello') }),
    ]),
  });
});

test('what another device changes while a form is open stays, and so does what was typed', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource.*409/);
  await app.open({ as: agent });
  const stored = findAccount(sandbox.state, agent.id)?.information;
  function changeElsewhere(information: object, profile: object) {
    Object.assign(stored ?? {}, information);
    Object.assign(stored?.profile ?? {}, { ...profile, lastModifiedDate: serverTime() });
  }

  // The page reads the record as it opens, so that it arrives while these forms are open.
  await openSettings(page);
  for (const form of ['Languages Served', 'About Me']) {
    const read = sandbox.fail('/users/me', 'stall');
    await shownButton(page, 'Profile').click();
    await shownButton(page, form).click();
    changeElsewhere(
      {},
      { SpokenLanguages: [3], aboutDetails: [{ language: 2, slogan: 'From the office', about: '' }] },
    );
    read();
    await loadingEnds(page);
    await shownButton(page, 'Back').click();
    await shownButton(page, 'Back').click();
  }
  expect(sandbox.requestsTo(DETAIL)).toEqual([]);

  for (const row of ['Profile', 'Real Estate Agency Details']) await shownButton(page, row).click();
  await page.getByRole('textbox', { name: 'Real Estate Office Name' }).fill('Moda Homes');
  changeElsewhere({ sharePhone: false }, { SpokenLanguages: [3, 4] });
  await shownButton(page, 'Back').click();
  await expect(shownButton(page, 'Real Estate Agency Details')).toContainText('Moda Homes');
  expect(sandbox.requestsTo(DETAIL).map(({ status }) => status)).toEqual([409, 200]);
  expect(stored?.profile).toMatchObject({ officeName: 'Moda Homes', SpokenLanguages: [3, 4] });

  changeElsewhere({ allowDurations: false }, {});
  await page.getByRole('switch', { name: 'Comments' }).click();
  await expect.poll(() => stored).toMatchObject({ allowComment: false, allowDurations: false, sharePhone: false });
  await expect(page.getByRole('switch', { name: 'Phone' })).not.toBeChecked();
});

test('a text that is being typed is saved when a link opens a tab, and kept when that fails', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Failed to load resource/, /Error saving agency details/);
  await app.open({ as: agent });
  const openForm = () => openSettings(page, 'Profile', 'Real Estate Agency Details');
  const name = page.getByRole('textbox', { name: 'Real Estate Office Name' });

  sandbox.fail(DETAIL, 502, { times: 1 });
  await openForm();
  await name.fill('Moda Homes');
  await device.emit('link', 'tavorin://en/ilvar');
  await expect(page.getByText(/^There was an error updating/)).toBeVisible();

  await openForm();
  await expect(name).toHaveValue('Moda Homes');
  await device.emit('link', 'tavorin://en/ilvar');
  await expect.poll(() => findAccount(sandbox.state, agent.id)?.information.profile.officeName).toBe('Moda Homes');
});

for (const as of [undefined, owner])
  test(`the currency that ${as ? 'a user' : 'a visitor'} has chosen is there at the next launch`, async ({
    app,
    page,
  }) => {
    await app.open({ as });
    await openSettings(page, 'Currency');
    await page.getByRole('radio', { name: '$ USD' }).click();
    await expect(shownButton(page, 'Currency')).toContainText('$ USD');
    await app.restart();
    await openSettings(page);
    await expect(shownButton(page, 'Currency')).toContainText('$ USD');
  });

test('an account in pounds, which the app does not show, opens its settings', async ({ app, page, sandbox }) => {
  Object.assign(findAccount(sandbox.state, owner.id)?.information ?? {}, { currency: 4 });
  await app.open({ as: owner });
  await openSettings(page, 'Account', 'Sign Out');
  await openSettings(page);
  await expect(shownButton(page, 'Currency')).toContainText('₺ TRY');
});

test('a certificate is uploaded with all its dates, viewed and deleted', async ({ app, page, sandbox }) => {
  await app.open({ as: agent });
  await openSettings(page, 'Profile', 'Certificates', 'Add Certificate');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Certificate File' }).click();
  const buffer = Buffer.from(await makePdf({ title: 'Diploma', sections: [] }));
  await (await chooser).setFiles({ name: 'diploma.pdf', mimeType: 'application/pdf', buffer });
  await page.getByRole('textbox', { name: 'Certificate Title' }).fill('Appraisal');
  const picker = page.getByRole('alertdialog');
  await shownButton(page, 'Date').click();
  await picker.locator('input').fill('2015-06-20');
  await picker.getByRole('button', { name: 'Ok' }).click();
  await shownButton(page, 'Ok').click();
  // The dates of the education are today's, unless the user chooses others.
  await expect(page.getByTestId('certificate').filter({ hasText: 'Appraisal' })).toHaveText(
    /^\W*Appraisal\W*6.20.2015\W*(\d+.\d+.\d{4}) - \1\W*$/,
  );

  await shownButton(page, 'Appraisal').click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /uploads%2F1\.pdf/);
  await shownButton(page, 'Close').click();
  sandbox.fail(/certificate/i, { delay: 500 }, { method: 'DELETE' });
  await shownButton(page, 'Delete: Appraisal').dblclick();
  await expect(shownButton(page, 'Appraisal')).toBeHidden();
  expect(sandbox.requestsTo(/certificate/i, 'DELETE')).toHaveLength(1);
});

test('a refused consent moves its switch back and says so', async ({ app, page, sandbox, expectErrors }) => {
  expectErrors(/Failed to load resource/, /Error updating permission/);
  await app.open({ as: owner });
  await openSettings(page, 'Notification');
  const sms = page.getByRole('switch', { name: 'SMS' });
  sandbox.fail('/users/updateuserpermission', 504, { times: 1 });
  await sms.click();
  await expect(page.getByText(/unable to process your request/)).toBeVisible();
  await expect(sms).toBeChecked();
  await sms.click();
  await expect
    .poll(() => sandbox.requestsTo('/users/updateuserpermission')[1]?.body)
    .toEqual({ type: 40, value: false });
});

test('the feedback form gets a name with quotes and markup unchanged, and closes after sending', async ({
  app,
  page,
  sandbox,
}) => {
  const name = '"</script>\\';
  for (const { information } of sandbox.state(accountsStore))
    Object.assign(information.profile, { name, surName: 'Aydın' });
  await app.open({ as: owner });
  await openSettings(page, 'Feedback');
  const form = page.frameLocator('iframe');
  await expect(form.getByLabel('Name')).toHaveValue(`${name} Aydın`);
  await form.getByRole('button', { name: 'Send' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});
