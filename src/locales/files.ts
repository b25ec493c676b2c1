import { enLocale } from './en';
import { esLocale } from './es';
import { Languages } from './languages';
import { ptLocale } from './pt';
import { trLocale } from './tr';
import type { LanguageFile, LocaleTexts } from './types';

/** A dictionary is not evaluated until its texts are read. */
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
