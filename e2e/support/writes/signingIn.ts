import type { Page } from '@playwright/test';
import { findAccount } from '@sandbox/data/accounts';
import { sampleAccounts } from '@sandbox/index';
import { choose, codeBox, fillSignUpForm, newcomer, sentTo, showEmailForm, typeCode } from '../auth';
import { loadingEnds } from '../screens';
import { press, type Scene, shownText, ticked, type Write, type WriteGroup } from './write';

const { owner } = sampleAccounts;
const NEW_NUMBER = '+905551112233';

const login = { screen: 'Login', params: {} } as const;
const tabs = (page: Page) => page.getByTestId('main-tabs');
const firstBox = (page: Page) => codeBox(page, 1);
const resend = ({ page }: Scene) => page.getByRole('link', { name: 'Resend' }).click();

/** Only the first code that fills the boxes is checked by itself. After a wrong one, the button does it. */
const fillCodeSentTo =
  (address: string) =>
  async ({ page, sandbox }: Scene) => {
    await typeCode(page, '000000');
    await loadingEnds(page);
    for (const position of [1, 2, 3, 4, 5, 6]) await codeBox(page, position).clear();
    await typeCode(page, await sentTo(sandbox, address));
  };

const withProvider = (provider: string): Write => ({
  name: `signing in with ${provider}`,
  request: 'POST /auth/verifyexternallogin',
  needs: ['GET /users/me'],
  screen: login,
  submit: press(`Continue with ${provider}`),
  success: { shows: tabs },
});

export const signingIn: WriteGroup[] = [
  {
    name: 'an account by e-mail',
    launch: {},
    writes(sandbox) {
      Object.assign(findAccount(sandbox.state, owner.id)?.information ?? {}, { twoFactorEnabled: true });
      return [
        {
          name: 'signing up',
          request: 'POST /users',
          screen: login,
          open: ({ page }) => fillSignUpForm(page),
          typed: { Name: newcomer.name, 'E-mail': newcomer.email, Password: newcomer.password },
          submit: press('Register'),
          keeps: ticked('checkbox', /Terms of Use/),
          success: { shows: shownText('Activate your account') },
        },
        {
          name: 'the confirmation link again',
          request: 'GET /useremailconfirmation',
          typed: { 'E-mail': newcomer.email },
          submit: press('Send'),
          success: { says: /^We sent the activation link/ },
        },
        {
          name: 'a forgotten password',
          request: 'POST /userforgotpassword/newtoken',
          screen: { screen: 'ForgotPassword', params: {} },
          typed: { 'E-mail': owner.email },
          submit: press('Send'),
          success: { says: /^We have sent the password reset link/ },
        },
        {
          name: 'signing in by password',
          request: 'POST /auth/login',
          screen: login,
          open: ({ page }) => showEmailForm(page),
          typed: { 'E-mail': owner.email, Password: owner.password },
          submit: press('Sign In'),
          success: { shows: firstBox },
        },
        {
          name: 'the second step’s code again',
          request: 'POST /auth/sendverificationcode',
          submit: resend,
          keeps: firstBox,
          success: {},
        },
        {
          name: 'the second step',
          request: 'POST /auth/verification',
          open: fillCodeSentTo(owner.phone),
          submit: press('Verify'),
          success: { shows: tabs },
        },
      ];
    },
  },
  {
    name: 'an account by phone',
    launch: {},
    writes: () => [
      {
        name: 'asking for a code',
        request: 'POST /auth/sevc',
        screen: login,
        typed: { Phone: NEW_NUMBER },
        submit: press('Register for Free / Sign In'),
        success: { shows: firstBox },
      },
      { name: 'the code again', request: 'POST /auth/sevc', submit: resend, keeps: firstBox, success: {} },
      {
        name: 'checking the code',
        request: 'POST /auth/checkuserandverifycode',
        open: fillCodeSentTo(NEW_NUMBER),
        submit: press('Verify'),
        success: { shows: shownText('Skip This Step') },
      },
      {
        name: 'registering with an address',
        request: 'POST /auth/registerandlogin',
        typed: { 'E-mail': newcomer.email },
        submit: press('Link Accounts'),
        success: { shows: shownText('Before starting Tavorin') },
      },
      {
        name: 'completing the account',
        request: 'PUT /users',
        open: ({ page }) => choose(page, 'Which describes you best?', 'Public Employee'),
        typed: { Name: newcomer.name, 'Last Name': newcomer.surName },
        submit: press('Complete'),
        keeps: shownText('Public Employee'),
        success: { shows: tabs },
      },
    ],
  },
  {
    name: 'a Google account',
    launch: { device: { googleAccount: { email: owner.email } } },
    writes: () => [withProvider('Google')],
  },
  {
    name: 'an Apple account',
    launch: { device: { appleAccount: { email: owner.email } } },
    writes: () => [withProvider('Apple')],
  },
];
