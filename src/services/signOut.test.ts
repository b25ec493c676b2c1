import { getStorageItem, SPOKEN_ANSWER_PATH, setStorageItem } from '@/core/storage';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { simulator } from '@/platform/simulator';
import { signOut } from './signOut';
import { onSignOut } from './signOutEvent';

test.each(['fails', 'hangs'])(
  'a sign-out forgets the user, and ends, even when one of its steps %s',
  async (course) => {
    jest.spyOn(console, 'error').mockImplementation();
    jest.useFakeTimers({ advanceTimers: 1000 });
    await setStorageItem('token', 'pair');
    await files.write(SPOKEN_ANSWER_PATH, 'AAAA', 'base64');
    simulator.write('push', { contactKey: 'HERS' });
    if (course === 'fails') simulator.fail('googleSignIn');
    else jest.spyOn(googleSignIn, 'signOut').mockReturnValue(new Promise(() => {}));
    const found: unknown[] = [];
    onSignOut(async () => found.push(simulator.read('push').contactKey, await getStorageItem('token')));

    await signOut();
    expect(found).toEqual(['', null]);
    expect(await files.exists(SPOKEN_ANSWER_PATH)).toBe(false);
  },
);
