import { waitFor } from '@testing-library/react-native';
import { getStorageItem, SPOKEN_ANSWER_PATH, setStorageItem } from '@/core/storage';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { simulator } from '@/platform/simulator';
import { signOut } from './signOut';
import { onSignOut } from './signOutEvent';

test.each(['fails', 'hangs'])('a sign-out tells everybody, and ends, even when an SDK %s', async (course) => {
  jest.spyOn(console, 'error').mockImplementation();
  await setStorageItem('token', 'pair');
  await files.write(SPOKEN_ANSWER_PATH, 'AAAA', 'base64');
  simulator.write('push', { contactKey: 'HERS' });
  simulator.write('badge', { count: 5 });
  if (course === 'fails') simulator.fail('googleSignIn');
  else jest.spyOn(googleSignIn, 'signOut').mockReturnValue(new Promise(() => {}));
  const found: unknown[] = [];
  onSignOut(async () => found.push(simulator.read('push').contactKey, await getStorageItem('token')));

  await signOut();
  await waitFor(() => expect(found).toEqual(['', null]));
  expect(simulator.read('badge')).toEqual({ count: 0 });
  await waitFor(async () => expect(await files.exists(SPOKEN_ANSWER_PATH)).toBe(false));
});
