import { useLanguageContext, useUserContext } from '@/contexts';
import { currencyList } from '@/core/options';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useLeave } from '../parts/useLeave';
import { useDisplayChoices } from './useDisplayChoices';

export function Currency() {
  const { t } = useLanguageContext();
  const { currency } = useUserContext();
  const { setAfterCurrency } = useDisplayChoices();
  const leave = useLeave();

  return (
    <SettingsPage title={t.locale.currency}>
      <OptionList
        options={currencyList}
        isChosen={({ value }) => value === currency?.value}
        onPress={async (option) => (await setAfterCurrency(option)) && leave()}
      />
    </SettingsPage>
  );
}
