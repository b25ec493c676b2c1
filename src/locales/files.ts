import { enLocale } from './en';
import { esLocale } from './es';
import { Languages } from './languages';
import { ptLocale } from './pt';
import { trLocale } from './tr';
import type { LanguageFile, LocaleTexts } from './types';

/** Returns the texts through a getter, so that Metro does not evaluate a dictionary's file before a text is read. */
const fileOf = (dictionary: () => LocaleTexts): LanguageFile => ({
  get locale() {
    return dictionary();
  },
});

export const files: Readonly<Record<Languages, LanguageFile>> = {
  [Languages.Tr]: fileOf(() => trLocale),
  [Languages.En]: fileOf(() => enLocale),
  [Languages.Es]: fileOf(() => esLocale),
  [Languages.Pt]: fileOf(() => ptLocale),
};
