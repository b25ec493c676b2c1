import { removeStorageItem } from '@/core/storage';
import { isObject, parseJson } from '@/core/text';
import { keyValueStore } from '@/platform/keyValueStore';

/*
 * The user's notes on their way to the service, kept on the device until they have arrived: where there is no network,
 * the system may end the app first.
 */

const KEY = 'unsentNotes';

type NoteId = `${'contact' | 'property'} ${number}`;

interface UnsentNote {
  text: string;
  /** What the service held when the text was sent, as far as this device knew. */
  base: string;
}

type Notes = Partial<Record<string, UnsentNote>>;

const isNote = (value: unknown): value is UnsentNote =>
  isObject(value) && typeof value.text === 'string' && typeof value.base === 'string';

const isNotes = (value: unknown): value is Notes => isObject(value) && Object.values(value).every(isNote);

function readNotes(): Notes {
  const notes = parseJson(keyValueStore.getItem(KEY));
  return isNotes(notes) ? notes : {};
}

/** A store that fails must not keep the note from being sent. */
function change(id: NoteId, note: UnsentNote | undefined) {
  try {
    const { [id]: held, ...others } = readNotes();
    if (held || note) keyValueStore.setItem(KEY, JSON.stringify(note ? { ...others, [id]: note } : others));
  } catch (error) {
    console.error('Failed to keep a note on the device:', error);
  }
}

export const keepNote = (id: NoteId, note: UnsentNote) => change(id, note);
export const releaseNote = (id: NoteId) => change(id, undefined);

/** A note that an earlier run of the app has left unsent. Where another device has changed it since, both texts stay. */
export function takeUnsentNote(id: NoteId, latest: string, separator: string): string | undefined {
  const note = readNotes()[id];
  const hasArrived = note?.text === latest;
  if (hasArrived) releaseNote(id);
  if (!note || hasArrived) return undefined;
  return note.base === latest ? note.text : [latest, note.text].filter(Boolean).join(separator);
}

/** The store logs a failure. */
export const forgetUnsentNotes = () => removeStorageItem(KEY).catch(() => {});
