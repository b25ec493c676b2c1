import type { LanguageFile, TextKey } from './types';

/** Own keys only: a value such as "constructor" must not reach the object's prototype. */
function isTextKey(t: LanguageFile, value: string): value is TextKey {
  return Object.hasOwn(t.locale, value);
}

/**
 * Translates a value that doubles as a key, such as a label the service sends in Turkish.
 * A value without a text gives the fallback, which is the value itself unless the caller names another.
 */
export function lookupText(t: LanguageFile, value: string, fallback: string = value): string {
  return (isTextKey(t, value) && t.locale[value]) || fallback;
}
