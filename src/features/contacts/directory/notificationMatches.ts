import type { ContactNotificationRecord, ContactRecord } from '@/core/records/contact';
import { completeContact, contactKey, sortContactsByName } from '@/services/contacts';

/** The keys by which the book may know a contact, the most reliable first. */
function lookUpKeys({ Id, RecordId, Phone1, Name, Surname }: ContactRecord): string[] {
  const keys = [
    Id > 0 && `id-${Id}`,
    RecordId && `recordId-${RecordId}`,
    Phone1 && `phone-${Phone1}-${Name}-${Surname}`,
  ];
  return keys.flatMap((key) => key || []);
}

/**
 * The contacts of a notification, sorted by name and without repeats. If a contact is in the book, the book's record of
 * it is returned.
 */
export function matchedContacts(
  notification: ContactNotificationRecord,
  book: readonly ContactRecord[],
  UserId: string | undefined,
): ContactRecord[] {
  const known = new Map(book.flatMap((contact) => lookUpKeys(contact).map((key) => [key, contact] as const)));
  const CreateDate = notification.CreateDate ?? new Date().toISOString();

  const contacts = (notification.ContactNotificationMatches ?? []).flatMap((match) => {
    if (!match) return [];
    const Phone1 = match.Phone1 || match.MatchedPhoneNumber;
    const contact = completeContact({ ...match, Phone1, Following: true, CreateDate, UserId });
    return lookUpKeys(contact).flatMap((key) => known.get(key) ?? [])[0] ?? contact;
  });
  return sortContactsByName([...new Map(contacts.map((contact) => [contactKey(contact), contact])).values()]);
}
