/*
 * Answers whether an address belongs to an account, whether it passes as existing, and whether the
 * user can read what is sent there. The last takes two calls: one opens a "field" challenge and
 * returns its token, the other brings that token back with the code.
 */
import { sandboxKeys } from '../appSettings';
import { holdersOf } from '../data/accountHolders';
import { addressFor, checkCode, findChallenge, isEmailAddress, openChallenge, sendCode } from '../data/challenges';
import { get, post, refuse } from '../server';

/** What the e-mail and phone fields ask: is an address in use, does it exist, is it the user's. */
export const addressCheckRoutes = [
  get('apiV3Url', '/users/anyuser', ({ query, state }) => {
    // The number is the type of address, 1 for a phone and 0 for e-mail; a phone wins if the query
    // has both.
    const address = query.has('phone') ? addressFor(1, query.text('phone')) : addressFor(0, query.text('email'));
    return { result: holdersOf(state, address).length > 0 };
  }),

  post('emailValidatorUrl', '/api/verify', ({ body }) => {
    if (body.text('APIKey') !== sandboxKeys.emailValidator) refuse(403, 'The key is not valid.');
    const address = body.text('EmailAddress');
    if (!isEmailAddress(address)) return { status: 401 };
    return { status: address.endsWith('.invalid') ? 305 : 200 };
  }),

  post('apiV3Url', '/verification/sevc', (call) => {
    const body = call.body.require('language');
    call.requireCaptcha();
    const address = body.text('verificationAddress');
    if (address.startsWith('+')) refuse(400, 'A number is sent as digits only.');

    // The captcha and the format are checked first, so a call refused there opens no challenge.
    const challenge = openChallenge(call.state, 'field');
    sendCode(call, challenge, addressFor(body.number('verificationType'), address));
    return { verificationToken: challenge.token };
  }),

  post('apiV3Url', '/verification/validatecode', ({ body, state }) => ({
    success: checkCode(findChallenge(state, 'field', body.text('verificationToken')), body.text('code')),
  })),
];
