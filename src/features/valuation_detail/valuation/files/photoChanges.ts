import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

/*
 * Each change sends a property's whole list of photos, so only one change may run at a time. The running changes are
 * recorded here and not in the screen, because the user may close the screen and open it again in the meantime.
 */

const changing = new Set<number>();
const turns = createListeners<void>();

/** Runs the change, unless another change of the same property's photos is running. */
export async function changePhotos(propertyId: number, change: () => Promise<unknown>): Promise<void> {
  if (changing.has(propertyId)) return;
  changing.add(propertyId);
  turns.emit();
  try {
    await change();
  } finally {
    changing.delete(propertyId);
    turns.emit();
  }
}

export function useArePhotosChanging(propertyId: number): boolean {
  return useSyncExternalStore(turns.add, () => changing.has(propertyId));
}
