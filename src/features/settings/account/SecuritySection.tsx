import { useState } from 'react';
import { Note, Switch, useSavedSwitch } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import type { UserInformation } from '@/core/records/user';
import { SettingRow } from '../parts/SettingRow';
import { saveAccount } from './accountChanges';
import { PasswordModal } from './PasswordModal';
import { usePasswordLink } from './usePasswordLink';

interface SecuritySectionProps {
  information: UserInformation;
  isEmailProven: boolean;
  isSigningOut: boolean;
}

/** Two-step sign-in and the password. Both need the e-mail address, so they are disabled until it has been proven. */
export function SecuritySection({ information, isEmailProven, isSigningOut }: SecuritySectionProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { changeUser, fingerPrint } = useUserContext();
  const sendPassword = usePasswordLink(information.email ?? '');
  const [passwordSheet, setPasswordSheet] = useState({ isShown: false, showing: 0 });

  const isEnabled = Boolean(information.email) && isEmailProven;
  const hasPassword = Boolean(information.email && information.recommendedFieldsToFill?.hasPassword);
  const twoStep = useSavedSwitch({
    value: Boolean(information.twoFactorEnabled),
    // This request must not contain the user type.
    save: (twoFactorEnabled) =>
      changeUser((stored) => saveAccount(stored, { twoFactorEnabled, userType: undefined }, fingerPrint)),
    logLine: 'Error enabling/disabling 2FA:',
    failureMessage: t.locale.error,
  });

  const openPasswordSheet = () => setPasswordSheet(({ showing }) => ({ isShown: true, showing: showing + 1 }));
  const closePasswordSheet = () => setPasswordSheet(({ showing }) => ({ isShown: false, showing }));

  function forgotPassword() {
    closePasswordSheet();
    sendPassword('reset');
  }

  return (
    <>
      <Switch
        label={t.locale.p_2fa}
        labelColor={isEnabled ? undefined : colors.textLight}
        description={t.locale.what_is_2fa}
        value={twoStep.value}
        onValueChange={twoStep.change}
        disabled={twoStep.isSaving}
        isUnavailable={!isEnabled}
      />
      <SettingRow
        name={hasPassword ? t.locale.p_changePwd : t.locale.p_createPwd}
        icon="lock1"
        disabled={!isEnabled}
        onPress={() => (hasPassword ? openPasswordSheet() : sendPassword('create'))}
      />
      {!hasPassword && (
        <Note>{information.email ? t.locale.first_create_password : t.locale.password_creation_email_required}</Note>
      )}
      <PasswordModal
        key={passwordSheet.showing}
        visible={passwordSheet.isShown}
        onClose={closePasswordSheet}
        onForgot={forgotPassword}
        isSigningOut={isSigningOut}
      />
    </>
  );
}
