import { removeAllCache, removeAllSoundCache, removeStorageItem, TOKEN_KEY } from '@/core/storage';
import { clearSiteStorage } from '@/core/webPages';
import { crashReporter } from '@/platform/crashReporter';
import { googleSignIn } from '@/platform/googleSignIn';
import { pushPlatform } from '@/platform/pushPlatform';
import { announceSignOut } from './signOutEvent';

const steps: (() => unknown)[] = [
  () => googleSignIn.signOut(),
  () => removeStorageItem(TOKEN_KEY),
  () => removeStorageItem('swipeDemoAnimation'),
  removeAllCache,
  removeAllSoundCache,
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
