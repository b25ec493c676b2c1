import { useLanguageContext, useUserContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import { currencyList } from '@/core/options';
import { useWrite } from '@/core/requests';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useDisplayChoices } from './useDisplayChoices';

export function Currency() {
  const { t } = useLanguageContext();
  const { currency } = useUserContext();
  const { setAfterCurrency } = useDisplayChoices();
  const close = useCloseScreen();
  const { run } = useWrite('supersedes');

  return (
    <SettingsPage title={t.locale.currency}>
      <OptionList
        options={currencyList}
        isChosen={({ value }) => value === currency?.value}
        onPress={(option) => void run(() => setAfterCurrency(option), { leadOn: (stands) => stands && close() })}
      />
    </SettingsPage>
  );
}
