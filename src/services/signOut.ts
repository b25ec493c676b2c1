import { replaceTokens, withDeadline } from '@/core/http';
import { removeAllCache, removeAllSoundCache, removeStorageItem, SPOKEN_ANSWER_PATH } from '@/core/storage';
import { clearSiteStorage } from '@/core/webPages';
import { crashReporter } from '@/platform/crashReporter';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { pushPlatform } from '@/platform/pushPlatform';
import { announceSignOut } from './signOutEvent';

/** In this order: the push platform has forgotten the user before anybody hears of the sign-out and reads its inbox. */
const steps: (() => unknown)[] = [
  () => pushPlatform.setContactKey(''),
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
 * Ends the sign-in on this device. Once this resolves, everybody has been told. SDKs and files are still being cleared
 * then, and one that fails or hangs holds up nobody. It is safe to run twice.
 */
export async function signOut(): Promise<void> {
  // This comes first, so that requests from now on are sent without a user.
  await run(() => withDeadline(replaceTokens(null)));
  for (const step of steps) void run(step);
}
