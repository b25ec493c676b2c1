import { useLanguageContext } from '@/contexts';
import { languageList } from '@/core/options';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useLeave } from '../parts/useLeave';
import { useDisplayChoices } from './useDisplayChoices';

export function Languages() {
  const { t, language } = useLanguageContext();
  const { setAfterLanguage } = useDisplayChoices();
  const leave = useLeave();

  return (
    <SettingsPage title={t.locale.localization}>
      <OptionList
        options={languageList}
        isChosen={({ value }) => value === language.value}
        onPress={async (option) => (await setAfterLanguage(option)) && leave()}
      />
    </SettingsPage>
  );
}
