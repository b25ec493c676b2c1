import { isAlive, issueTokens, tokensStore } from '../data/accounts';
import { get, post, refuse } from '../server';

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
