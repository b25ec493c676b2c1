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

const agreeOnName = (a: ContactRecord, b: ContactRecord) =>
  !a.Name || !b.Name || a.Name.trim().toLowerCase() === b.Name.trim().toLowerCase();

function indexBy(field: 'RecordId' | 'Phone1', contacts: readonly ContactRecord[]) {
  const index = new Map<string | undefined, ContactRecord[]>();
  for (const contact of contacts) {
    const value = contact[field];
    if (value) index.set(value, index.get(value)?.concat(contact) ?? [contact]);
  }
  return index;
}

/**
 * The followed contacts, then the address book's other contacts. A followed contact stands for the first entry that
 * has its `RecordId`, or the very same first number and no other given name, and takes that entry's id.
 */
export function mergeContactsFromContext(
  followed: readonly ContactRecord[],
  entries: readonly ContactRecord[],
): ContactRecord[] {
  const [byRecordId, byPhone] = [indexBy('RecordId', followed), indexBy('Phone1', followed)];
  const twins = new Map<ContactRecord, ContactRecord>();

  function isClaimed(entry: ContactRecord) {
    const claimsSoFar = twins.size;
    const claim = (contact: ContactRecord) => twins.has(contact) || twins.set(contact, entry);
    byRecordId.get(entry.RecordId)?.forEach(claim);
    byPhone
      .get(entry.Phone1)
      ?.filter((contact) => agreeOnName(contact, entry))
      .forEach(claim);
    return twins.size > claimsSoFar;
  }

  const unclaimed = entries.filter((entry) => !isClaimed(entry));
  const linked = followed.map((contact) => {
    const RecordId = twins.get(contact)?.RecordId ?? contact.RecordId;
    return RecordId === contact.RecordId ? contact : { ...contact, RecordId };
  });
  return linked.concat(unclaimed);
}
