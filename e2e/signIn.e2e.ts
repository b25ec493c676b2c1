import type { Page } from '@playwright/test';
import { findAccount } from '@sandbox/data/accounts';
import { outboxStore } from '@sandbox/data/outbox';
import type { Sandbox } from '@sandbox/index';
import {
  button,
  codeBox,
  enterCode,
  field,
  openSignIn,
  sentTo,
  showEmailForm,
  submitPassword,
  submitPhone,
  typeCode,
} from './support/auth';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTabs } from './support/frame';

const { owner, agent } = sampleAccounts;
const NEW_NUMBER = '+905551112233';
const REFUSED = /Failed to load resource/;

const tabs = (page: Page) => page.getByTestId('main-tabs');
const bodiesSentTo = (sandbox: Sandbox, path: string) => sandbox.requestsTo(path, 'POST').map(({ body }) => body);
const recordOf = (sandbox: Sandbox, { id }: { id: string }) => findAccount(sandbox.state, id)?.information ?? {};

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await openSignIn(page);
});

test.describe('by phone', () => {
  test('the sixth digit signs in, and the tokens go to the secure store', async ({ page, sandbox, device }) => {
    await expect(page.getByRole('combobox', { name: 'Country code' })).toContainText('+90');
    await field(page, 'Phone').pressSequentially('05320000001');
    await expect(field(page, 'Phone')).toHaveValue('+90 532 000 00 01');
    await field(page, 'Phone').press('Enter');

    await expect(codeBox(page, 1)).toBeFocused();
    const code = await sentTo(sandbox, owner.phone);
    await page.keyboard.type(`${code.slice(0, 2)}0`);
    await page.keyboard.press('Backspace');
    await expect(button(page, 'Verify')).toBeDisabled();
    await page.keyboard.type(code.slice(2));

    await expect(tabs(page)).toBeVisible();
    expect(JSON.parse((await device.stored('token', 'secure')) ?? '{}')).toHaveProperty('refreshToken');
    expect(await device.stored('token')).toBeNull();
    expect(await device.callsTo('analytics.logEvent')).toContainEqual(['login']);
    expect(await device.callsTo('crashReporter.setUser')).toContainEqual([owner.id, owner.email, 'Deniz Aydın']);
    expect(bodiesSentTo(sandbox, '/auth/registerandlogin')).toMatchObject([
      { email: null, phoneNumber: owner.phone, validateRequest: { code }, RefUrl: 'mobile_registration', language: 2 },
    ]);
  });

  test('a refused code makes room for the right one, in which a digit is typed over', async ({ page, sandbox }) => {
    await submitPhone(page, owner.phone);
    await typeCode(page, '000000');
    await expect(page.getByRole('alert')).toContainText('Incorrect verification code');

    const code = await sentTo(sandbox, owner.phone);
    const mistyped = String((Number(code[2]) + 1) % 10);
    await expect(codeBox(page, 1)).toBeFocused();
    await page.keyboard.type(code.slice(0, 2) + mistyped + code.slice(3));
    await codeBox(page, 3).click();
    await page.keyboard.type(code.slice(2, 4));
    await button(page, 'Verify').click();
    await expect(tabs(page)).toBeVisible();
  });

  test('after a wrong code, a resent one is pasted and needs the button', async ({ page, sandbox }) => {
    await submitPhone(page, owner.phone);
    await typeCode(page, '000000');
    await expect(page.getByRole('alert')).toContainText('Incorrect verification code');

    await typeCode(page, '123');
    sandbox.state(outboxStore).length = 0;
    await page.getByRole('link', { name: 'Resend' }).click();
    await expect(codeBox(page, 1)).toBeFocused();
    await expect(codeBox(page, 3)).toHaveValue('');
    await sentTo(sandbox, owner.phone);
    expect(bodiesSentTo(sandbox, '/auth/sevc')[1]).toEqual({
      verificationToken: expect.any(String),
      verificationType: 1,
    });
    await codeBox(page, 1).fill(await sentTo(sandbox, owner.phone));
    expect(sandbox.requestsTo('/auth/checkuserandverifycode')).toHaveLength(1);
    await button(page, 'Verify').click();
    await expect(tabs(page)).toBeVisible();
  });

  test('a new number links an address in use only after its code', async ({ page, sandbox }) => {
    await submitPhone(page, NEW_NUMBER);
    await enterCode(page, sandbox, NEW_NUMBER);
    await field(page, 'E-mail').fill('owner@');
    await field(page, 'E-mail').press('Enter');

    sandbox.fail('/users/anyuser', 'garbage', { times: 1 });
    await field(page, 'E-mail').fill(owner.email);
    await button(page, 'Link Accounts').click();
    await expect(page.getByText('Please check the information you entered')).toBeVisible();
    expect(sandbox.requestsTo('/users/anyuser')).toHaveLength(1);

    await field(page, 'E-mail').press('Enter');
    await expect(page.getByRole('heading', { name: 'Verify your e-mail' })).toBeVisible();
    expect(sandbox.requestsTo('/auth/registerandlogin')).toEqual([]);
    await enterCode(page, sandbox, owner.email);
    await expect(tabs(page)).toBeVisible();
    expect(recordOf(sandbox, owner)).toMatchObject({ phoneNumber: NEW_NUMBER });
  });

  test('skipping the address asks first', async ({ page, sandbox }) => {
    await submitPhone(page, NEW_NUMBER);
    await enterCode(page, sandbox, NEW_NUMBER);
    const answer = async (name: string) => {
      await button(page, 'Skip This Step').click();
      await page.getByRole('alertdialog').getByRole('button', { name }).click();
    };

    await answer('Cancel');
    await answer('Continue');
    await expect(page.getByRole('heading', { name: 'Before starting Tavorin' })).toBeVisible();
    expect(bodiesSentTo(sandbox, '/auth/registerandlogin')).toMatchObject([{ email: null, phoneNumber: NEW_NUMBER }]);
  });

  test('a number of several accounts goes to the one that is named', async ({ page, sandbox }) => {
    Object.assign(recordOf(sandbox, agent), { phoneNumber: owner.phone });
    await submitPhone(page, owner.phone);
    await enterCode(page, sandbox, owner.phone);
    await expect(page.getByText(owner.email)).toBeVisible();
    await expect(button(page, 'Skip This Step')).toBeHidden();

    await field(page, 'E-mail').fill(agent.email);
    await button(page, 'Continue').click();
    await expect(tabs(page)).toBeVisible();
    expect(recordOf(sandbox, owner)).toMatchObject({ phoneNumber: '' });
  });

  test('a code that runs out closes its own screen, not the one above it', async ({ page, sandbox }) => {
    await page.clock.install();
    await submitPhone(page, NEW_NUMBER);
    await enterCode(page, sandbox, NEW_NUMBER);
    await expect(button(page, 'Skip This Step')).toBeVisible();

    await page.clock.runFor(301_000);
    await expect(button(page, 'Skip This Step')).toBeVisible();
    await button(page, 'Back').click();
    await expect(button(page, 'Continue with Google')).toBeVisible();
  });

  test('locked codes turn the form to e-mail, but only the card is remembered', async ({
    page,
    sandbox,
    expectErrors,
  }) => {
    expectErrors(REFUSED, /Error sending code for mobile login/);
    const reopen = async () => {
      await button(page, 'Back').click();
      await page.reload();
      await openSignIn(page);
    };

    sandbox.fail('/auth/sevc', 423);
    await submitPhone(page, owner.phone);
    await expect(page.getByRole('alert')).toContainText('unable to process your request');
    await expect(field(page, 'Password')).toBeVisible();

    await reopen();
    await button(page, 'Continue with E-mail').click();
    await reopen();
    await expect(field(page, 'Password')).toBeVisible();
  });
});

test.describe('by e-mail', () => {
  test('with a second step, past a wrong password and a wrong code', async ({ page, sandbox, expectErrors }) => {
    expectErrors(REFUSED, /Error during email login/, /Error validating phone code/);
    Object.assign(recordOf(sandbox, owner), { twoFactorEnabled: true });

    await submitPassword(page, { email: `${owner.email} `, password: 'mistaken' });
    await expect(page.getByText('Incorrect password or email address')).toBeVisible();
    await expect(field(page, 'E-mail')).toHaveValue(owner.email);
    await expect(field(page, 'Password')).toHaveValue('mistaken');

    await submitPassword(page, owner);
    await sentTo(sandbox, owner.phone);
    await page.getByRole('link', { name: 'Verify with e-mail' }).click();
    const code = await sentTo(sandbox, owner.email);
    await expect(page.getByRole('link', { name: 'Verify with mobile number' })).toBeVisible();

    await typeCode(page, '000000');
    await expect(page.getByText('Incorrect verification code')).toBeVisible();
    await expect(codeBox(page, 6)).toHaveValue('');

    await codeBox(page, 1).fill(code);
    sandbox.fail('/auth/verification', 429, { times: 1 });
    await button(page, 'Verify').click();
    await expect(page.getByText('Too many requests')).toBeVisible();
    await button(page, 'Verify').click();
    await expect(tabs(page)).toBeVisible();
    expect(bodiesSentTo(sandbox, '/auth/sendverificationcode')).toMatchObject([
      { verificationType: 1 },
      { verificationType: 0 },
    ]);
  });

  test("the service's own failures are not told as a sent code or a wrong one", async ({
    page,
    sandbox,
    device,
    expectErrors,
  }) => {
    expectErrors(REFUSED, /Error sending verification code/, /Error validating phone code/);
    Object.assign(recordOf(sandbox, owner), { twoFactorEnabled: true });
    const failure = page.getByText('unable to process your request');

    sandbox.fail('/auth/sendverificationcode', 500, { times: 1 });
    await submitPassword(page, owner);
    await expect(failure).toBeVisible();
    await expect(page.getByText(/We have sent/).or(codeBox(page, 1))).toHaveCount(0);
    await expect(failure).toBeHidden();

    sandbox.fail('/users/me', 500);
    await button(page, 'Send Code').click();
    await enterCode(page, sandbox, owner.phone);
    await expect(failure).toBeVisible();
    expect(await device.stored('token', 'secure')).toBeNull();
  });

  test('a half-typed address stays invalid over a change of mode', async ({ page }) => {
    await showEmailForm(page);
    await field(page, 'E-mail').fill('owner@');
    await field(page, 'Password').fill(owner.password);
    await button(page, 'Continue with Phone').click();
    await button(page, 'Continue with E-mail').click();
    await expect(button(page, 'Sign In')).toBeDisabled();
  });

  test('a forgotten password is reported as sent only when it was', async ({ page, sandbox, expectErrors }) => {
    expectErrors(REFUSED, /Error requesting a password link/);
    await showEmailForm(page);
    await page.getByRole('link', { name: 'Forgot password?' }).click();
    await button(page, 'Send').click();
    await expect(page.getByText('There is no account for this email address')).toBeVisible();

    sandbox.fail('/userforgotpassword/newtoken', 504, { times: 1 });
    await field(page, 'E-mail').fill(owner.email);
    await button(page, 'Send').click();
    await expect(page.getByText('unable to process your request')).toBeVisible();

    await field(page, 'E-mail').press('Enter');
    await expect(page.getByRole('alert')).toContainText('We have sent the password reset link');
    await expect(field(page, 'Password')).toBeVisible();
  });
});

test('a sign-in that the user has turned back from does not happen', async ({ page, sandbox, device }) => {
  const answer = sandbox.fail('/users/me', 'stall', { times: 1 });
  await submitPassword(page, owner);
  await expect.poll(() => sandbox.requestsTo('/users/me')).toHaveLength(1);
  await button(page, 'Back').click();
  // The drawer has stayed open beneath.
  await button(page, 'Register / Sign In').click();
  await submitPassword(page, agent);
  await expect(mainTabs(page)).toHaveCount(7);

  answer();
  await page.getByRole('tab', { name: 'Agents' }).click();
  expect((await device.read('push')).contactKey).toBe(agent.id.toUpperCase());
  expect((await device.callsTo('analytics.logEvent')).flat().filter((event) => event === 'login')).toHaveLength(1);
});

test('a success that signs nobody in is told as a failure', async ({ page, sandbox, device, expectErrors }) => {
  expectErrors(/The service has handed out no tokens/);
  const failure = page.getByText('unable to process your request');
  await device.fail('googleSignIn.signOut', 'INTERNAL_ERROR');
  await device.write('googleAccount', { email: owner.email });
  sandbox.answer('/auth/verifyexternallogin', {});
  await button(page, 'Continue with Google').click();
  await expect(failure).toBeVisible();
  expect(await device.callsTo('googleSignIn.signOut')).toHaveLength(1);

  await expect(failure).toBeHidden();
  sandbox.answer('/auth/login', {});
  await submitPassword(page, owner);
  await expect(failure).toBeVisible();
});

test('Google: a failure is told, backing out sends nothing, and the next try signs in', async ({
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Google Sign-In error/);
  await device.fail('googleSignIn.signIn', 'NETWORK_ERROR');
  await button(page, 'Continue with Google').click();
  await expect(page.getByText('unable to process your request')).toBeVisible();
  await device.recover('googleSignIn.signIn');

  await device.write('googleAccount', { email: owner.email, cancels: true });
  await button(page, 'Continue with Google').click();
  await device.write('googleAccount', { cancels: false });
  await button(page, 'Continue with Google').click();

  await expect(tabs(page)).toBeVisible();
  expect(bodiesSentTo(sandbox, '/auth/verifyexternallogin')).toEqual([
    { provider: 'google', token: expect.any(String) },
  ]);
});

test('Apple is asked to refresh after it has withheld the address', async ({ page, device }) => {
  await device.write('appleAccount', { email: null });
  await button(page, 'Continue with Apple').click();
  await expect(page.getByText('Apple Sign-in access for Tavorin is disabled')).toBeVisible();

  await device.write('appleAccount', { email: owner.email });
  await button(page, 'Continue with Apple').click();
  await expect(tabs(page)).toBeVisible();
  expect(await device.callsTo('appleSignIn.signIn')).toEqual([[{ refresh: false }], [{ refresh: true }]]);
});

test.describe('on Android', () => {
  test.use(devices.androidPhone);

  test('the code is taken from the SMS', async ({ page, sandbox, device }) => {
    await submitPhone(page, owner.phone);
    await expect(codeBox(page, 1)).toBeFocused();
    await device.emit('sms', `Tavorin 08501234567: your code is ${await sentTo(sandbox, owner.phone)}.`);
    await expect(tabs(page)).toBeVisible();
  });
});
