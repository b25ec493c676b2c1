import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type TextInput as NativeInput } from 'react-native';
import { Button, CheckBox, Divider, DONT_GO_BACK, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext, useUserContext } from '@/contexts';
import { useCloseScreen } from '@/core/navigation';
import type { UserInformation } from '@/core/records/user';
import { useWrite } from '@/core/requests';
import { LegalNotice } from '../consent/LegalNotice';
import { EmailInput } from '../fields/EmailInput';
import { PhoneInput } from '../fields/PhoneInput';
import { FormBox } from '../layout/FormBox';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { AgentContactConsent, NameFields, UserTypeFields } from '../profile/ProfileFields';
import { useFields } from '../useFields';
import { accountCompletionRequest, type CompletionForm, canComplete, completionFormOf } from './accountCompletion';
import { saveCompletedAccount } from './api';
import { useSignOutQuestion } from './useSignOutQuestion';

/** Asks for what an account still lacks. The only ways out are to complete it and to sign out. */
export function CompleteAccount() {
  const { user } = useUserContext();
  // Keeps the account as it was when the form opened. Otherwise the e-mail and phone fields would disappear after the
  // account is saved, while the form is still sliding away.
  const [information] = useState(user?.information);
  const close = useEffectEvent(useCloseScreen());

  useEffect(() => {
    if (!user) close();
  }, [user]);

  return information && <CompletionPage information={information} />;
}

function CompletionPage({ information }: { information: UserInformation }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { changeUser, fingerPrint } = useUserContext();
  const { country, city } = useMapContext();
  const close = useCloseScreen();
  const { isBusy: isSaving, run } = useWrite();
  const logout = useSignOutQuestion(isSaving);
  const [entered, change] = useFields<Partial<CompletionForm>>({});
  const emailField = useRef<NativeInput>(null);
  const phoneField = useRef<NativeInput>(null);

  const asksEmail = !information.email;
  const asksPhone = !information.phoneNumber;
  const form = { ...completionFormOf(information), ...entered };
  const profile = { answers: form, onChange: change, disabled: isSaving };

  async function send(stored: UserInformation) {
    const latest = { ...completionFormOf(stored), ...entered };
    const request = accountCompletionRequest(latest, stored, { country, city, visitorId: fingerPrint });
    await saveCompletedAccount(request);
    const { email, phoneNumber, permissions, profile } = request;
    return { email, phoneNumber, permissions, profile };
  }

  function onComplete() {
    void run(() => changeUser(send, { readsFirst: true }), {
      logLine: 'Error completing account:',
      failureMessage: t.locale.error,
      onDone: close,
    });
  }

  function onBack() {
    logout();
    return DONT_GO_BACK;
  }

  function focusAfterName() {
    const next = emailField.current ?? phoneField.current;
    if (next) next.focus();
    else Keyboard.dismiss();
  }

  return (
    <FormPage title={t.locale.welcome} hasWatermark callback={onBack}>
      <View style={[loginStyles.column, sharedStyles.gap5]}>
        <Text type="h1" role="heading">
          {t.locale.rg_before_starting}
        </Text>
        <Text type="p1">{t.locale.rg_before_starting2}</Text>
      </View>
      <FormBox>
        <NameFields {...profile} onNext={focusAfterName} />
        {(asksEmail || asksPhone) && <Divider />}
        {asksEmail && !asksPhone && (
          <Text size={13} color={colors.textLight}>
            {t.locale.ask_email_any}
          </Text>
        )}
        {asksEmail && (
          <EmailInput
            innerRef={emailField}
            email={form.email}
            setEmail={(email) => change({ email })}
            setIsValidEmail={(isValidEmail) => change({ isValidEmail })}
            onVerified={(isEmailConfirmed) => change({ isEmailConfirmed })}
            placeholder={t.locale.forgot_pwd_placeholder}
            editable={!isSaving}
            innerReturnKeyType={asksPhone ? 'next' : undefined}
            innerSubmitEditing={() => phoneField.current?.focus()}
          />
        )}
        {asksPhone && (
          <PhoneInput
            innerRef={phoneField}
            phone={form.phone}
            // The field reports an empty text when it opens. If the form kept that, saving would delete a number that
            // the user has since added on another device.
            setPhone={(phone) => phone !== form.phone && change({ phone })}
            setIsValidPhone={(isValidPhone) => change({ isValidPhone })}
            onVerified={(isPhoneConfirmed) => change({ isPhoneConfirmed })}
            placeholder={t.locale.rg_telephone}
            editable={!isSaving}
          />
        )}
        <Divider />
        <UserTypeFields {...profile} />
        <View style={[sharedStyles.gap15, sharedStyles.paddingVertical10]}>
          <AgentContactConsent {...profile} />
          {(!asksEmail || (form.email !== '' && form.isEmailConfirmed)) && (
            <CheckBox
              label={t.locale.p_email}
              disabled={isSaving}
              state={form.allowsEmails}
              stateFunc={(allowsEmails) => change({ allowsEmails })}
            />
          )}
          {(!asksPhone || (form.phone !== '' && form.isPhoneConfirmed)) && (
            <CheckBox
              label={t.locale.p_email2}
              disabled={isSaving}
              state={form.allowsSms}
              stateFunc={(allowsSms) => change({ allowsSms })}
            />
          )}
          <LegalNotice size={13} />
        </View>
        <Button variant="primary" isLoading={isSaving} disabled={!canComplete(form, information)} onPress={onComplete}>
          {t.locale.new_pwd_btn}
        </Button>
      </FormBox>
    </FormPage>
  );
}
