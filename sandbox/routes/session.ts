import { isAlive, issueTokens, tokensStore } from '../data/accounts';
import { type Fields, get, post, put, refuse } from '../server';

/** Languages and currencies are both numbered from 1 to 4. */
function codeOf(fields: Fields, name: string): number {
  const code = fields.number(name);
  return [1, 2, 3, 4].includes(code) ? code : refuse(400, `There is no ${name} ${code}.`);
}

export const sessionRoutes = [
  get('apiV3Url', '/users/me', ({ user }) => {
    const { information, password } = user();
    const recommendedFieldsToFill = {
      hasPassword: password !== undefined,
      isEmailFilled: Boolean(information.email),
      isPhoneNumberFilled: Boolean(information.phoneNumber),
    };
    return { information: { ...information, recommendedFieldsToFill } };
  }),

  put('apiV3Url', '/users/language', ({ user, query }) => {
    const { information } = user();
    information.language = codeOf(query, 'language');
    information.profile.language = information.language;
  }),

  put('apiV3Url', '/users/currency', ({ user, query, body }) => {
    user().information.currency = codeOf(query.has('currency') ? query : body, 'currency');
  }),

  post('apiV3Url', '/auth/refreshtoken', ({ body, state }) => {
    body.require('accessToken', 'accessTokenExpiration', 'refreshToken', 'refreshTokenExpiration');
    const pairs = state(tokensStore);
    const pair = pairs.find(({ refreshToken }) => refreshToken === body.text('refreshToken'));
    if (!pair || !isAlive(pair.refreshTokenExpiration)) refuse(401, 'The refresh token is not valid.');

    // A refresh token buys one pair only.
    pairs.splice(pairs.indexOf(pair), 1);
    return issueTokens(state, pair.accountId);
  }),
];
