import { createStore } from '@/contexts';
import { onSignOut } from '@/services/signOutEvent';
import { releaseNote } from '@/services/unsentNotes';

export interface NoteEdit {
  text: string;
  /** The text that the typing began with, or that was last sent; `undefined` once sending it has failed. */
  sent: string | undefined;
  isSaving: boolean;
}

/** By the property's id. An edit outlasts its page until it is saved, since a save may fail after the page was left. */
export const noteEdits = createStore<Record<number, NoteEdit | undefined>>(() => ({}));

/** For a property that has been deleted: its note could no longer be saved as the page closes. */
export function forgetNoteEdit(propertyId: number) {
  noteEdits.set({ [propertyId]: undefined });
  releaseNote(`property ${propertyId}`);
}

onSignOut(() => {
  for (const id of Object.keys(noteEdits.get())) forgetNoteEdit(Number(id));
});
