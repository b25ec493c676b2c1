import type { ContactRecord } from '@/core/records/contact';
import { foldText } from '@/core/text';
import { arePhoneNumbersEqual } from './phones';
import { hasSameName, isSameText } from './records';

const hasNumber = ({ Phone1, Phone2 }: ContactRecord, phone: string) =>
  arePhoneNumbersEqual(Phone1, phone) || arePhoneNumbersEqual(Phone2, phone);

export const doContactsMatchByPhone = (a: ContactRecord, b: ContactRecord) =>
  hasNumber(a, b.Phone1) || hasNumber(a, b.Phone2);

/**
 * Confirms that contacts with the same `RecordId` are one person: an id from another phone may be somebody else's on
 * this one.
 */
const sharesNumberOrName = (a: ContactRecord, b: ContactRecord) => doContactsMatchByPhone(a, b) || hasSameName(a, b);

export function isSamePerson(a: ContactRecord, b: ContactRecord): boolean {
  if (a.RecordId && a.RecordId === b.RecordId) return true;
  if (a.Id > 0 && a.Id === b.Id) return true;
  return doContactsMatchByPhone(a, b);
}

export function findContactMatches(contact: ContactRecord, contacts: readonly ContactRecord[]): ContactRecord[] {
  return contacts.filter((other) => isSamePerson(other, contact));
}

/** The contacts that have one of `phones`, however it is written. Those with `phones[0]` come first. */
export function findMatchingContacts(phones: readonly string[], contacts: readonly ContactRecord[]): ContactRecord[] {
  return [...new Set(phones.flatMap((phone) => contacts.filter((contact) => hasNumber(contact, phone))))];
}

const agreeOnName = (a: ContactRecord, b: ContactRecord) =>
  !a.Name || !b.Name || isSameText(a.Name, b.Name) || foldText(a.Name) === foldText(b.Name);

function indexBy(field: 'RecordId' | 'Phone1', contacts: readonly ContactRecord[]) {
  const index = new Map<string | undefined, ContactRecord[]>();
  for (const contact of contacts) {
    const value = contact[field];
    if (value) index.set(value, index.get(value)?.concat(contact) ?? [contact]);
  }
  return index;
}

/**
 * Finds the address-book entry of each followed contact: the entry with the contact's `RecordId`, if the two also share
 * a number or the name. If there is none, it is the first entry with exactly the same `Phone1` and the same given name,
 * where a missing name counts as the same. The `RecordId` comes first because a duplicate contact has the same number
 * as the original. By number alone, the duplicate could get the original's entry, and deleting the duplicate could
 * delete that entry.
 */
export function findTwins(
  followed: readonly ContactRecord[],
  entries: readonly ContactRecord[],
): Map<ContactRecord, ContactRecord> {
  const [byRecordId, byPhone] = [indexBy('RecordId', followed), indexBy('Phone1', followed)];
  const twins = new Map<ContactRecord, ContactRecord>();

  for (const entry of entries) {
    byRecordId.get(entry.RecordId)?.forEach((contact) => {
      if (sharesNumberOrName(contact, entry)) twins.set(contact, entry);
    });
    byPhone.get(entry.Phone1)?.forEach((contact) => {
      if (!twins.has(contact) && agreeOnName(contact, entry)) twins.set(contact, entry);
    });
  }
  return twins;
}

/** The followed contacts, each with the id of its entry, then the address book's other contacts. */
export function mergeContactsFromContext(
  followed: readonly ContactRecord[],
  entries: readonly ContactRecord[],
): ContactRecord[] {
  const twins = findTwins(followed, entries);
  const claimed = new Set(twins.values());
  const linked = followed.map((contact) => {
    const RecordId = twins.get(contact)?.RecordId ?? contact.RecordId;
    return RecordId === contact.RecordId ? contact : { ...contact, RecordId };
  });
  return linked.concat(entries.filter((entry) => !claimed.has(entry)));
}
