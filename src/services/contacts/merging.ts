import { addedTo } from '../unsentNotes';

// Merges what the user has changed on a contact's page with what another device of the account has changed meanwhile.

type Types = readonly number[];

/** Adds to the latest types what the user has ticked since `opened`, and removes what they have unticked. */
export function mergeTypes(latest: Types, opened: Types, chosen: Types): number[] {
  const kept = chosen.filter((type) => latest.includes(type) || !opened.includes(type));
  return [...kept, ...latest.filter((type) => !opened.includes(type) && !chosen.includes(type))];
}

export const NOTE_SEPARATOR = '\n\n';

interface LastSave {
  /** The note as the service had it, and as it was then sent. If no answer came, the service may hold either. */
  notes: string[];
  /** Text that other devices have added to these notes, and that the user who is typing has not seen. */
  unseen: string;
}

/** Ignores differences in spaces and line breaks, as the service may change these. */
const isSame = (first: string, second: string) =>
  first.replace(/\s+/g, ' ').trim() === second.replace(/\s+/g, ' ').trim();

/**
 * The returned function returns the note to send when the user has typed `typed`. `base` is the note as it was when the
 * typing began. Text that other devices have added since then is kept. Text that the user saved earlier and has now
 * deleted is not brought back.
 */
export function createNoteMerge() {
  const lastSaves = new Map<number, LastSave>();

  return (contactId: number, latest: string, base: string, typed: string): string => {
    const last = lastSaves.get(contactId);
    const ownSave = last?.notes.some((note) => isSame(note, latest)) ? last : undefined;
    const unseen = ownSave ? ownSave.unseen : addedTo(base, latest, NOTE_SEPARATOR);

    function merged() {
      if (isSame(latest, base) || isSame(latest, typed)) return typed;
      // The user has undone their typing, so the latest note stays.
      if (!ownSave && isSame(typed, base)) return latest;
      return [unseen, typed].filter(Boolean).join(NOTE_SEPARATOR);
    }

    const note = merged();
    lastSaves.set(contactId, { notes: [latest, note], unseen: note === typed ? '' : unseen });
    return note;
  };
}
