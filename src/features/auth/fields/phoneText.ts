import type { GeoMap } from '@/core/geometry';
import type { SelectOption } from '@/core/options';
import { Countries, countryPhoneCodeList } from '@/core/reference';
import { parsePhoneNumber } from '@/core/text';
import { Languages } from '@/locales';

/** `value` is the two-letter country code, since several countries share a dial code. */
export interface DialCodeOption extends SelectOption<string> {
  dialCode: string;
  /** What the closed select shows. It has no room for the whole label. */
  shortLabel: string;
}

export const dialCodeList: readonly DialCodeOption[] = countryPhoneCodeList.map(({ flag, dial_code, name, code }) => ({
  label: `${flag} ${dial_code} ${name} (${code})`,
  value: code,
  dialCode: dial_code,
  shortLabel: `${flag} ${dial_code}`,
}));

const regionsByCountry = new Map<unknown, string>([
  [Countries.Turkey, 'TR'],
  [Countries.Spain, 'ES'],
  [Countries.Portugal, 'PT'],
]);

const regionsByLanguage: Record<Languages, string> = {
  [Languages.Tr]: 'TR',
  [Languages.En]: 'US',
  [Languages.Es]: 'ES',
  [Languages.Pt]: 'PT',
};

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/**
 * Returns the dial code of the country that the device is in, or `undefined` if `regionsByCountry` lacks that country.
 * If the country is unknown, the language decides.
 */
export function getCode(geoMap: GeoMap | null, language: Languages): DialCodeOption | undefined {
  const place = geoMap?.features?.[0];
  const region = place ? regionsByCountry.get(place.properties?.CountryId) : regionsByLanguage[language];
  return dialCodeList.find(({ value }) => value === region);
}

/** Returns the longest dial code that the number begins with. If countries share it, returns the first by label. */
export function dialCodeOf(phone: string): DialCodeOption | undefined {
  return dialCodeList
    .filter(({ dialCode }) => phone.startsWith(dialCode))
    .sort((a, b) => b.dialCode.length - a.dialCode.length || a.label.localeCompare(b.label))[0];
}

/** Returns what the field shows for a typed text. A number that was typed with a dial code keeps that code. */
export function formatTyped(typed: string, country: DialCodeOption | undefined): string {
  const needsDialCode = country && typed.length > 5 && !typed.includes('+');
  const formatted = parsePhoneNumber(needsDialCode ? country.dialCode + typed : typed, country?.value);
  return formatted === '0' ? '' : formatted;
}

interface PhoneField {
  /** What the user has typed. `text` is what the field shows for it. */
  typed: string;
  text: string;
  country: DialCodeOption | undefined;
}

/** Returns the part of the field's new text that the user has typed, without a dial code that the field has added. */
export function typedPart(next: string, { typed, text, country }: PhoneField): string {
  if (!country || typed.includes('+') || !text.includes('+')) return next;
  // The field may show a dial code with a blank in it, such as "+1 684" for "+1684".
  const code = [...country.dialCode].map((character) => `[${character}]\\s*`).join('');
  return next.replace(new RegExp(`^${code}`), '');
}
