import type { ContactRecord } from '@/core/records/contact';
import { formatPhoneNumber } from '@/core/text';
import type { TextKey } from '@/locales';
import { arePhoneNumbersEqual, type ContactChanges, getFullName, isPhoneNumberValid } from '@/services/contacts';

/**
 * Returns why the form cannot be saved, if it cannot. The e-mail address is not checked. Nor is a phone number that the
 * contact already had, even if its spaces have changed: a number from an address book of another country may lack its
 * country code, and would be refused.
 */
export function objectionTo(form: ContactRecord, stored?: ContactRecord | null): TextKey | undefined {
  const storedPhones = [stored?.Phone1, stored?.Phone2].flatMap((phone) => (phone ? formatPhoneNumber(phone) : []));
  const isRefused = (phone: string) => !storedPhones.includes(formatPhoneNumber(phone)) && !isPhoneNumberValid(phone);

  if (!getFullName(form)) return 'contact_name_required';
  if (!form.Phone1.trim()) return 'contact_phone_required';
  if (isRefused(form.Phone1)) return 'contact_phone_invalid';
  if (form.Phone2.trim() && isRefused(form.Phone2)) return 'contact_phone2_invalid';
  return undefined;
}

const FIELDS = ['Name', 'Surname', 'Phone1', 'Phone2', 'Email'] as const;

/** What the user has changed since the form was opened. A phone number that only has another format does not count. */
export function changesSince(opened: ContactRecord, form: ContactRecord): ContactChanges {
  const isChanged = (field: (typeof FIELDS)[number]) =>
    form[field] !== opened[field] && !(field.startsWith('Phone') && arePhoneNumbersEqual(form[field], opened[field]));
  return Object.fromEntries(FIELDS.filter(isChanged).map((field) => [field, form[field]]));
}
