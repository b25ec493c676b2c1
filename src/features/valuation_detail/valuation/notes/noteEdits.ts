import { createStore } from '@/contexts';
import { onSignOut } from '@/services/signOutEvent';
import { releaseNote } from '@/services/unsentNotes';

export interface NoteEdit {
  text: string;
  /** The text that was last sent; at first, the text that the user began with. `undefined` if sending has failed. */
  sent: string | undefined;
  isSaving: boolean;
}

/**
 * The notes being edited, by the property's id. An edit is kept until it is saved, even after the page has closed,
 * because the save that begins on closing may fail.
 */
export const noteEdits = createStore<Record<number, NoteEdit | undefined>>(() => ({}));

/** Drops the edit of a property that has been deleted. Otherwise the closing page would try to save it, and fail. */
export function forgetNoteEdit(propertyId: number) {
  noteEdits.set({ [propertyId]: undefined });
  releaseNote(`property ${propertyId}`);
}

/** A note that was sent but not confirmed is still on the device (`unsentNotes`), for the user who comes back. */
onSignOut(() => {
  for (const id of Object.keys(noteEdits.get())) noteEdits.set({ [id]: undefined });
});
