import type { ContactRecord } from '@/core/records/contact';
import { arePhoneNumbersEqual } from './phones';

const hasNumber = ({ Phone1, Phone2 }: ContactRecord, phone: string) =>
  arePhoneNumbersEqual(Phone1, phone) || arePhoneNumbersEqual(Phone2, phone);

export function isSamePerson(a: ContactRecord, b: ContactRecord): boolean {
  if (a.RecordId && a.RecordId === b.RecordId) return true;
  if (a.Id > 0 && a.Id === b.Id) return true;
  return hasNumber(a, b.Phone1) || hasNumber(a, b.Phone2);
}

/** The contacts that have one of these numbers, however it is written; those with the first number come first. */
export function findMatchingContacts(phones: readonly string[], contacts: readonly ContactRecord[]): ContactRecord[] {
  return [...new Set(phones.flatMap((phone) => contacts.filter((contact) => hasNumber(contact, phone))))];
}

const ANY_NAME = '*';
const NO_NAME = '-';

const recordKey = ({ RecordId }: ContactRecord) => (RecordId ? [`record ${RecordId}`] : []);
const nameKey = ({ Name }: ContactRecord) => (Name ? `=${Name.trim().toLowerCase()}` : NO_NAME);
const phoneKeys = ({ Phone1 }: ContactRecord, names: string[]) =>
  Phone1 ? names.map((name) => `phone ${Phone1}\n${name}`) : [];

const keysOfEntry = (entry: ContactRecord) => [...recordKey(entry), ...phoneKeys(entry, [ANY_NAME, nameKey(entry)])];
const keysOfTwin = (contact: ContactRecord) => [
  ...recordKey(contact),
  ...phoneKeys(contact, contact.Name ? [nameKey(contact), NO_NAME] : [ANY_NAME]),
];

/**
 * The followed contacts, then the address book's other contacts. A followed contact stands for the first entry that
 * has its `RecordId`, or the very same first number and no other given name, and takes that entry's id.
 */
export function mergeContactsFromContext(
  followed: readonly ContactRecord[],
  entries: readonly ContactRecord[],
): ContactRecord[] {
  const firstPositions = new Map<string, number>();
  entries.forEach((entry, position) => {
    for (const key of keysOfEntry(entry)) if (!firstPositions.has(key)) firstPositions.set(key, position);
  });

  const claimed = new Set<ContactRecord>();
  const linked = followed.map((contact) => {
    const twin = entries[Math.min(...keysOfTwin(contact).map((key) => firstPositions.get(key) ?? entries.length))];
    if (twin) claimed.add(twin);
    return twin?.RecordId && twin.RecordId !== contact.RecordId ? { ...contact, RecordId: twin.RecordId } : contact;
  });
  return [...linked, ...entries.filter((entry) => !claimed.has(entry))];
}
