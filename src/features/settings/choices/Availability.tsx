import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { availabilityList } from '@/core/options';
import { saveAvailability } from '../api';
import { attempt } from '../attempt';
import { OptionList } from '../parts/OptionList';
import { SettingsPage } from '../parts/SettingsPage';
import { useLeave } from '../parts/useLeave';

export function Availability() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin, userIsAvailable, setUser } = useUserContext();
  const leave = useLeave();

  async function choose({ value }: { value: boolean }) {
    if (isLogin) {
      if (!(await attempt(saveAvailability(value), 'Error updating availability:', t.locale.error))) return;
      await updateUser(setUser);
    }
    leave();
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
