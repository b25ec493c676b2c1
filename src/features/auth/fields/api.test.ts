/*
 * Runs the three requests of the field API in turn against the sandbox and checks that the latest
 * request of each carries an `authorization` header.
 */
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { replaceTokens } from '@/core/http';
import { languageList } from '@/core/options';
import { emailChannel } from '../code/channels';
import { fetchIsInUse, sendCode, validateCode } from './api';

test("a user's new address is tested and proven in their name, also when their token has just expired", async () => {
  const [language] = languageList;
  // The made-up token may be refused, so that rejection is swallowed: only the headers of the
  // request matter here.
  for (const ask of [
    () => fetchIsInUse('email', 'new@example.com'),
    () => sendCode(emailChannel, 'new@example.com', language),
    () => validateCode('token', '123456', language).catch(() => null),
  ]) {
    // The negative lifetime makes the access token expired from the start. Signing in again inside
    // the loop gives each call that same starting state.
    await replaceTokens(sandbox().signIn(sampleAccounts.owner, { access: -1000 }));
    await ask();
    expect(sandbox().requests.at(-1)?.headers).toHaveProperty('authorization');
  }
});
