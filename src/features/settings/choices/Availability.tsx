import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import { availabilityList } from '@/core/options';
import { useWrite } from '@/core/requests';
import { saveAvailability } from '../api';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';

export function Availability() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin, userIsAvailable, changeUser } = useUserContext();
  const close = useCloseScreen();
  const { run } = useWrite('latestLast');

  async function send(isAvailable: boolean) {
    await saveAvailability(isAvailable);
    return { notAvailableDate: isAvailable ? null : new Date().toISOString() };
  }

  function choose({ value }: { value: boolean }) {
    if (!isLogin) return close();
    void run(() => changeUser(() => send(value)), {
      logLine: 'Error updating availability:',
      failureMessage: t.locale.error,
      leadOn: close,
    });
  }

  return (
    <SettingsPage title={t.locale.availability} intro={t.locale.abailability_note}>
      <OptionList
        options={availabilityList(t)}
        isChosen={({ value }) => value === userIsAvailable}
        mark={{ icon: 'circle-fill', color: userIsAvailable ? colors.green : colors.red }}
        onPress={choose}
      />
    </SettingsPage>
  );
}
