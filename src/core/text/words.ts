/**
 * Gives each run of letters (and combining marks) a capital at its start, and small letters after that. The language
 * sets the rules: in Turkish the capital of "i" is "İ", and the small letter of "I" is "ı".
 */
export function toTitleCase(text: string, languageCode: string): string {
  return text.replace(/([\p{L}\p{M}])([\p{L}\p{M}]*)/gu, (_, first: string, rest: string) => {
    // Outside Turkish, "İ" in lower case is an "i" and a combining dot. It looks like an "i", but does not equal one.
    const small = rest.toLocaleLowerCase(languageCode).replaceAll('i\u0307', 'i');
    return first.toLocaleUpperCase(languageCode) + small;
  });
}

/** The endings of ordinal numbers. An ordinal agrees with its noun: "10.º día", but "10.ª planta". */
const fixedSuffixes: Record<string, Record<'day' | 'floor', string>> = {
  es: { day: '.º', floor: '.ª' },
  pt: { day: '.º', floor: '.º' },
  tr: { day: '.', floor: '.' },
};
const englishSuffixes = ['th', 'st', 'nd', 'rd'];

export function getOrdinal(number: number, noun: 'day' | 'floor', { code }: { code: string }): string {
  const isTeen = Math.trunc((number % 100) / 10) === 1;
  const suffix = code === 'en' && !isTeen ? englishSuffixes[number % 10] : fixedSuffixes[code]?.[noun];
  return `${number}${suffix ?? 'th'}`;
}

/**
 * Prepares a text for a search: ignores case, accents and outer blanks, and treats Turkish's four i's as one letter.
 */
export const foldText = (text: string) =>
  text
    .toLowerCase()
    .trim()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('ı', 'i');

/** A few random base-36 digits, good for a list's key. Two calls may return the same ones. */
export const randomString = () => (Math.random() + 1).toString(36).slice(7);

/** A random text in the form of a version 4 UUID. It can be guessed, so never use it as a secret. */
export const generateUUIDv4 = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (mark) =>
    Math.floor(mark === 'x' ? Math.random() * 16 : 8 + Math.random() * 4).toString(16),
  );
