import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { availabilityList } from '@/core/options';
import { useWrite } from '@/core/requests';
import { saveAvailability } from '../api';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useLeave } from '../parts/useLeave';

export function Availability() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin, userIsAvailable, reloadUser } = useUserContext();
  const leave = useLeave();
  const { run } = useWrite('supersedes');

  function choose({ value }: { value: boolean }) {
    if (!isLogin) return leave();
    void run(() => saveAvailability(value).then(() => reloadUser()), {
      logLine: 'Error updating availability:',
      failureMessage: t.locale.error,
      onDone: leave,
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
