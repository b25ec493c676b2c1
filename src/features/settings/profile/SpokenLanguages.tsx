import { useState } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { languageList } from '@/core/options';
import { Languages } from '@/locales';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useSectionSave } from './useSectionSave';

export function SpokenLanguages() {
  const { t } = useLanguageContext();
  const stored = useUserContext().user?.information.profile.SpokenLanguages ?? [];
  const [chosen, setChosen] = useState(stored);

  const { handleBackPress } = useSectionSave({
    draft: () => Object.values(Languages).filter((value) => chosen.includes(value)),
    changes(spoken, saved) {
      const hasSpokenLanguageChanges = spoken.join() !== (saved.SpokenLanguages ?? []).join();
      return hasSpokenLanguageChanges ? { SpokenLanguages: spoken } : undefined;
    },
    logLine: 'Error saving spoken languages (Network/HTTP):',
  });

  function toggle({ value }: { value: number }) {
    setChosen(chosen.includes(value) ? chosen.filter((other) => other !== value) : [...chosen, value]);
  }

  return (
    <SettingsPage title={t.locale.spoken_language} intro={t.locale.spoken_languages_intro} callback={handleBackPress}>
      <OptionList isMultiple options={languageList} isChosen={({ value }) => chosen.includes(value)} onPress={toggle} />
    </SettingsPage>
  );
}
