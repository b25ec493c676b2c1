import type { LanguageFile, TextKey } from './types';

/** Own keys only: a value such as "constructor" must not reach the object's prototype. */
function isTextKey(t: LanguageFile, value: string): value is TextKey {
  return Object.hasOwn(t.locale, value);
}

/**
 * Translates a value that is also a key of the dictionary, such as a label that the service sends in Turkish.
 * If the dictionary has no text for the value, returns the fallback, which is the value itself by default.
 */
export function lookupText(t: LanguageFile, value: string, fallback: string = value): string {
  return (isTextKey(t, value) && t.locale[value]) || fallback;
}
