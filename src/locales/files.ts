import { enLocale } from './en';
import { Languages } from './languages';
import type { LanguageFile } from './types';

export const files: Readonly<Record<Languages, LanguageFile>> = {
  [Languages.Tr]: { locale: enLocale },
  [Languages.En]: { locale: enLocale },
  [Languages.Es]: { locale: enLocale },
  [Languages.Pt]: { locale: enLocale },
};
