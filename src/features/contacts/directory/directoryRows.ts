import { optionList } from '@/core/options';
import type { ContactRecord } from '@/core/records/contact';
import type { LanguageFile } from '@/locales';
import {
  filterContactsBySearch,
  getFullName,
  getPrimaryPhone,
  headingOf,
  sortContactsByPriority,
} from '@/services/contacts';

export interface DirectoryFilters {
  searchText?: string;
  following?: 'all' | 'selected' | 'unselected';
  /** `ContactType` codes. A contact needs at least one of them; an empty list lets all contacts through. */
  types?: readonly number[];
  hasProperty?: 'all' | 'hasProperty' | 'noProperty';
  hasAlarms?: 'all' | 'hasAlarm' | 'noAlarm';
}

export const contactFilterList = optionList<NonNullable<DirectoryFilters['following']>>([
  ['any', 'all'],
  ['following_contacts', 'selected'],
  ['following_contacts_not', 'unselected'],
]);

/** The value that a contact must have for each choice of the yes-or-no filters. */
const wanted = {
  all: undefined,
  selected: true,
  unselected: false,
  hasProperty: true,
  noProperty: false,
  hasAlarm: true,
  noAlarm: false,
};

const meets = (choice: keyof typeof wanted | undefined, fact: boolean) => (wanted[choice ?? 'all'] ?? fact) === fact;

/** A contact with neither a name nor a number is never listed. */
export function filterContacts(contacts: readonly ContactRecord[], filters: DirectoryFilters): ContactRecord[] {
  const { searchText = '', following, types = [], hasProperty, hasAlarms } = filters;
  return filterContactsBySearch(searchText, contacts).filter(
    (contact) =>
      (getPrimaryPhone(contact) || getFullName(contact)) &&
      meets(following, contact.Following) &&
      meets(hasAlarms, contact.AlertCount > 0) &&
      meets(hasProperty, contact.PropertyCount > 0) &&
      (types.length === 0 || types.some((type) => contact.Types.includes(type))),
  );
}

/** A heading, or a contact. */
export type DirectoryRow = string | ContactRecord;

const hasPriority = ({ Types, PropertyCount }: ContactRecord) => Types.length > 0 || PropertyCount > 0;
const initialOf = ({ Name }: ContactRecord) => /^[\p{L}0-9]/u.exec(Name.trim())?.[0];
const titled = (title: string, contacts: ContactRecord[]) => (contacts.length > 0 ? [title, ...contacts] : []);

/**
 * Adds the headings to contacts that are sorted by name. Those with a type or a property come first, then the others
 * under their initials, and last those without an initial.
 */
export function directoryRows(contacts: readonly ContactRecord[], t: LanguageFile): DirectoryRow[] {
  /** By initial. */
  const headings = new Map<string, string>();
  const lettered: DirectoryRow[] = [];
  const ungrouped: ContactRecord[] = [];

  for (const contact of contacts) {
    if (hasPriority(contact)) continue;
    const initial = initialOf(contact);
    if (initial && !headings.has(initial)) {
      const heading = headingOf(initial);
      if (![...headings.values()].includes(heading)) lettered.push(heading);
      headings.set(initial, heading);
    }
    (initial ? lettered : ungrouped).push(contact);
  }

  return [
    ...titled(t.locale.frequently_visited, sortContactsByPriority(contacts.filter(hasPriority))),
    ...lettered,
    ...titled(t.locale.ungrouped, ungrouped),
  ];
}
