import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Divider, Icon, NameInput, Note, Text, TouchableOpacity, useSaveOnLeave, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { descriptionList } from '@/core/options';
import type { UserInformation } from '@/core/records/user';
import { attempt } from '@/core/requests';
import { EmailInput, PhoneInput } from '@/features/auth';
import { SettingRow } from '../parts/SettingRow';
import { SettingsPage } from '../parts/SettingsPage';
import { type AccountEdits, accountChanges, accountFields, savableEdits, saveAccount } from './accountChanges';
import { mentions } from './mentions';
import { SecuritySection } from './SecuritySection';
import { useAccountExit } from './useAccountExit';

export function Account() {
  const { t } = useLanguageContext();
  const { user } = useUserContext();

  return user ? <AccountForm information={user.information} /> : <SettingsPage title={t.locale.account} />;
}

function AccountForm({ information }: { information: UserInformation }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { fingerPrint, userEdits, editUser, saveEdits } = useUserContext();
  const [isPhoneValid, setIsPhoneValid] = useState(false);
  const [isPhoneVerified, setIsPhoneVerified] = useState(false);
  const [isEmailValid, setIsEmailValid] = useState(false);
  const [isEmailVerified, setIsEmailVerified] = useState(false);
  const isEmailProven = isEmailValid && isEmailVerified;
  const isPhoneProven = isPhoneValid && isPhoneVerified;
  const { profile } = information;
  const { locale } = t;
  const typed = userEdits.account;
  const fields = accountFields(information, typed);
  const enter = (edits: AccountEdits) => editUser('account', edits);

  /** The field also calls this with the number that it was opened with. That is no edit. */
  function enterPhone(phoneNumber: string) {
    if (phoneNumber !== fields.phoneNumber) enter({ phoneNumber });
  }

  function refusalText(error: unknown) {
    if (mentions(error, 'phone number without confirming')) return locale.phone_number_without_email;
    return mentions(error, 'email address without confirming') ? locale.email_without_phone_number : locale.error;
  }

  async function save(options?: { isInterrupted: boolean }) {
    const edits = savableEdits(typed, { isEmailProven, isPhoneProven }, options);
    async function send(stored: UserInformation) {
      const changes = accountChanges(stored, edits);
      return changes && saveAccount(stored, changes, fingerPrint);
    }
    const report = { logLine: 'Error in backAction put:', failureMessage: refusalText };
    await attempt(() => saveEdits('account', send, edits), report);
  }

  // Drops a new e-mail address or phone number when the form closes, unless the user has proven that it is theirs.
  const forgetUnproven = useEffectEvent(() =>
    enter({
      email: isEmailProven ? typed.email : undefined,
      phoneNumber: isPhoneProven ? typed.phoneNumber : undefined,
    }),
  );
  useEffect(() => () => forgetUnproven(), []);

  const { onExit, onDelete, isSigningOut, isDeleting } = useAccountExit(save);
  useSaveOnLeave(save, () => save({ isInterrupted: true }));

  return (
    <SettingsPage keyboard title={locale.account}>
      <NameInput
        isRequired
        label={locale.p_label_name}
        iconRight="profile"
        value={fields.name}
        onChangeText={(name) => enter({ name })}
        editable={!profile.name && !isSigningOut}
      />
      <NameInput
        isRequired
        label={locale.p_label_username}
        iconRight="profile"
        value={fields.surName}
        onChangeText={(surName) => enter({ surName })}
        editable={!profile.surName && !isSigningOut}
      />
      <PhoneInput
        label={locale.agent_phone}
        isRequired={!information.email}
        phone={fields.phoneNumber}
        setPhone={enterPhone}
        setIsValidPhone={setIsPhoneValid}
        onVerified={setIsPhoneVerified}
        editable={!isSigningOut}
      />
      {!information.email && <Note>{locale.ask_email_any}</Note>}
      <EmailInput
        label={locale.forgot_pwd_placeholder}
        isRequired={!information.phoneNumber}
        email={fields.email}
        ownEmail={information.email ?? ''}
        setEmail={(email) => enter({ email })}
        setIsValidEmail={setIsEmailValid}
        onVerified={setIsEmailVerified}
        editable={!isSigningOut}
      />
      <Divider />
      <UserTypes value={fields.userType} onChange={(userType) => enter({ userType })} />
      <Divider />
      <SecuritySection information={information} isEmailProven={isEmailProven} isSigningOut={isSigningOut} />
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
