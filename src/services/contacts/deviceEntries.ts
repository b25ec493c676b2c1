import type { ContactRecord } from '@/core/records/contact';
import { formatPhoneNumber } from '@/core/text';
import type { DeviceContact, EntryEdit, NewDeviceContact, ValueEdit } from '@/platform/addressBook/interface';
import { arePhoneNumbersEqual, isSubscriberNumber } from './phones';
import { completeContact, hasSameName, isSameText } from './records';

const PHONE_LABELS = ['mobile', 'work'] as const;
const EMAIL_LABELS = ['work'] as const;

const capitalised = (name = '') => name.replace(/^./u, (first) => first.toUpperCase());

const namesOf = (entry: DeviceContact) => ({
  Name: capitalised(entry.givenName ?? entry.displayName),
  Surname: capitalised(entry.familyName),
});

/** Turns an address-book entry into a contact that is not followed. Returns `undefined` if it has no number to call. */
export function contactOfEntry(entry: DeviceContact, UserId: string, CreateDate: string): ContactRecord | undefined {
  const [Phone1, ...others] = entry.phoneNumbers
    .map(({ number }) => formatPhoneNumber(number))
    .filter(isSubscriberNumber);
  if (!Phone1) return undefined;

  const Phone2 = others.find((number) => !arePhoneNumbersEqual(number, Phone1));
  const Email = entry.emailAddresses[0]?.email;
  return completeContact({ ...namesOf(entry), RecordId: entry.recordID, Phone1, Phone2, Email, UserId, CreateDate });
}

export function newEntryOf({ Name, Surname, Phone1, Phone2, Email }: ContactRecord): NewDeviceContact {
  return {
    givenName: Name,
    familyName: Surname,
    phoneNumbers: [
      { label: PHONE_LABELS[0], number: Phone1 },
      { label: PHONE_LABELS[1], number: Phone2 },
    ].filter(({ number }) => number),
    emailAddresses: Email ? [{ label: EMAIL_LABELS[0], email: Email }] : [],
  };
}

/**
 * Whether the entry is this contact's, which means that they share a number or the name. The same `RecordId` proves
 * nothing: it comes from the phone on which the user followed the contact. Android simply numbers its entries, so on
 * another phone that id belongs to somebody else.
 */
export function isEntryOf(entry: DeviceContact, contact: ContactRecord): boolean {
  const isContactsNumber = (number: string) =>
    arePhoneNumbersEqual(number, contact.Phone1) || arePhoneNumbersEqual(number, contact.Phone2);
  return entry.phoneNumbers.some(({ number }) => isContactsNumber(number)) || hasSameName(namesOf(entry), contact);
}

interface Fields {
  /** What the entry holds now. */
  rows: { id: string; value: string }[];
  /** The form's fields, before and after the edit. */
  before: string[];
  after: string[];
  labels: readonly string[];
  isSame: (a: string, b: string) => boolean;
}

/**
 * Touches only the rows of a value that the user replaced or cleared. Moving a number from `Phone1` to `Phone2` is no
 * edit. A value can have several rows: an entry that Android has merged from several accounts holds it once for each.
 */
function valueEdits({ rows, before, after, labels, isSame }: Fields): ValueEdit[] {
  const lacks = (values: string[], value: string) => !values.some((other) => isSame(other, value));
  const held = rows.map(({ value }) => value);

  const dropped = before.filter((value, index) => lacks([...after, ...before.slice(0, index)], value));
  const freed = dropped
    .map((value) => rows.filter((row) => isSame(row.value, value)).map(({ id }) => id))
    .filter(({ length }) => length > 0);
  const written = labels.flatMap((label, field): ValueEdit[] => {
    const value = after[field]?.trim();
    if (!value || !lacks([...before, ...held, ...after.slice(0, field)], value)) return [];
    const ids = freed.shift();
    return ids?.map((id): ValueEdit => ({ kind: 'change', id, value })) ?? [{ kind: 'add', label, value }];
  });
  return [...written, ...freed.flat().map((id): ValueEdit => ({ kind: 'remove', id }))];
}

/**
 * Returns what to write to the entry when the user has changed `original` to `edited`, or `undefined` if that is
 * nothing. A value that the user left alone is never written, as the entry may have a newer one than the app.
 */
export function entryEditFor(
  entry: DeviceContact,
  original: ContactRecord,
  edited: ContactRecord,
): EntryEdit | undefined {
  const edit: EntryEdit = {
    ...(edited.Name !== original.Name && { givenName: edited.Name }),
    ...(edited.Surname !== original.Surname && { familyName: edited.Surname }),
    phoneNumbers: valueEdits({
      rows: entry.phoneNumbers.map(({ id, number }) => ({ id, value: number })),
      before: [original.Phone1, original.Phone2],
      after: [edited.Phone1, edited.Phone2],
      labels: PHONE_LABELS,
      isSame: arePhoneNumbersEqual,
    }),
    emailAddresses: valueEdits({
      rows: entry.emailAddresses.map(({ id, email }) => ({ id, value: email })),
      before: [original.Email],
      after: [edited.Email],
      labels: EMAIL_LABELS,
      isSame: isSameText,
    }),
  };
  const isRenamed = edit.givenName !== undefined || edit.familyName !== undefined;
  return isRenamed || edit.phoneNumbers.length + edit.emailAddresses.length > 0 ? edit : undefined;
}
