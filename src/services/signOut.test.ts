import { getStorageItem, SPOKEN_ANSWER_PATH, setStorageItem } from '@/core/storage';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { signOut } from './signOut';

test('a sign-out takes the token and the last spoken answer, even when one of its steps fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await setStorageItem('token', 'pair');
  await files.write(SPOKEN_ANSWER_PATH, 'AAAA', 'base64');
  simulator.fail('googleSignIn');

  await signOut();
  expect([await getStorageItem('token'), await files.exists(SPOKEN_ANSWER_PATH)]).toEqual([null, false]);
});
