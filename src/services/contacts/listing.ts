import type { ContactRecord } from '@/core/records/contact';
import { foldText, formatPhoneNumber } from '@/core/text';
import { mergeContactsFromContext } from './matching';
import { getFullName } from './records';

const collator = new Intl.Collator();

export function sortContactsByName(contacts: readonly ContactRecord[]): ContactRecord[] {
  return contacts
    .map((contact) => ({ contact, name: getFullName(contact) }))
    .sort((a, b) => collator.compare(a.name, b.name))
    .map(({ contact }) => contact);
}

/**
 * The letter under which names with this initial are listed. "Ö" has a heading of its own only where the device's
 * language sorts it apart from "O", as Turkish does.
 */
export function headingOf(initial: string): string {
  const plain = foldText(initial);
  const isApart = collator.compare(`${initial}a`, `${plain}z`) > 0 || collator.compare(`${plain}a`, `${initial}z`) > 0;
  return (isApart ? initial : plain).toLocaleUpperCase(collator.resolvedOptions().locale);
}

const sortedEntries = new WeakMap<readonly ContactRecord[], ContactRecord[]>();

/**
 * All contacts, sorted by name. Comparing names is slow on a phone, so the address book is sorted only once: the
 * followed contacts, which are fewer and change often, are put between its entries.
 */
export function sortedBook(followed: readonly ContactRecord[], entries: readonly ContactRecord[]): ContactRecord[] {
  const sorted = sortedEntries.get(entries) ?? sortContactsByName(entries);
  sortedEntries.set(entries, sorted);

  const merged = mergeContactsFromContext(followed, entries);
  const unclaimed = new Set(merged.splice(followed.length));
  const others = sorted.filter((entry) => unclaimed.has(entry));

  const linked = sortContactsByName(merged);
  const book = others.flatMap((entry) => {
    const name = getFullName(entry);
    const later = linked.findIndex((contact) => collator.compare(getFullName(contact), name) > 0);
    return [...linked.splice(0, later < 0 ? linked.length : later), entry];
  });
  return book.concat(linked);
}

/**
 * Puts contacts with properties, types or alerts first. Contacts of equal rank keep their order, so pass a list sorted
 * by name.
 */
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

/**
 * The text in which a search looks for a contact. It is cached, as `foldText` is slow on a phone and each letter typed
 * searches all contacts.
 */
function searchTextOf(contact: ContactRecord): string {
  const { Name, Surname, Phone1 } = contact;
  const text = searchTexts.get(contact) ?? foldText(`${Name} ${Surname} ${Phone1} ${formatPhoneNumber(Phone1)}`);
  searchTexts.set(contact, text);
  return text;
}

/** Searches the name and the first number, which may be typed with other spaces than it is stored with. */
export function filterContactsBySearch(text: string, contacts: readonly ContactRecord[]): readonly ContactRecord[] {
  const wanted = foldText(text);
  if (!wanted) return contacts;
  const wantedNumber = /^[\d\s()+-]+$/.test(wanted) ? formatPhoneNumber(wanted) : '';
  return contacts.filter((contact) => {
    const searched = searchTextOf(contact);
    return searched.includes(wanted) || (wantedNumber !== '' && searched.includes(wantedNumber));
  });
}
