import { type PropsWithChildren, useState } from 'react';
import { type LanguageOption, languageList } from '@/core/options';
import { type ControlLabels, controlLabels, files, type LanguageFile } from '@/locales';
import { createRequiredContext } from './createRequiredContext';

export interface LanguageContextValue {
  language: LanguageOption;
  setLanguage: (language: LanguageOption) => void;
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

  return (
    <LanguageContext value={{ language, setLanguage, t: files[language.value], labels: controlLabels[language.value] }}>
      {children}
    </LanguageContext>
  );
}
