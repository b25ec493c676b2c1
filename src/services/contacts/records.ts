import type { ContactRecord, NewContact, ReceivedContact } from '@/core/records/contact';

/** Fills in whatever a record leaves out. A contact with an id counts as followed, unless the record says otherwise. */
export function completeContact(fields: ReceivedContact): ContactRecord {
  const Id = fields.Id ?? 0;
  return {
    Id,
    RecordId: fields.RecordId || undefined,
    Name: fields.Name ?? '',
    Surname: fields.Surname ?? '',
    Phone1: fields.Phone1 ?? '',
    Phone2: fields.Phone2 ?? '',
    Email: fields.Email ?? '',
    Note: fields.Note ?? '',
    Types: fields.Types ?? [],
    UserId: fields.UserId ?? '',
    Following: fields.Following ?? Id > 0,
    PropertyCount: fields.PropertyCount ?? 0,
    AlertCount: fields.AlertCount ?? 0,
    CreateDate: fields.CreateDate ?? undefined,
  };
}

export function newContactRecord(contact: ContactRecord, UserId: string): NewContact {
  const { Email, Name, Note, Phone1, Phone2, Surname, Types, PropertyCount, AlertCount, RecordId } = contact;
  const CreateDate = new Date().toISOString();
  return { CreateDate, Email, Name, Note, Phone1, Phone2, Surname, Types, PropertyCount, AlertCount, UserId, RecordId };
}

type Named = Pick<ReceivedContact, 'Name' | 'Surname'>;

export function getFullName({ Name, Surname }: Named): string {
  return `${Name ?? ''} ${Surname ?? ''}`.trim();
}

export const isSameText = (a: string, b: string) => a !== '' && a.trim().toLowerCase() === b.trim().toLowerCase();

export const hasSameName = (a: Named, b: Named) => isSameText(getFullName(a), getFullName(b));

export function getPrimaryPhone({ Phone1, Phone2 }: Pick<ReceivedContact, 'Phone1' | 'Phone2'>): string {
  return Phone1 || Phone2 || '';
}

/** An entry of the address book may have a number but no name. */
export const getNameOrPhone = (contact: ReceivedContact) => getFullName(contact) || getPrimaryPhone(contact);

/** Returns a key that tells the contacts of a list apart, whether they are followed or not. */
export function contactKey(contact: ContactRecord): string {
  if (contact.Id !== 0) return `id-${contact.Id}`;
  return contact.RecordId ? `recordId-${contact.RecordId}` : `temp-${getFullName(contact)}-${getPrimaryPhone(contact)}`;
}
