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

/**
 * Registers a function that forgets the user's data when the account is deleted. It is for data that a sign-out leaves
 * in place, because the user may come back.
 */
export const onAccountDeleted = deletions.add;
export const announceAccountDeleted = deletions.emit;
