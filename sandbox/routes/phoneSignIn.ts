/*
 * Signs a user in by a code sent to a phone or an e-mail address, creating an account if none
 * fits. The first request opens a challenge and returns its token, the second checks the code and
 * tells which accounts use the address, and the third checks the code again and issues tokens. The
 * challenge lives in the sandbox's state and is closed only by the third request, because both
 * later ones need it.
 */
import { addAccount, holdersOf } from '../data/accountHolders';
import { type Account, issueTokens } from '../data/accounts';
import {
  addressFor,
  checkCode,
  closeChallenge,
  findChallenge,
  isProven,
  openChallenge,
  sendCode,
} from '../data/challenges';
import { type Call, type Fields, post, refuse } from '../server';

/**
 * The address is the one the code was sent to, not one the caller names, and is undefined when the
 * code is wrong.
 */
function answeredChallenge({ state }: Call, answer: Fields) {
  const challenge = findChallenge(state, 'phone sign-in', answer.text('verificationToken'));
  return { challenge, address: checkCode(challenge, answer.text('code')) ? challenge.sent?.to : undefined };
}

/** The account that a proven number signs in to. An account that lacks the number must be proven too. */
function accountFor({ body, state }: Call, phone: string, provenAddress: string): Account {
  const email = body.optionalText('email');
  // An e-mail address, if given, picks the account; the phone number is used only without one.
  const holders = holdersOf(state, email ? addressFor(0, email) : phone);
  const [holder] = holders;
  if (!holder) return addAccount(state, { email, phone }, { language: body.number('language') });

  if (holders.length > 1) refuse(400, 'Several accounts use this number.');
  // When the account found by e-mail has another number, the code must have gone to that e-mail
  // address. Otherwise anyone could attach their phone to it.
  if (holder.information.phoneNumber !== phone && provenAddress !== email?.toLowerCase()) {
    refuse(400, 'The e-mail address belongs to another account.');
  }
  return holder;
}

export const phoneSignInRoutes = [
  post('apiV3Url', '/auth/sevc', (call) => {
    const { body, state } = call;
    call.requireCaptcha();
    const channel = body.number('verificationType');

    const isResend = body.has('verificationToken');
    const challenge = isResend
      ? findChallenge(state, 'phone sign-in', body.text('verificationToken'))
      : openChallenge(state, 'phone sign-in');
    // A resend goes to the address used before, so the caller cannot redirect an open challenge.
    // Language and address are needed only when nothing has been sent yet.
    const address = challenge.sent?.to ?? body.require('language').text('verificationAddress');
    sendCode(call, challenge, addressFor(channel, address));
    return { verificationToken: challenge.token, sendStatus: true };
  }),

  post('apiV3Url', '/auth/checkuserandverifycode', (call) => {
    call.requireCaptcha();
    const { address } = answeredChallenge(call, call.body);
    // A wrong code is an ordinary answer here, whereas the sign-in below refuses it.
    if (!address) return { success: false };

    const registeredAddresses = holdersOf(call.state, address).map(({ information }) => information.email);
    return {
      success: true,
      registered: registeredAddresses.length > 0,
      registeredUsers: { registeredUsersCount: registeredAddresses.length, registeredAddresses },
    };
  }),

  post('apiV3Url', '/auth/registerandlogin', (call) => {
    const { body, state } = call;
    call.requireCaptcha();
    body.require('language', 'RefFunc', 'RefUrl', 'isLead');
    const phone = addressFor(1, body.text('phoneNumber'));
    const { challenge, address } = answeredChallenge(call, body.record('validateRequest'));
    // The code in this request may prove an e-mail address, so the phone number needs its own
    // check.
    if (!address || !isProven(state, phone)) refuse(400, 'The phone number is not verified.');

    const account = accountFor(call, phone, address);
    // The number is taken from all its holders before the chosen account gets it, which leaves it
    // with one account. This must follow `accountFor`, which searches by that number.
    for (const { information } of holdersOf(state, phone)) information.phoneNumber = '';
    account.information.phoneNumber = phone;
    // Closing comes after the checks, so a refusal in `accountFor` leaves the challenge open for
    // another try.
    closeChallenge(state, challenge);
    return { token: issueTokens(state, account.id) };
  }),
];
