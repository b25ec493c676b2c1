import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Divider, Icon, Note, Text, TextInput, TouchableOpacity, useSaveOnLeave, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { withDeadline } from '@/core/http';
import { descriptionList } from '@/core/options';
import type { UserInformation } from '@/core/records/user';
import { attempt } from '@/core/requests';
import { toTitleCase } from '@/core/text';
import { EmailInput, PhoneInput } from '@/features/auth';
import { SettingRow } from '../parts/SettingRow';
import { SettingsPage } from '../parts/SettingsPage';
import { accountChanges } from './accountChanges';
import { mentions } from './mentions';
import { SecuritySection } from './SecuritySection';
import { useAccountExit } from './useAccountExit';
import { useAccountSave } from './useAccountSave';

export function Account() {
  const { t } = useLanguageContext();
  const { user } = useUserContext();

  return user ? <AccountForm information={user.information} /> : <SettingsPage title={t.locale.account} />;
}

function AccountForm({ information }: { information: UserInformation }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const saveAccount = useAccountSave(information);
  const { profile } = information;
  const { locale } = t;
  const [name, setName] = useState(profile.name ?? '');
  const [surName, setSurName] = useState(profile.surName ?? '');
  const [userType, setUserType] = useState(profile.userType ?? undefined);
  const [phone, setPhone] = useState(information.phoneNumber ?? '');
  const [email, setEmail] = useState(information.email ?? '');
  const [isPhoneValid, setIsPhoneValid] = useState(false);
  const [isPhoneVerified, setIsPhoneVerified] = useState(false);
  const [isEmailValid, setIsEmailValid] = useState(false);
  const [isEmailVerified, setIsEmailVerified] = useState(false);
  const isEmailProven = isEmailValid && isEmailVerified;

  function refusalText(error: unknown) {
    if (mentions(error, 'phone number without confirming')) return locale.phone_number_without_email;
    return mentions(error, 'email address without confirming') ? locale.email_without_phone_number : locale.error;
  }

  async function backAction({ reloadsUser, isInterrupted }: { reloadsUser?: boolean; isInterrupted?: boolean } = {}) {
    const isPhoneProven = isPhoneValid && isPhoneVerified;
    const fields = { name, surName, userType, email, phone, isEmailProven, isPhoneProven };
    const save = attempt(
      () => saveAccount((stored) => accountChanges(stored, fields, { isInterrupted }), { reloadsUser }),
      { logLine: 'Error in backAction put:', failureMessage: refusalText },
    );
    // Leaving and signing out wait for the save, but not for good. It goes on, and still tells of its failure.
    await withDeadline(save).catch(() => {});
  }

  const { onExit, onDelete, isSigningOut, isDeleting } = useAccountExit(() => backAction({ reloadsUser: false }));
  useSaveOnLeave(() => backAction(), { onInactive: () => backAction({ isInterrupted: true }) });

  return (
    <SettingsPage keyboard title={locale.account} callback={() => backAction()}>
      <TextInput
        isRequired
        label={locale.p_label_name}
        iconRight="profile"
        value={name}
        onChangeText={(text) => setName(toTitleCase(text))}
        editable={!profile.name && !isSigningOut}
      />
      <TextInput
        isRequired
        label={locale.p_label_username}
        iconRight="profile"
        value={surName}
        onChangeText={(text) => setSurName(toTitleCase(text))}
        editable={!profile.surName && !isSigningOut}
      />
      <PhoneInput
        label={locale.agent_phone}
        isRequired={!information.email}
        phone={phone}
        setPhone={setPhone}
        setIsValidPhone={setIsPhoneValid}
        onVerified={setIsPhoneVerified}
        editable={!isSigningOut}
      />
      {!information.email && <Note>{locale.ask_email_any}</Note>}
      <EmailInput
        label={locale.forgot_pwd_placeholder}
        isRequired={!information.phoneNumber}
        email={email}
        setEmail={setEmail}
        setIsValidEmail={setIsEmailValid}
        onVerified={setIsEmailVerified}
        editable={!isSigningOut}
      />
      <Divider />
      <UserTypes value={userType} onChange={setUserType} />
      <Divider />
      <SecuritySection
        information={information}
        saveAccount={saveAccount}
        isEmailProven={isEmailProven}
        isSigningOut={isSigningOut}
      />
      <SettingRow name={locale.deleteAccount} icon="trash" isBusy={isDeleting} onPress={onDelete} />
      <Divider />
      <TouchableOpacity
        aria-label={locale.n_signout}
        disabled={isSigningOut}
        onPress={onExit}
        style={[styles.row, styles.signOut]}
      >
        {isSigningOut && <ActivityIndicator size="small" color={colors.tavorinRed} />}
        <Text type="label" color={colors.tavorinRed}>
          {locale.n_signout}
        </Text>
      </TouchableOpacity>
    </SettingsPage>
  );
}

function UserTypes({ value, onChange }: { value: number | undefined; onChange: (userType: number) => void }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View role="radiogroup" aria-label={t.locale.p_label_tellUs} style={styles.types}>
      <Text type="label">{t.locale.p_label_tellUs}</Text>
      {descriptionList(t).map((option) => (
        <TouchableOpacity
          key={option.value}
          role="radio"
          aria-label={option.label}
          aria-checked={option.value === value}
          onPress={() => onChange(option.value)}
          style={styles.row}
        >
          <View borderColor={colors.textLight} style={styles.radio}>
            {option.value === value && <Icon name="circle-fill" size={12} color={colors.tavorinRed} />}
          </View>
          <Text numberOfLines={1} style={styles.typeName}>
            {option.label}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  signOut: { justifyContent: 'center', paddingVertical: 6 },
  types: { gap: 16 },
  typeName: { flex: 1 },
  radio: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 11 },
});
