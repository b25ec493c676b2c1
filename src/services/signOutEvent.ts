import { createListeners } from '@/platform/listeners';

const listeners = createListeners<void>();

/**
 * Register a function here that forgets the user's data at the sign-out. Components use `useOnSignOut`. Returns a
 * function to unsubscribe.
 */
export function onSignOut(forget: () => unknown) {
  return listeners.add(async () => {
    try {
      await forget();
    } catch (error) {
      console.error("Failed to clear a user's data at sign-out:", error);
    }
  });
}

/** Called by `signOut` only. */
export const announceSignOut = listeners.emit;

const deletions = createListeners<void>();

/** For data that is kept after a sign-out because its user may come back. */
export const onAccountDeleted = deletions.add;
export const announceAccountDeleted = deletions.emit;
