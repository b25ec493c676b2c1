import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { endpoints } from '@/core/endpoints';
import { get, getStoredTokens, onSignInEnded, TIME_DIFF_KEY } from '@/core/http';
import { setStorageItem } from '@/core/storage';
import { simulator } from '@/platform/simulator';
import { completeSignIn } from './completeSignIn';

const { owner, agent } = sampleAccounts;
const { me } = endpoints.users;

function signIn(tokens: object) {
  const screen = new AbortController();
  const setUser = jest.fn();
  const outcome = completeSignIn(tokens, { setUser, signal: screen.signal, success: 'Signed in' });
  return { outcome, setUser, leave: () => screen.abort() };
}

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

test('a sign-in that the user has left changes nothing, however late its user comes', async () => {
  const release = sandbox().fail(me, 'stall', { times: 1 });
  const first = signIn(sandbox().signIn(owner));
  await waitFor(() => expect(sandbox().requestsTo(me)).toHaveLength(1));
  first.leave();

  const pair = sandbox().signIn(agent);
  expect(await signIn(pair).outcome).toBe(true);
  release();
  expect([await first.outcome, first.setUser.mock.calls, await getStoredTokens()]).toEqual([false, [], pair]);
});

test('without its user a sign-in fails, and leaves the stored one as it was', async () => {
  const stored = sandbox().signIn(agent);
  await setStorageItem('token', JSON.stringify(stored));
  sandbox().fail(me, 502, { times: 1 });
  await expect(signIn(sandbox().signIn(owner)).outcome).rejects.toThrow('Signed in, but failed');
  expect(await getStoredTokens()).toEqual(stored);
});

test('whoever signs in over a stored sign-in finds nothing of it', async () => {
  await setStorageItem('token', JSON.stringify(sandbox().signIn(agent)));
  simulator.write('push', { contactKey: agent.id });
  await signIn(sandbox().signIn(owner)).outcome;
  expect(simulator.read('push').contactKey).toBe('');
});

test('a phone whose clock is a year ahead stays signed in', async () => {
  const ended = jest.fn();
  onSignInEnded(ended);
  const lastYear = (time: string) => time.replace(/^\d+/, (year) => String(Number(year) - 1));
  const pair = sandbox().signIn(owner);
  await setStorageItem(TIME_DIFF_KEY, String(366 * 86_400));

  await signIn({
    ...pair,
    accessTokenExpiration: lastYear(pair.accessTokenExpiration),
    refreshTokenExpiration: lastYear(pair.refreshTokenExpiration),
  }).outcome;
  expect(await get(me)).not.toBeNull();
  expect([ended.mock.calls, sandbox().requestsTo(endpoints.auth.refreshToken)]).toEqual([[], []]);
});
