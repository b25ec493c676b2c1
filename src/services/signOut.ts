import { replaceTokens } from '@/core/http';
import { removeAllCache, removeAllSoundCache, removeStorageItem, SPOKEN_ANSWER_PATH } from '@/core/storage';
import { clearSiteStorage } from '@/core/webPages';
import { crashReporter } from '@/platform/crashReporter';
import { files } from '@/platform/files';
import { googleSignIn } from '@/platform/googleSignIn';
import { pushPlatform } from '@/platform/pushPlatform';
import { announceSignOut } from './signOutEvent';

const steps: (() => unknown)[] = [
  () => replaceTokens(null),
  () => googleSignIn.signOut(),
  () => removeStorageItem('swipeDemoAnimation'),
  removeAllCache,
  removeAllSoundCache,
  () => files.remove(SPOKEN_ANSWER_PATH),
  clearSiteStorage,
  () => announceSignOut(),
  () => pushPlatform.setContactKey(''),
  () => crashReporter.setUser(),
];

/** Ends the sign-in on this device. A step that fails does not hold up the others, and it is safe to run twice. */
export async function signOut(): Promise<void> {
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      console.error('A step of the sign-out failed:', error);
    }
  }
}
