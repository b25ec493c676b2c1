import { removeStorageItem } from '@/core/storage';
import { isObject, parseJson } from '@/core/text';
import { keyValueStore } from '@/platform/keyValueStore';

/*
 * Keeps the user's notes on the device until the service has received them, because the system may close the app before
 * the network is back. The notes outlast a sign-out, so they may be an earlier user's. Read a note only for a contact
 * or a property of the signed-in user.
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

/** Logs an error of the store instead of throwing it, so that notes can still be sent and pages opened. */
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

/** Called when the service has received `text`. A later text that is still to be sent stays. */
export function releaseReceivedNote(id: NoteId, text: string) {
  if (safely(readNotes)?.[id]?.text === text) releaseNote(id);
}

/**
 * What another device has added to the text `base`, above or below it. If that device has changed `base` itself,
 * returns the whole latest note.
 */
export function addedTo(base: string, latest: string, separator: string): string {
  const text = base.trim();
  const after = latest.slice(text.length);
  if (latest.startsWith(text) && /^[\s<]/.test(after)) return after.trim();
  return text && latest.endsWith(separator + text) ? latest.slice(0, -(separator + text).length) : latest;
}

/** Puts the typed text beneath what another device has added to the note meanwhile. */
function joinNotes(latest: string, { text, base }: UnsentNote, separator: string): string {
  // If the text contains the latest note, the user has typed on since a save that was received but never confirmed.
  if (text.includes(latest)) return text;
  const added = addedTo(base, latest, separator);
  // If the user has only deleted a part of `base`, a latest note that still contains all of `base` also contains the
  // text. That does not prove that the service has received the text.
  const isUnchanged = added !== latest && base.includes(text);
  // Otherwise, if the latest note contains the text, the service has received it, and another device has added to it.
  if (text && !isUnchanged && addedTo(text, latest, separator) !== latest) return latest;
  return [added, text].filter(Boolean).join(separator);
}

/**
 * The note to send if an earlier save has failed, maybe in an earlier run of the app. If another device has changed the
 * note since, both texts stay. If the user has typed on since that save, their `draft` is returned as it is.
 */
export function takeUnsentNote(id: NoteId, latest: string, separator: string, draft?: string): string | undefined {
  const note = safely(readNotes)?.[id];
  if (!note || (draft !== undefined && draft !== note.text)) return draft;
  const unsent = note.base === latest ? note.text : joinNotes(latest, note, separator);
  if (unsent !== latest) return unsent;
  releaseNote(id);
  return undefined;
}

/** The ids of the contacts that have an unsent note. */
export const contactsWithUnsentNote = () =>
  Object.keys(safely(readNotes) ?? {})
    .filter((id) => id.startsWith('contact '))
    .map((id) => Number(id.replace('contact ', '')));

export const forgetUnsentNotes = () => removeStorageItem(KEY);
