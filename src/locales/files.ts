import { enLocale } from './en';
import { esLocale } from './es';
import { Languages } from './languages';
import { ptLocale } from './pt';
import { trLocale } from './tr';
import type { LanguageFile } from './types';

export const files: Readonly<Record<Languages, LanguageFile>> = {
  [Languages.Tr]: { locale: trLocale },
  [Languages.En]: { locale: enLocale },
  [Languages.Es]: { locale: esLocale },
  [Languages.Pt]: { locale: ptLocale },
};
