import { replaceTokens, withDeadline } from '@/core/http';
import { removeAllCache, removeAllSoundCache, removeStorageItem, SPOKEN_ANSWER_PATH } from '@/core/storage';
import { clearSiteStorage } from '@/core/webPages';
import { badge } from '@/platform/badge';
import { crashReporter } from '@/platform/crashReporter';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { pushPlatform } from '@/platform/pushPlatform';
import { announceSignOut } from './signOutEvent';

/**
 * The order matters. The sign-out's listeners read the push platform's inbox, so the platform has to forget the user
 * before they are called.
 */
const steps: (() => unknown)[] = [
  () => pushPlatform.setContactKey(''),
  () => badge.setCount(0),
  () => announceSignOut(),
  () => crashReporter.setUser(),
  () => googleSignIn.signOut(),
  () => removeStorageItem('swipeDemoAnimation'),
  removeAllCache,
  removeAllSoundCache,
  () => files.remove(SPOKEN_ANSWER_PATH),
  clearSiteStorage,
];

async function run(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.error('A step of the sign-out failed:', error);
  }
}

/**
 * Ends the sign-in on this device. Once this resolves, all listeners have been called, but SDKs and files may still be
 * being cleared. A step that fails or hangs does not hold up the others. It is safe to sign out twice.
 */
export async function signOut(): Promise<void> {
  // The tokens are removed first, so that requests from now on are sent without a user.
  await run(() => withDeadline(replaceTokens(null)));
  for (const step of steps) void run(step);
}
