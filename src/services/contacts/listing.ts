import type { ContactRecord } from '@/core/records/contact';
import { foldText, formatPhoneNumber } from '@/core/text';
import { getFullName } from './records';

const collator = new Intl.Collator();

export function sortContactsByName(contacts: readonly ContactRecord[]): ContactRecord[] {
  return contacts
    .map((contact) => ({ contact, name: getFullName(contact) }))
    .sort((a, b) => collator.compare(a.name, b.name))
    .map(({ contact }) => contact);
}

/** Those with properties, types and alerts first. Equals keep their order, so give it a list sorted by name. */
export function sortContactsByPriority(
  contacts: readonly ContactRecord[],
  { includeProperties = true, includeAlerts = true } = {},
) {
  const scoreOf = ({ PropertyCount, Types, AlertCount }: ContactRecord) =>
    (includeProperties && PropertyCount > 0 ? 3 : 0) +
    (Types.length > 0 ? 2 : 0) +
    (includeAlerts && AlertCount > 0 ? 1 : 0);
  return [...contacts].sort((a, b) => scoreOf(b) - scoreOf(a));
}

const searchTexts = new WeakMap<ContactRecord, string>();

/** Folding is slow on a phone, and each letter typed goes through the whole book. */
function searchTextOf(contact: ContactRecord): string {
  const { Name, Surname, Phone1 } = contact;
  const text = searchTexts.get(contact) ?? foldText(`${Name} ${Surname} ${Phone1} ${formatPhoneNumber(Phone1)}`);
  searchTexts.set(contact, text);
  return text;
}

/** Searches the name and the first number, which may be typed with other blanks than it is held with. */
export function filterContactsBySearch(text: string, contacts: readonly ContactRecord[]): readonly ContactRecord[] {
  const wanted = foldText(text);
  if (!wanted) return contacts;
  const wantedNumber = /^[\d\s()+-]+$/.test(wanted) ? formatPhoneNumber(wanted) : '';
  return contacts.filter((contact) => {
    const searched = searchTextOf(contact);
    return searched.includes(wanted) || (wantedNumber !== '' && searched.includes(wantedNumber));
  });
}
