import { addAccount, holdersOf } from '../data/accountHolders';
import { findAccount, issueTokens } from '../data/accounts';
import { checkCode, closeChallenge, findChallenge, normalised, openChallenge, sendCode } from '../data/challenges';
import { type Call, Fields, post, refuse } from '../server';

function pendingSignIn({ body, state }: Call) {
  const challenge = findChallenge(state, 'second step', body.text('verificationToken'));
  const account = findAccount(state, challenge.accountId ?? '') ?? refuse(400, 'The account is gone.');
  return { challenge, account };
}

function claimsOf(identityToken: string): Fields {
  try {
    return Fields.ofBody(JSON.parse(Buffer.from(identityToken.split('.')[1] ?? '', 'base64url').toString()));
  } catch {
    return refuse(400, 'The identity token cannot be read.');
  }
}

function externalProfile(body: Fields) {
  const claims = claimsOf(body.text('token')).require('sub');
  switch (body.text('provider')) {
    case 'google':
      return {
        email: claims.text('email'),
        name: claims.optionalText('given_name'),
        surName: claims.optionalText('family_name'),
      };
    case 'apple':
      return {
        email: claims.optionalText('email') ?? body.text('email'),
        name: body.require('email', 'language').optionalText('name'),
        surName: body.optionalText('surname') ?? 'Apple',
      };
    default:
      return refuse(400, 'There is no such provider.');
  }
}

/** Signing in by e-mail and password, with its second step, and through Google or Apple. */
export const signInRoutes = [
  post('apiV3Url', '/auth/login', ({ body, state }) => {
    const [account] = holdersOf(state, body.require('language').text('email'));
    if (!account || account.password !== body.text('password')) refuse(400, 'The e-mail or the password is wrong.');

    const { email, phoneNumber, emailConfirmed, twoFactorEnabled } = account.information;
    if (!emailConfirmed) refuse(403, 'The e-mail address is not confirmed.');
    if (!twoFactorEnabled) return { token: issueTokens(state, account.id) };
    return { verificationToken: openChallenge(state, 'second step', account.id).token, email, phone: phoneNumber };
  }),

  post('apiV3Url', '/auth/sendverificationcode', (call) => {
    const { challenge, account } = pendingSignIn(call);
    const address = [account.information.email, account.information.phoneNumber][call.body.number('verificationType')];
    sendCode(call, challenge, normalised(address || refuse(400, 'The account has no address of this type.')));
    return { sendStatus: true };
  }),

  post('apiV3Url', '/auth/verification', (call) => {
    const { challenge, account } = pendingSignIn(call);
    if (!checkCode(challenge, call.body.text('verificationCode'))) refuse(400, 'The code is wrong.');
    closeChallenge(call.state, challenge);
    return issueTokens(call.state, account.id);
  }),

  post('apiV3Url', '/auth/verifyexternallogin', ({ body, state }) => {
    const profile = externalProfile(body);
    const account =
      holdersOf(state, profile.email)[0] ??
      addAccount(state, profile, { language: body.optionalNumber('language') ?? 2 });
    return issueTokens(state, account.id);
  }),
];
