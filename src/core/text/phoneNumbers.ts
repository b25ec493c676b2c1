import {
  type CountryCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js';
import type { LanguageOption } from '../options';
import { Countries } from '../reference';

type Missing = null | undefined;
type Language = Pick<LanguageOption, 'countryId'> | Missing;

const regions = new Map<number | Missing, CountryCode>([
  [Countries.Turkey, 'TR'],
  [Countries.Spain, 'ES'],
  [Countries.Portugal, 'PT'],
]);

/**
 * The region to assume for a number without a "+" code: `region` if it is given, otherwise the language's country.
 * English has no country. In English and without a `region`, only numbers with a "+" code can be read.
 */
function defaultRegion(region: string | Missing, language: Language): CountryCode | undefined {
  if (!region) return regions.get(language?.countryId);
  return isSupportedCountry(region) ? region : undefined;
}

/** Checks only the number's length, not whether the number is assigned. */
export function isValidPhoneNumber(number: string | Missing, region?: string | Missing, language?: Language): boolean {
  return number ? validatePhoneNumberLength(number, defaultRegion(region, language)) === undefined : false;
}

/** The international format, such as "+90 532 123 45 67". A number that cannot be read comes back as it was. */
export function parsePhoneNumber<Input extends string | Missing>(
  number: Input,
  region?: string | Missing,
  language?: Language,
): string | Input {
  return (
    (number && parsePhoneNumberFromString(number, defaultRegion(region, language))?.formatInternational()) || number
  );
}

export function parsePhoneNumberByCountry<Input extends string | Missing>(number: Input, country: number | Missing) {
  return parsePhoneNumber(number, regions.get(country));
}

/** Removes brackets, white space, hyphens and the invisible marks that a copied number may contain. */
export const formatPhoneNumber = (text: string) => text.replace(/[()\s\p{Cf}-]/gu, '');
