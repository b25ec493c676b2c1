import { isObject, parseJson } from '@/core/text';
import type { StoredCalendarEvent } from '../store/records';

// The app keeps its own facts about an event at the end of the device event's notes, behind what the user typed. This
// part of the notes is called the block.

const METADATA_SPACING = '\n\n\n\n\n';
const METADATA_START_TAG = '<metadata>';
const WARNING = '----DO NOT REMOVE THIS TEXT----';
const METADATA_SEPARATOR = `\n${WARNING}\n`;
const METADATA_END_TAG = '</metadata>';

// A calendar account may return notes with other line breaks, or without the block's tags. The text of `WARNING` stays
// unless the account cuts the notes short.

const withPlainLineEnds = (text: string) => text.replace(/\r\n?/g, '\n');

/** Whether the notes have a block, even one that cannot be read. */
export const hasBlock = (notes: string) => notes.includes(WARNING);

/** Whether the notes' block has all its line breaks. If so, the calendar account has removed none from the notes. */
export const keepsLineBreaks = (notes: string) =>
  withPlainLineEnds(notes).includes(METADATA_SPACING + METADATA_START_TAG + METADATA_SEPARATOR);

const BLOCK_START = new RegExp(`${METADATA_START_TAG}|${WARNING}`);

/** The notes as the user should see them. */
export function extractUserNotes(notes: string | null | undefined): string {
  return withPlainLineEnds(notes?.split(BLOCK_START, 1)[0] ?? '').trim();
}

/** The JSON of an event's block: a record that holds at most one other record, the time zone's. */
const RECORD = String.raw`\{[^{}]*(?:\{[^{}]*\}[^{}]*)*\}`;
const LEADING_RECORD = new RegExp(String.raw`^\s*${RECORD}`);

/**
 * Reads a block that has lost its tags. Returns `undefined` if there are several blocks, which an earlier version of
 * the app could leave: nothing tells which one is the latest.
 */
function readBlockWithoutTags(text: string): unknown {
  const [, json, another] = text.split(WARNING);
  return another === undefined ? parseJson(json?.match(LEADING_RECORD)?.[0]) : undefined;
}

/** The JSON value of the block; `undefined` when there is none or it is damaged. */
export function readBlock(notes: string): unknown {
  const text = withPlainLineEnds(notes);
  const start = text.indexOf(METADATA_START_TAG);
  if (start < 0) return readBlockWithoutTags(text);
  const separator = text.indexOf(METADATA_SEPARATOR, start);
  const end = text.indexOf(METADATA_END_TAG);
  if (separator < 0 || end < 0) return undefined;
  return parseJson(text.slice(separator + METADATA_SEPARATOR.length, end));
}

/** Returns the block if the app wrote it to a device calendar. */
export function extractTavorinMetadata(notes: string): Record<string, unknown> | undefined {
  const block = readBlock(notes);
  return isObject(block) && block.tavorinManaged === true ? block : undefined;
}

/** When the app last edited the event, on whichever phone. */
export function readVersion(notes: string): string | undefined {
  const updatedAt = extractTavorinMetadata(notes)?.updatedAt;
  return typeof updatedAt === 'string' && updatedAt ? updatedAt : undefined;
}

/**
 * This hash is stored in the block and in the app's copy of the event. If the event later gets another id on the
 * device, a sync recognises it by its creation time and this hash.
 */
export function createEventHash({ title, startDate, endDate, location, notes }: StoredCalendarEvent): string {
  const text = [title, startDate, endDate, location, notes].join('|');
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (hash * 31 + text.charCodeAt(i)) | 0;
  return String(hash);
}

const toBlock = (value: unknown) => METADATA_START_TAG + METADATA_SEPARATOR + JSON.stringify(value) + METADATA_END_TAG;

/** Returns a block that holds a list instead of a record, with the empty lines before it. */
export const buildMetadataString = (list: readonly unknown[]) => METADATA_SPACING + toBlock(list);

/** The user's notes, followed by such a block. An empty list adds none. */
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

/**
 * Matches a block and the empty lines before it, even if a calendar account has kept only the beginning of the block's
 * JSON.
 */
const ANY_BLOCK = new RegExp(
  String.raw`(?:\r?\n){0,5}(?:${METADATA_START_TAG})?(?:\r?\n)?${WARNING}` +
    String.raw`(?:\s*(?:${RECORD}|[{[][^<\r\n]*))?(?:\s*${METADATA_END_TAG})?`,
);

/** Returns a device event's notes, with their block replaced by the block of `copy`. */
export function replaceBlock(deviceNotes: string, copy: StoredCalendarEvent): string {
  const [before, ...behind] = deviceNotes.split(ANY_BLOCK);
  return before + METADATA_SPACING + blockOf(copy) + behind.join('');
}

/**
 * The notes to write to the copy's device event. Text that the user typed after the block on the device is kept: the
 * app never shows it, so the user cannot have deleted it in the app.
 */
export function embedMetadataInNotes(copy: StoredCalendarEvent, deviceNotes = ''): string {
  const [, ...behind] = deviceNotes.split(ANY_BLOCK);
  return extractUserNotes(copy.notes) + METADATA_SPACING + blockOf(copy) + behind.join('');
}
