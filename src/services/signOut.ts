import { replaceTokens, withDeadline } from '@/core/http';
import { removeAllCache, removeAllSoundCache, removeStorageItem, SPOKEN_ANSWER_PATH } from '@/core/storage';
import { clearSiteStorage } from '@/core/webPages';
import { crashReporter } from '@/platform/crashReporter';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { pushPlatform } from '@/platform/pushPlatform';
import { announceSignOut } from './signOutEvent';

/** In this order: whoever hears of the sign-out finds the push platform's inbox to be nobody's. */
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
 * Ends the sign-in on this device. It is over once everybody has been told: the SDKs and files go on being cleared, and one
 * that fails or hangs holds up nobody. It is safe to run twice.
 */
export async function signOut(): Promise<void> {
  // First, so that what is asked for anew from now on is asked by nobody.
  await run(() => withDeadline(replaceTokens(null)));
  for (const step of steps) void run(step);
}
