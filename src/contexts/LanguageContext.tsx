import { type PropsWithChildren, useState } from 'react';
import { type LanguageOption, languageList } from '@/core/options';
import { useStableHandler } from '@/core/requests';
import { type ControlLabels, controlLabels, files, type LanguageFile } from '@/locales';
import { createRequiredContext } from './createRequiredContext';
import { type Choose, createSavedChoice } from './savedChoice';

export interface LanguageContextValue {
  language: LanguageOption;
  setLanguage: (language: LanguageOption) => void;
  /** To be called when the user chooses a language. */
  chooseLanguage: Choose<LanguageOption>;
  t: LanguageFile;
  labels: ControlLabels;
}

const [LanguageContext, useLanguageContext] = createRequiredContext<LanguageContextValue>(
  'useLanguageContext',
  'LanguageContextProvider',
);

export { useLanguageContext };

export function LanguageProvider({ children }: PropsWithChildren) {
  const [language, setLanguage] = useState<LanguageOption>(languageList[0]);
  const shownLanguage = useStableHandler(() => language);
  const [chooseLanguage] = useState(() => createSavedChoice(shownLanguage, setLanguage));
  const texts = { t: files[language.value], labels: controlLabels[language.value] };

  return <LanguageContext value={{ language, setLanguage, chooseLanguage, ...texts }}>{children}</LanguageContext>;
}
