import type { EventContactInfo } from '@/core/records/calendarEvent';
import { isObject } from '@/core/text';
import { createTimedCache } from '../timedCache';
import { extractBestEmail, extractBestPhoneNumber } from './contactLinks';
import { extractUserNotes, readBlock } from './metadataBlock';

interface LinkedContact {
  contactId?: string;
  contactRecordId?: string;
}

export interface ExtractedEventMetadata extends LinkedContact {
  hasMetadata: boolean;
  userNotes?: string;
  rawMetadata?: unknown[];
  contactInfo?: EventContactInfo;
  tags?: string[];
}

/**
 * Turns a value into text. Returns `undefined` for an object: notes can come from outside, and an object in them may
 * have a `toString` that makes `String` throw.
 */
const textOf = (value: unknown) => (value && typeof value !== 'object' ? String(value) : undefined);

/** The contact that the metadata block names. The block is a record, or a list that starts with the contact's id. */
export function extractLinkedContact(notes: string): LinkedContact {
  const block = readBlock(notes);
  if (Array.isArray(block)) return { contactId: Number(textOf(block[0])) ? textOf(block[0]) : undefined };
  return isObject(block) ? { contactId: textOf(block.contactId), contactRecordId: textOf(block.contactRecordId) } : {};
}

const NAME_PATTERNS = [
  /(?:meeting with|görüşme|toplantı|reunião|reunión)\s{1,8}([a-zşüğıöçãñó\s]{2,30})\s{0,8}[-–]/i,
  /contact:\s{0,8}([a-zşüğıöçãñó\s]{2,30})/i,
];

/** The most reliable match for a phone number, an e-mail address and a name in the title and the user's notes. */
export function extractContactInfoFromNotes(notes: string, title = ''): EventContactInfo {
  const text = `${title} ${extractUserNotes(notes)}`;
  const phone = extractBestPhoneNumber(text)?.display;
  const email = extractBestEmail(text)?.display;
  const name = NAME_PATTERNS.map((pattern) => pattern.exec(text)?.[1]?.trim()).find(Boolean);
  return { ...(phone && { phone }), ...(email && { email }), ...(name && { name }) };
}

function readMetadata(notes: string, title: string): ExtractedEventMetadata {
  const block = readBlock(notes);
  const contactInfo = extractContactInfoFromNotes(notes, title);
  const tags = notes.match(/#[\w-]+/g)?.map((tag) => tag.slice(1));
  return {
    hasMetadata: block !== undefined || tags !== undefined || Object.keys(contactInfo).length > 0,
    userNotes: extractUserNotes(notes),
    rawMetadata: isObject(block) ? [block].flat() : undefined,
    ...extractLinkedContact(notes),
    contactInfo,
    tags,
  };
}

const extractions = createTimedCache<ExtractedEventMetadata>(60_000);

/** Everything that the app can read from a device event's title and notes. Callers share one cached result. */
export function extractEventMetadata(notes: string, title: string): ExtractedEventMetadata {
  if (!notes) return { hasMetadata: false };
  return extractions.read(JSON.stringify([title, notes]), () => readMetadata(notes, title));
}

interface EventTexts {
  title: string;
  notes: string;
}

export const enrichEventWithMetadata = <Event extends EventTexts>(event: Event) => ({
  ...event,
  ...extractEventMetadata(event.notes, event.title),
});

const SLICE_LENGTH = 10;

/** Reading the notes is slow, so the screen gets a turn after every few events. */
export async function enrichEventsWithMetadata<Event extends EventTexts>(events: readonly Event[]) {
  const enriched: (Event & ExtractedEventMetadata)[] = [];
  for (const [index, event] of events.entries()) {
    if (index > 0 && index % SLICE_LENGTH === 0) await new Promise((resolve) => setTimeout(resolve, 1));
    enriched.push(enrichEventWithMetadata(event));
  }
  return enriched;
}
