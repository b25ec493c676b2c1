import type { ContactRecord } from '@/core/records/contact';
import { addContacts, deleteContacts } from './api';
import { newContactRecord } from './records';

export const CHUNK_SIZE = 100;

export interface FollowChanges {
  toFollow: ContactRecord[];
  toUnfollow: ContactRecord[];
}

export interface ChunkedSyncResult {
  success: boolean;
  errors: string[];
}

export type SyncProgress = (chunksDone: number, chunkCount: number) => void;

/** Consecutive slices, of which the last may be shorter. */
export function chunkArray<Item>(items: readonly Item[], size = CHUNK_SIZE): Item[][] {
  const length = Math.ceil(items.length / size);
  return Array.from({ length }, (_, index) => items.slice(index * size, (index + 1) * size));
}

export const errorText = (error: unknown) => (error instanceof Error && error.message) || 'Unknown error';

/** Sends one chunk after the other, and goes on after one that fails. The address book is not touched. */
export async function sendInChunks(
  { toFollow, toUnfollow }: FollowChanges,
  userId: string,
  onProgress: SyncProgress,
  signal: AbortSignal,
): Promise<ChunkedSyncResult> {
  const steps = [
    ...chunkArray(toFollow).map((chunk) => ({
      failure: 'Error creating contact chunk',
      send: () =>
        addContacts(
          chunk.map((contact) => newContactRecord(contact, userId)),
          signal,
        ),
    })),
    ...chunkArray(toUnfollow.map(({ Id }) => Id).filter((id) => id > 0)).map((ids) => ({
      failure: 'Error deleting contact chunk',
      send: () => deleteContacts(userId, ids, signal),
    })),
  ];

  const errors: string[] = [];
  onProgress(0, steps.length);
  for (const [index, { failure, send }] of steps.entries()) {
    // After a sign-out, the rest would go out with the next user's token.
    if (signal.aborted) return { success: false, errors: [...errors, 'The sync was stopped'] };
    try {
      await send();
    } catch (error) {
      errors.push(`${failure}: ${errorText(error)}`);
    }
    onProgress(index + 1, steps.length);
  }
  return { success: errors.length === 0, errors };
}
