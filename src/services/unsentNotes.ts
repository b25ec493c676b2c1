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

/** A store that fails must keep neither a note from being sent nor a page from opening. */
function safely<Result>(use: () => Result): Result | undefined {
  try {
    return use();
  } catch (error) {
    console.error('The unsent notes on the device could not be used:', error);
    return undefined;
  }
}

const change = (id: NoteId, note: UnsentNote | undefined) =>
  safely(() => {
    const { [id]: held, ...others } = readNotes();
    if (held || note) keyValueStore.setItem(KEY, JSON.stringify(note ? { ...others, [id]: note } : others));
  });

export const keepNote = (id: NoteId, note: UnsentNote) => change(id, note);
export const releaseNote = (id: NoteId) => change(id, undefined);

/**
 * Both texts, unless one holds the other already: then it was typed on from there, after a save that was never confirmed say,
 * or has been joined before.
 */
export function joinNotes(latest: string, typed: string, separator: string): string {
  if (typed.includes(latest)) return typed;
  if (typed && latest.endsWith(separator + typed)) return latest;
  return [latest, typed].filter(Boolean).join(separator);
}

/**
 * What is to be sent, on top of the latest text, of a note that could not be saved, maybe by an earlier run of the app. A
 * `draft` that has been typed on since stays as it is. Where another device has changed the note, both texts stay.
 */
export function takeUnsentNote(id: NoteId, latest: string, separator: string, draft?: string): string | undefined {
  const note = safely(readNotes)?.[id];
  if (!note || (draft !== undefined && draft !== note.text)) return draft;
  const unsent = note.base === latest ? note.text : joinNotes(latest, note.text, separator);
  if (unsent !== latest) return unsent;
  releaseNote(id);
  return undefined;
}

/** The ids of the contacts with such a note. */
export const contactsWithUnsentNote = () =>
  Object.keys(safely(readNotes) ?? {})
    .filter((id) => id.startsWith('contact '))
    .map((id) => Number(id.replace('contact ', '')));

/** The store logs a failure. */
export const forgetUnsentNotes = () => removeStorageItem(KEY).catch(() => {});
