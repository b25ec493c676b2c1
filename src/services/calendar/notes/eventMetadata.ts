import type { EventContactInfo } from '@/core/records/calendarEvent';
import { isObject } from '@/core/text';
import { createTimedCache } from '../timedCache';
import { extractEmails, extractPhoneNumbers } from './contactLinks';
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

const textOf = (value: unknown) => (value ? String(value) : undefined);

function contactOfBlock(block: unknown): LinkedContact {
  if (Array.isArray(block)) return { contactId: Number(block[0]) ? String(block[0]) : undefined };
  return isObject(block) ? { contactId: textOf(block.contactId), contactRecordId: textOf(block.contactRecordId) } : {};
}

/** From the block, which is a record or a list that starts with the id; else from a number in square brackets. */
export function extractLinkedContact(notes: string): LinkedContact {
  const { contactId, contactRecordId } = contactOfBlock(readBlock(notes));
  return { contactId: contactId ?? /\[(\d+)\]/.exec(notes)?.[1], contactRecordId };
}

const NAME_PATTERNS = [
  /(?:meeting with|görüşme|toplantı|reunião|reunión)\s+([a-zşüğıöçãñó\s]{2,30})\s*[-–]/i,
  /contact:\s*([a-zşüğıöçãñó\s]{2,30})/i,
];

/** The first phone number, e-mail address and name that the title and the user's notes mention. */
export function extractContactInfoFromNotes(notes: string, title = ''): EventContactInfo {
  const text = `${title} ${extractUserNotes(notes)}`;
  const phone = extractPhoneNumbers(text)[0]?.display;
  const email = extractEmails(text)[0]?.display;
  const name = NAME_PATTERNS.map((pattern) => pattern.exec(text)?.[1]?.trim()).find(Boolean);
  return { ...(phone && { phone }), ...(email && { email }), ...(name && { name }) };
}

function readMetadata(notes: string, title: string): ExtractedEventMetadata {
  const block = readBlock(notes);
  const contact = extractLinkedContact(notes);
  const contactInfo = extractContactInfoFromNotes(notes, title);
  const tags = notes.match(/#[\w-]+/g)?.map((tag) => tag.slice(1));
  return {
    hasMetadata: block !== undefined || Boolean(contact.contactId || tags) || Object.keys(contactInfo).length > 0,
    userNotes: extractUserNotes(notes),
    rawMetadata: isObject(block) ? [block].flat() : undefined,
    ...contact,
    contactInfo,
    tags,
  };
}

const extractions = createTimedCache<ExtractedEventMetadata>(60_000);

/** All that the text of a device event tells. The answer is shared between callers. */
export function extractEventMetadata(notes: string, title: string): ExtractedEventMetadata {
  if (!notes) return { hasMetadata: false };
  return extractions.read(JSON.stringify([title, notes]), () => readMetadata(notes, title));
}
