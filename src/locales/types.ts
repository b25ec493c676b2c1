import type { enLocale } from './en';

/** English defines the key set; the other languages are checked against it. */
export type TextKey = keyof typeof enLocale;

export type LocaleTexts = Readonly<Record<TextKey, string>>;

export interface LanguageFile {
  readonly locale: LocaleTexts;
}
