import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';

/*
 * Each change sends a property's whole list of photos, so only one may run at a time. An upload outlasts the screen that
 * began it, so a screen that is opened meanwhile has to wait for it, and to hear of the list that it has stored.
 */

const changing = new Set<number>();
const turns = createListeners<void>();

export const storedPhotos = createListeners<{ propertyId: number; files: string }>();

/** Does nothing while another change of that property runs. */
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
