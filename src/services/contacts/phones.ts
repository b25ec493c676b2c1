import { isValidPhoneNumber, type PhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js';
import { formatPhoneNumber } from '@/core/text';

/** The country of a number that is written without its code. */
const DEFAULT_COUNTRY = 'TR';
const SUBSCRIBER_DIGITS = 7;
const MAX_CACHE_SIZE = 1000;

const parsed = new Map<string, PhoneNumber | undefined>();

/** Parsing is slow on a phone, and an address book has thousands of numbers. The rules below parse only when they must. */
function parsePhoneWithCache(phone: string): PhoneNumber | undefined {
  if (!parsed.has(phone)) {
    if (parsed.size > MAX_CACHE_SIZE) parsed.clear();
    parsed.set(phone, parsePhoneNumberFromString(phone, DEFAULT_COUNTRY));
  }
  return parsed.get(phone);
}

/** The digits without country code and trunk prefix; of a text that is no number, what is left without punctuation. */
function normalizePhone(phone: string): string {
  return parsePhoneWithCache(phone)?.nationalNumber ?? formatPhoneNumber(phone).replaceAll('+', '');
}

/** Long enough whatever prefixes it turns out to have. */
const PLAINLY_LONG = /^(\+\d{11,}|0?[1-9]\d{9,})$/;

/** False for short codes, such as the voicemail's. */
export function isSubscriberNumber(phone: string): boolean {
  return PLAINLY_LONG.test(phone) || normalizePhone(phone).length >= SUBSCRIBER_DIGITS;
}

const lastDigitsOf = (phone: string) => /^\+?\d*(\d{4})$/.exec(formatPhoneNumber(phone))?.[1];

/** Numbers that can't both be parsed are taken to be the same when their last seven digits are. */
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

export function isPhoneNumberValid(phone: string): boolean {
  return isValidPhoneNumber(phone, DEFAULT_COUNTRY);
}
