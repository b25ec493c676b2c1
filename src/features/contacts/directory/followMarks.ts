import type { ContactRecord } from '@/core/records/contact';
import { fillPlaceholders, type LanguageFile } from '@/locales';
import { contactKey, type FollowChanges, getFullName } from '@/services/contacts';

const NAMED_IN_WARNING = 3;

/** What the user has ticked (`true`) or unticked and not yet saved, by `contactKey`. */
export type FollowMarks = ReadonlyMap<string, boolean>;

export const isSelectable = ({ Id, Phone1 }: ContactRecord) => Id > 0 || Phone1 !== '';

export const markOf = (marks: FollowMarks, contact: ContactRecord) =>
  marks.get(contactKey(contact)) ?? contact.Following;

export function withMarks(marks: FollowMarks, contacts: readonly ContactRecord[], isFollowed: boolean): FollowMarks {
  return new Map([
    ...marks,
    ...contacts.filter(isSelectable).map((contact) => [contactKey(contact), isFollowed] as const),
  ]);
}

/**
 * Returns only the contacts whose tick differs from the book. Otherwise, a followed contact that was unticked and
 * ticked again would be sent to the service as a new contact.
 */
export function netChanges(marks: FollowMarks, book: readonly ContactRecord[]): FollowChanges {
  const changed = book.filter((contact) => markOf(marks, contact) !== contact.Following);
  return {
    toFollow: changed.filter(({ Following }) => !Following),
    toUnfollow: changed.filter(({ Following }) => Following),
  };
}

export function unfollowWarning(contacts: readonly ContactRecord[], { locale }: LanguageFile): string {
  const { length } = contacts;
  if (length === 1) return locale.contact_unfollow_warning;

  const named = contacts.slice(0, NAMED_IN_WARNING).map(getFullName).filter(Boolean).join(', ');
  const others = length > NAMED_IN_WARNING ? ` ${locale.and} ${length - NAMED_IN_WARNING} ${locale.others}` : '';
  return fillPlaceholders(locale.contact_bulk_unfollow_warning, { length, names: named + others });
}
