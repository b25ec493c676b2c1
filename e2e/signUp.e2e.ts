import { findAccount } from '@sandbox/data/accounts';
import { Languages } from '@/locales';
import {
  button,
  choose,
  codeBox,
  field,
  fillSignUpForm,
  newcomer,
  openSignIn,
  showEmailForm,
  signIn,
  signUp,
  tick,
  typeCode,
  verifyField,
} from './support/auth';
import { devices, expect, sampleAccounts, test } from './support/fixtures';

const { owner, agent } = sampleAccounts;

test.describe('signing up', () => {
  test.beforeEach(async ({ app, page }) => {
    await app.open();
    await openSignIn(page);
  });

  test('needs every rule and acceptance, and ends at the confirmation page', async ({ page, sandbox, device }) => {
    const register = button(page, 'Register');
    await fillSignUpForm(page, { ...newcomer, name: 'ece NUR', password: 'Secret123' });
    await expect(page.getByText('Must contain one of the')).toBeVisible();
    await expect(register).toBeDisabled();

    await field(page, 'Password').fill(newcomer.password);
    await field(page, 'Confirm Password').fill(newcomer.password);
    await expect(page.getByText('Must contain one of the')).toBeHidden();
    await tick(page, 'Terms of Use');
    await expect(register).toBeDisabled();
    await tick(page, 'Terms of Use');

    await choose(page, 'What do you want to do', 'Selling a Property');
    await tick(page, 'I allow Tavorin');
    await register.click();
    await expect(page.getByRole('heading', { name: 'Activate your account' })).toBeVisible();
    expect(sandbox.requestsTo('/users', 'POST')[0]?.body).toMatchObject({
      name: 'Ece Nur',
      phoneNumber: '',
      userType: 10,
      RegisterReason: 10,
      permissions: [30, 40, 50, 60, 110, 120, 130, 140, 150, 160],
    });
    expect(await device.callsTo('pushPlatform.sendDeviceEvent')).toContainEqual([
      'register_event',
      { email: newcomer.email },
    ]);
    expect(await device.callsTo('attribution.trackEvent')).toEqual([['signup']]);
    expect(await device.stored('token', 'secure')).toBeNull();

    await button(page, 'Send').click();
    await expect(field(page, 'Password')).toBeVisible();
    expect(sandbox.requestsTo('/useremailconfirmation')).toMatchObject([{ query: { email: newcomer.email } }]);
  });

  test('gives an account that signs in once it is confirmed', async ({ page, sandbox }) => {
    await signUp(page, sandbox);
    await signIn(page, newcomer);
  });

  test('says that an account has the address already', async ({ page, expectErrors }) => {
    expectErrors(/Failed to load resource/, /Error during registration/);
    await fillSignUpForm(page, { ...newcomer, email: owner.email });
    await button(page, 'Register').click();
    await expect(page.getByText('E-mail in use')).toBeVisible();
    await expect(field(page, 'E-mail')).toHaveValue(owner.email);
  });

  test('the phone card starts the sign-in afresh', async ({ page, device }) => {
    await showEmailForm(page);
    await page.getByRole('link', { name: 'Register for Free' }).click();
    await expect(field(page, 'Last Name')).toBeVisible();
    await button(page, 'Continue with Phone').click();
    await expect(button(page, 'Register for Free / Sign In')).toBeVisible();
    expect(await device.stored('loginType')).toBe('phone');

    await button(page, 'Back').click();
    await expect(page.getByTestId('main-tabs')).toBeVisible();
  });
});

test.describe('completing an account', () => {
  test.beforeEach(({ sandbox }) => {
    const { information } = findAccount(sandbox.state, owner.id) ?? {};
    Object.assign(information ?? {}, { email: '', phoneNumber: '', permissions: [] });
    Object.assign(information?.profile ?? {}, { name: 'Guest' });
  });

  test('takes new addresses only when they are free and proven', async ({ app, page, sandbox, expectErrors }) => {
    expectErrors(/Failed to load resource/, /Error completing account/, /Error sending code/);
    await app.open({ as: owner });
    const complete = button(page, 'Complete');
    await expect(field(page, 'Name')).toHaveValue('');
    await field(page, 'Name').fill('Deniz');
    await choose(page, 'Which describes you best?', 'Public Employee');
    await expect(complete).toBeEnabled();

    for (const [name, text, warning] of [
      ['E-mail', agent.email, 'E-mail in use'],
      ['E-mail', 'deniz@nowhere.invalid', 'Invalid e-mail'],
      ['Phone', agent.phone, 'Phone number in use'],
    ] as const) {
      await field(page, name).fill(text);
      await expect(page.getByText(warning)).toBeVisible();
    }

    await field(page, 'E-mail').fill(newcomer.email);
    await verifyField(page, sandbox, newcomer.email);
    const validation = sandbox.requestsTo('/api/verify').at(-1);
    expect(validation?.body).toMatchObject({ EmailAddress: newcomer.email });

    await field(page, 'Phone').fill('+905551112233');
    sandbox.fail('/verification/sevc', 429, { times: 1 });
    await button(page, 'Verify your phone').click();
    await expect(page.getByText('Too many requests')).toBeVisible();
    await expect(codeBox(page, 1)).toBeHidden();
    await button(page, 'Verify your phone').click();
    await expect(page.getByRole('timer')).toBeVisible();
    await typeCode(page, '123');
    await page.getByRole('link', { name: 'Resend' }).click();
    await expect(codeBox(page, 1)).toBeFocused();
    await expect(codeBox(page, 3)).toHaveValue('');
    await page.keyboard.type('000000');
    await expect(page.getByText('Incorrect verification code')).toBeVisible();
    await expect(codeBox(page, 1)).toBeHidden();
    await expect(complete).toBeDisabled();
    await verifyField(page, sandbox, '+905551112233');

    await tick(page, 'I would like to receive SMS');
    sandbox.fail('/users', 502, { times: 1 });
    await complete.click();
    await expect(page.getByText('unable to process your request')).toBeVisible();
    await complete.click();
    await expect(page.getByTestId('main-tabs')).toBeVisible();
    expect(findAccount(sandbox.state, owner.id)?.information).toMatchObject({
      email: newcomer.email,
      phoneNumber: '+905551112233',
      permissions: [40, 50, 60, 110, 120, 130, 140],
      profile: { name: 'Deniz', userType: 60 },
    });
  });

  test('a Turkish name keeps its letters', async ({ app, page, sandbox }) => {
    Object.assign(findAccount(sandbox.state, owner.id)?.information ?? {}, { language: Languages.Tr });
    await app.open({ as: owner });
    await field(page, 'Ad').fill('');
    await field(page, 'Ad').pressSequentially('ayşe irem');
    await field(page, 'Soyad').fill('');
    await expect(field(page, 'Ad')).toHaveValue('Ayşe İrem');
    await field(page, 'Soyad').pressSequentially('YILDIZ');
    await field(page, 'Soyad').blur();
    await expect(field(page, 'Soyad')).toHaveValue('Yıldız');
  });

  test('a small phone shows the whole number beside the button that verifies it', async ({ app, page }) => {
    await page.setViewportSize({ width: 360, height: 700 });
    await app.open({ as: owner });
    await field(page, 'Phone').fill('+905324860086');
    await button(page, 'Verify your phone').waitFor();
    expect(await field(page, 'Phone').evaluate((box) => box.scrollWidth - box.clientWidth)).toBe(0);
  });

  test.describe('on Android', () => {
    test.use(devices.androidPhone);

    test('going back is signing out', async ({ app, page, device }) => {
      await app.open({ as: owner });
      await button(page, 'Back').click();
      await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
      await expect(field(page, 'Last Name')).toHaveValue('Aydın');

      await device.emit('backPress', null);
      await page.getByRole('alertdialog').getByRole('button', { name: 'Sign Out' }).click();
      await expect(page.getByTestId('main-tabs')).toBeVisible();
      expect(await device.stored('token', 'secure')).toBeNull();
    });
  });
});
