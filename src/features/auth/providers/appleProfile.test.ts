import { getStorageItem, setStorageItem } from '@/core/storage';
import { simulator } from '@/platform/simulator';
import { identityToken } from '@/platform/simulator/identityToken';
import { appleProfileOf, forgetAppleProfiles } from './appleProfile';

const profile = { email: 'ece@example.com', name: 'Ece', surname: 'Demir' };
const silent = { identityToken: identityToken({}), user: 'apple-1', email: null, givenName: null, familyName: null };
const firstAnswer = { ...silent, email: profile.email, givenName: 'Ece', familyName: 'Demir' };

beforeEach(simulator.reset);

test('what Apple tells once is kept for that user alone, without the token', async () => {
  await appleProfileOf(firstAnswer);
  expect(await getStorageItem('apple-1')).toBe(JSON.stringify(profile));
  expect(await appleProfileOf(silent)).toEqual(profile);
  expect(await appleProfileOf({ ...silent, user: 'apple-2' })).toBeNull();

  const moved = { ...silent, identityToken: identityToken({ email: 'new@example.com' }) };
  expect(await appleProfileOf(moved)).toEqual({ ...profile, email: 'new@example.com' });
});

test("on Android only the token's address counts, and there is no surname", async () => {
  const answer = { ...firstAnswer, user: null };
  expect(await appleProfileOf(answer)).toBeNull();
  expect(await appleProfileOf({ ...answer, identityToken: identityToken({ email: profile.email }) })).toEqual({
    ...profile,
    surname: null,
  });
});

test('a deleted account leaves nothing of what Apple has told', async () => {
  await appleProfileOf(firstAnswer);
  await setStorageItem('language', '2');
  await forgetAppleProfiles();
  expect([await getStorageItem('apple-1'), await getStorageItem('language')]).toEqual([null, '2']);
});
