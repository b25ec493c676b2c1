import { useLanguageContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import { languageList } from '@/core/options';
import { useWrite } from '@/core/requests';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useDisplayChoices } from './useDisplayChoices';

export function Languages() {
  const { t, language } = useLanguageContext();
  const { setAfterLanguage } = useDisplayChoices();
  const close = useCloseScreen();
  const { run } = useWrite('supersedes');

  return (
    <SettingsPage title={t.locale.localization}>
      <OptionList
        options={languageList}
        isChosen={({ value }) => value === language.value}
        onPress={(option) => void run(() => setAfterLanguage(option), { leadOn: (stands) => stands && close() })}
      />
    </SettingsPage>
  );
}
