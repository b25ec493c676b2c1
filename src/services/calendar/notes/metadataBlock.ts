import { isObject, parseJson } from '@/core/text';
import type { StoredCalendarEvent } from '../store/records';

// The app keeps its own facts about an event at the end of the device event's notes, behind what the user typed.

const METADATA_SPACING = '\n\n\n\n\n';
const METADATA_START_TAG = '<metadata>';
const METADATA_SEPARATOR = '\n----DO NOT REMOVE THIS TEXT----\n';
const METADATA_END_TAG = '</metadata>';

/** The notes as the user should see them. */
export function extractUserNotes(notes: string | null | undefined): string {
  return notes?.split(METADATA_START_TAG, 1)[0]?.trim() ?? '';
}

/** The JSON value of the block; `undefined` when there is none or it is damaged. */
export function readBlock(notes: string): unknown {
  const start = notes.indexOf(METADATA_START_TAG);
  const separator = notes.indexOf(METADATA_SEPARATOR, start);
  const end = notes.indexOf(METADATA_END_TAG);
  if (start < 0 || separator < 0 || end < 0) return undefined;
  return parseJson(notes.slice(separator + METADATA_SEPARATOR.length, end));
}

/** The block, when it is one that the app wrote to a device calendar. */
export function extractTavorinMetadata(notes: string): Record<string, unknown> | undefined {
  const block = readBlock(notes);
  return isObject(block) && block.tavorinManaged === true ? block : undefined;
}

/** When the app last edited the event, on whichever phone. */
export function readVersion(notes: string): string | undefined {
  const updatedAt = extractTavorinMetadata(notes)?.updatedAt;
  return typeof updatedAt === 'string' && updatedAt ? updatedAt : undefined;
}

/** Blocks on the device hold this hash, so changing how it is made would have every event rewritten. */
export function createEventHash({ title, startDate, endDate, location, notes }: StoredCalendarEvent): string {
  const text = [title, startDate, endDate, location, notes].join('|');
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (hash * 31 + text.charCodeAt(i)) | 0;
  return String(hash);
}

const BLOCK_START = METADATA_START_TAG + METADATA_SEPARATOR;

const toBlock = (value: unknown) => `${BLOCK_START}${JSON.stringify(value)}${METADATA_END_TAG}`;

/** A block of the list form, with the room before it. */
export const buildMetadataString = (list: readonly unknown[]) => METADATA_SPACING + toBlock(list);

/** The user's notes with this list for their block. An empty list leaves them without one. */
export const ensureMetadata = (notes: string | null | undefined, list: readonly unknown[] = []) =>
  extractUserNotes(notes) + (list.length > 0 ? buildMetadataString(list) : '');

const blockOf = (copy: StoredCalendarEvent) =>
  toBlock({
    createdAt: copy.createdAt,
    updatedAt: copy.updatedAt,
    calendarCategory: copy.calendarCategory,
    tavorinManaged: true,
    syncHash: createEventHash(copy),
    contactId: copy.contactId || undefined,
    contactRecordId: copy.contactRecordId || undefined,
    timezone: copy.timezone,
    timezoneInfo: copy.timezoneInfo,
  });

/** What stands before and after the block, to the letter. Notes without one are given the room for it. */
function aroundBlock(notes: string): { before: string; after: string } {
  const start = notes.indexOf(BLOCK_START);
  const end = start < 0 ? -1 : notes.indexOf(METADATA_END_TAG, start);
  if (end < 0) return { before: notes + METADATA_SPACING, after: '' };
  return { before: notes.slice(0, start), after: notes.slice(end + METADATA_END_TAG.length) };
}

/** A device event's notes with the copy's block in place of their own. */
export function replaceBlock(deviceNotes: string, copy: StoredCalendarEvent): string {
  const { before, after } = aroundBlock(deviceNotes);
  return before + blockOf(copy) + after;
}

/** The notes of the copy's device event. What was typed behind the block there never shows in the app, and so stays. */
export function embedMetadataInNotes(copy: StoredCalendarEvent, deviceNotes = ''): string {
  return extractUserNotes(copy.notes) + METADATA_SPACING + blockOf(copy) + aroundBlock(deviceNotes).after;
}
