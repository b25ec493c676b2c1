import type { SelectOption } from '@/core/options';
import { ContactType, type ReceivedContact } from '@/core/records/contact';
import type { LanguageFile, TextKey } from '@/locales';
import { getNameOrPhone } from './records';

type Types = readonly number[] | null | undefined;

export type ContactTypeOption = SelectOption<ContactType> & { color: string };

const NO_TYPE_COLOR = '#607D8B';

const contactTypes: [ContactType, label: TextKey, color: string][] = [
  [ContactType.Buyer, 'buyer_customer', '#4CAF50'],
  [ContactType.Seller, 'seller_customer', '#2196F3'],
  [ContactType.Related, 'related_customer', NO_TYPE_COLOR],
  [ContactType.Consultant, 'consultant', '#9C27B0'],
  [ContactType.BusinessPartner, 'business_partner', '#F44336'],
  [ContactType.Other, 'Diğer', '#FF9800'],
];

export function contactTypeOptions(t: LanguageFile): ContactTypeOption[] {
  return contactTypes.map(([value, key, color]) => ({ value, label: t.locale[key], color, icon: 'circle-fill' }));
}

/** The options for a contact's types, in the order of `contactTypeOptions`. */
export function typeOptionsOf(types: Types, t: LanguageFile): ContactTypeOption[] {
  return contactTypeOptions(t).filter(({ value }) => types?.includes(value));
}

/** Looks only at the first type, and returns `undefined` if that is missing or unknown to the app. */
export function getContactTypeInfo(types: Types, t: LanguageFile): ContactTypeOption | undefined {
  return contactTypeOptions(t).find(({ value }) => value === types?.[0]);
}

export function getContactTypeBadgeColor(types: Types, t: LanguageFile): string {
  return getContactTypeInfo(types, t)?.color ?? NO_TYPE_COLOR;
}

/** How the card of a property or an alert names a linked contact: "B | Ahmet Demir", with the initial of its type. */
export function contactBadgeText(contact: ReceivedContact, t: LanguageFile): string {
  const name = getNameOrPhone(contact);
  const type = getContactTypeInfo(contact.Types, t);
  return type ? `${type.label.charAt(0).toUpperCase()} | ${name}` : name;
}
