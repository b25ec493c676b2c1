import { useState } from 'react';
import { Note, Switch, useSavedSwitch } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import type { UserInformation } from '@/core/records/user';
import { saveProfileInfo } from '../api';
import { SettingRow } from '../parts/SettingRow';
import { currentProfileInfo } from './accountChanges';
import { PasswordModal } from './PasswordModal';
import { usePasswordLink } from './usePasswordLink';

interface SecuritySectionProps {
  information: UserInformation;
  isEmailProven: boolean;
  isSigningOut: boolean;
}

/** Two-step sign-in and the password. Both belong to the e-mail address, so they wait for a proven one. */
export function SecuritySection({ information, isEmailProven, isSigningOut }: SecuritySectionProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { setUser, fingerPrint } = useUserContext();
  const sendPassword = usePasswordLink(information.email ?? '');
  const [isPasswordShown, setIsPasswordShown] = useState(false);

  const isEnabled = Boolean(information.email) && isEmailProven;
  const hasPassword = Boolean(information.email && information.recommendedFieldsToFill?.hasPassword);
  const twoStep = useSavedSwitch({
    initialValue: Boolean(information.twoFactorEnabled),
    save: (twoFactorEnabled) =>
      saveProfileInfo({ ...currentProfileInfo(information, fingerPrint), twoFactorEnabled }).then(() =>
        updateUser(setUser),
      ),
    logLine: 'Error enabling/disabling 2FA:',
    failureMessage: t.locale.error,
  });

  function forgotPassword() {
    setIsPasswordShown(false);
    sendPassword('reset');
  }

  return (
    <>
      <Switch
        label={t.locale.p_2fa}
        labelColor={isEnabled ? undefined : colors.textLight}
        description={t.locale.what_is_2fa}
        value={twoStep.value || !isEnabled}
        onValueChange={twoStep.change}
        disabled={twoStep.isSaving}
        isUnavailable={!isEnabled}
      />
      <SettingRow
        name={hasPassword ? t.locale.p_changePwd : t.locale.p_createPwd}
        icon="lock1"
        disabled={!isEnabled}
        onPress={() => (hasPassword ? setIsPasswordShown(true) : sendPassword('create'))}
      />
      {!hasPassword && (
        <Note>{information.email ? t.locale.first_create_password : t.locale.password_creation_email_required}</Note>
      )}
      <PasswordModal
        visible={isPasswordShown}
        onClose={() => setIsPasswordShown(false)}
        onForgot={forgotPassword}
        isSigningOut={isSigningOut}
      />
    </>
  );
}
