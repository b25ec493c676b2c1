import { useLanguageContext, useUserContext } from '@/contexts';
import { languageList } from '@/core/options';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { languageChanges, spokenLanguagesOf } from './sections';
import { useSection } from './useSection';

export function SpokenLanguages() {
  const { t } = useLanguageContext();
  const { user } = useUserContext();
  const { edits, enter } = useSection({
    form: 'spokenLanguages',
    changes: languageChanges,
    logLine: 'Error saving spoken languages (Network/HTTP):',
  });
  const chosen = spokenLanguagesOf(user?.information.profile, edits);

  return (
    <SettingsPage title={t.locale.spoken_language} intro={t.locale.spoken_languages_intro}>
      <OptionList
        isMultiple
        options={languageList}
        isChosen={({ value }) => chosen.includes(value)}
        onPress={({ value }) => enter({ [value]: !chosen.includes(value) })}
      />
    </SettingsPage>
  );
}
