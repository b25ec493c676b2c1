import {
  type CountryCode,
  isPossiblePhoneNumber,
  isValidPhoneNumber,
  type PhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js';
import { formatPhoneNumber } from '@/core/text';
import { device } from '@/platform/device';

/** The country of a number that is written without its code. */
const DEFAULT_COUNTRY = 'TR';
/**
 * On a phone that is set to one of these countries, a number without a code may belong to that country. It then has
 * nine digits, while a Turkish number has ten.
 */
const OTHER_HOMES: readonly CountryCode[] = ['ES', 'PT'];
const SUBSCRIBER_DIGITS = 7;
const MAX_CACHE_SIZE = 1000;

const parsed = new Map<string, PhoneNumber | undefined>();

function parseNational(phone: string): PhoneNumber | undefined {
  const home = OTHER_HOMES.find((country) => country === device.region);
  const own = home && parsePhoneNumberFromString(phone, home);
  return own?.isValid() ? own : parsePhoneNumberFromString(phone, DEFAULT_COUNTRY);
}

/**
 * Parsing is slow on a phone, and an address book has thousands of numbers. So the results are cached, and the
 * functions below avoid parsing where they can.
 */
function parsePhoneWithCache(phone: string, country?: CountryCode): PhoneNumber | undefined {
  const key = country ? `${phone}-${country}` : phone;
  if (!parsed.has(key)) {
    if (parsed.size > MAX_CACHE_SIZE) parsed.clear();
    const inCountry = country && parsePhoneNumberFromString(phone, country);
    parsed.set(key, inCountry ?? parseNational(phone));
  }
  return parsed.get(key);
}

export const normalizePhoneSimple = (phone: string) => formatPhoneNumber(phone).replaceAll('+', '');

/** Returns the digits without country code and trunk prefix. A text that is no number only loses its punctuation. */
export function normalizePhone(phone: string): string {
  return parsePhoneWithCache(phone)?.nationalNumber ?? normalizePhoneSimple(phone);
}

export const normalizePhoneInternational = normalizePhone;
export const batchNormalizePhones = (phones: readonly string[]) => phones.map(normalizePhone);

/** Numbers this long have at least `SUBSCRIBER_DIGITS` digits even without their prefix, so they need not be parsed. */
const PLAINLY_LONG = /^(\+\d{11,}|0?[1-9]\d{9,})$/;

/** False for short codes, such as the voicemail's. */
export function isSubscriberNumber(phone: string): boolean {
  return PLAINLY_LONG.test(phone) || normalizePhone(phone).length >= SUBSCRIBER_DIGITS;
}

const lastDigitsOf = (phone: string) => /^\+?\d*(\d{4})$/.exec(formatPhoneNumber(phone))?.[1];

/** If either number can't be parsed, the two count as equal when their last seven digits are equal. */
export function arePhoneNumbersEqual(a: string, b: string): boolean {
  if (!a || !b) return false;
  if (a === b) return true;

  const [endOfA, endOfB] = [lastDigitsOf(a), lastDigitsOf(b)];
  if (endOfA && endOfB && endOfA !== endOfB) return false;

  const [first, second] = [parsePhoneWithCache(a), parsePhoneWithCache(b)];
  if (first && second) return first.number === second.number;

  const ending = normalizePhone(a).slice(-SUBSCRIBER_DIGITS);
  return ending.length === SUBSCRIBER_DIGITS && normalizePhone(b).endsWith(ending);
}

export const arePhoneNumbersSimilar = arePhoneNumbersEqual;

export function isPhoneNumberValid(phone: string, country: CountryCode = DEFAULT_COUNTRY): boolean {
  return isValidPhoneNumber(phone, country);
}

/** Checks only the number's length. */
export function isPhoneNumberPossible(phone: string, country: CountryCode = DEFAULT_COUNTRY): boolean {
  return isPossiblePhoneNumber(phone, country);
}

/** Returns the national form for a number of `country`, and the international form for any other number. */
export function formatPhoneForDisplay(phone: string, country: CountryCode = DEFAULT_COUNTRY): string {
  const number = parsePhoneWithCache(phone, country);
  return number?.format(number.country === country ? 'NATIONAL' : 'INTERNATIONAL') ?? phone;
}

export function getE164Format(phone: string, country?: CountryCode): string | undefined {
  return parsePhoneWithCache(phone, country)?.number;
}

export function getPhoneNumberCountry(phone: string, country?: CountryCode): CountryCode | undefined {
  return parsePhoneWithCache(phone, country)?.country;
}

export function isPhoneNumberFromCountry(phone: string, country: CountryCode, defaultCountry?: CountryCode): boolean {
  return getPhoneNumberCountry(phone, defaultCountry) === country;
}
