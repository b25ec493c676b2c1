import { useState } from 'react';
import { Note, Switch, useSavedSwitch } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { UserInformation } from '@/core/records/user';
import { SettingRow } from '../parts/SettingRow';
import { PasswordModal } from './PasswordModal';
import type { SaveAccount } from './useAccountSave';
import { usePasswordLink } from './usePasswordLink';

interface SecuritySectionProps {
  information: UserInformation;
  saveAccount: SaveAccount;
  isEmailProven: boolean;
  isSigningOut: boolean;
}

/** Two-step sign-in and the password. Both belong to the e-mail address, so they wait for a proven one. */
export function SecuritySection({ information, saveAccount, isEmailProven, isSigningOut }: SecuritySectionProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const sendPassword = usePasswordLink(information.email ?? '');
  const [isPasswordShown, setIsPasswordShown] = useState(false);

  const isEnabled = Boolean(information.email) && isEmailProven;
  const hasPassword = Boolean(information.email && information.recommendedFieldsToFill?.hasPassword);
  const twoStep = useSavedSwitch({
    initialValue: Boolean(information.twoFactorEnabled),
    // This request leaves the user type out.
    save: (twoFactorEnabled) => saveAccount(() => ({ twoFactorEnabled, userType: undefined })),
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
        value={twoStep.value}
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
