import { replaceTokens, withDeadline } from '@/core/http';
import { removeAllCache, removeAllSoundCache, removeStorageItem, SPOKEN_ANSWER_PATH } from '@/core/storage';
import { clearSiteStorage } from '@/core/webPages';
import { crashReporter } from '@/platform/crashReporter';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { pushPlatform } from '@/platform/pushPlatform';
import { announceSignOut } from './signOutEvent';

/** Nobody who leaves the phone to somebody else should wait for an SDK that doesn't answer. */
const STEP_MS = 5000;

/** They begin together, in this order: whoever hears of the sign-out finds the push platform's inbox to be nobody's. */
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
    await withDeadline((async () => step())(), STEP_MS);
  } catch (error) {
    console.error('A step of the sign-out failed:', error);
  }
}

/** Ends the sign-in on this device. A step that fails or hangs holds up no other, and it is safe to run twice. */
export async function signOut(): Promise<void> {
  // First, so that what the others ask for anew is asked by nobody.
  await run(() => replaceTokens(null));
  await Promise.all(steps.map(run));
}
