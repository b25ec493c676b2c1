/*
 * Collects a new user's details in one form object and creates the account, with the provider
 * cards above as the other way in. The fields write their values, and in part their validity, into
 * `form`, and `canRegister` enables the button from that object alone. `onRegister` then runs
 * `register` on the attempt shared with the cards, and success replaces this screen with
 * `Activation`.
 */
import { useRef } from 'react';
import { Keyboard, type TextInput as NativeInput } from 'react-native';
import { Button, Divider, sharedStyles, View } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { useReplaceScreen } from '@/core/navigation';
import { useWrite } from '@/core/requests';
import { LegalAcceptances } from '../consent/LegalAcceptances';
import { EmailInput } from '../fields/EmailInput';
import { PhoneInput } from '../fields/PhoneInput';
import { FormBox } from '../layout/FormBox';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { OrDivider } from '../layout/OrDivider';
import { PasswordInput } from '../password/PasswordInput';
import { PasswordRuleList } from '../password/PasswordRuleList';
import { AgentContactConsent, NameFields, UserTypeFields } from '../profile/ProfileFields';
import { SSOLogin } from '../providers/SSOLogin';
import type { SignInAttempt } from '../providers/useProviderSignIn';
import { useFields } from '../useFields';
import { createAccount } from './api';
import { canRegister, emptySignUpForm, registrationFailureText, registrationRequest } from './registration';
import { reportSignUp } from './reportSignUp';

export function Register() {
  const { t, language } = useLanguageContext();
  const { fingerPrint } = useUserContext();
  const replaceScreen = useReplaceScreen();
  const attempt: SignInAttempt = useWrite();
  // The fields pass `change` only the keys that they own. `EmailInput` and `PhoneInput` report
  // their validity separately from the text, and the form trusts these flags, unlike `Login`,
  // which checks the entries itself.
  const [form, change] = useFields(emptySignUpForm);
  // These refs chain the keyboard's "next" key from the names through e-mail, phone and password
  // to the confirmation. A field added in between needs its own ref, and the field before it must
  // point there.
  const emailField = useRef<NativeInput>(null);
  const phoneField = useRef<NativeInput>(null);
  const passwordField = useRef<NativeInput>(null);
  const confirmationField = useRef<NativeInput>(null);

  const { isBusy } = attempt;
  // Spread into `NameFields`, `UserTypeFields` and `AgentContactConsent`, so all three work on the
  // same form. The whole `form` fits as `answers`, because `SignUpForm` extends `ProfileAnswers`.
  const profile = { answers: form, onChange: change, disabled: isBusy };
  // Shared by both password fields. `new-password` tells the system's autofill that a password is
  // being chosen, not a stored one entered. `as const` keeps that value's literal type, which a
  // plain object would widen to `string`.
  const newPassword = { isRequired: true, editable: !isBusy, autoComplete: 'new-password' } as const;

  async function register() {
    // Has to finish before the report: if it rejects, no sign-up is reported. It sends `form` as
    // it was when the button was pressed.
    await createAccount(registrationRequest(form, language.value, fingerPrint), language);
    // Awaited, so the attempt stays busy until `reportSignUp` returns. As that never rejects, only
    // `createAccount` can make the registration fail.
    await reportSignUp(form.email);
  }

  function onRegister() {
    Keyboard.dismiss();
    void attempt.run(register, {
      name: 'form',
      logLine: 'Error during registration:',
      // The function picks a text key and `t.locale` supplies the words, so the errors are told
      // apart in one place, which `createAccount` uses as well.
      failureMessage: (error) => t.locale[registrationFailureText(error)],
      // The form is no longer needed, so it is replaced even if the user has gone on to another screen meanwhile.
      onDone: () => replaceScreen('Activation', { email: form.email }),
    });
  }

  return (
    <FormPage title={t.locale.n_register} hasWatermark>
      <SSOLogin attempt={attempt} />
      <OrDivider />
      <FormBox>
        <NameFields {...profile} onNext={() => emailField.current?.focus()} />
        <Divider />
        <EmailInput
          innerRef={emailField}
          email={form.email}
          setEmail={(email) => change({ email })}
          setIsValidEmail={(isValidEmail) => change({ isValidEmail })}
          placeholder={t.locale.forgot_pwd_placeholder}
          isRequired
          editable={!isBusy}
          innerReturnKeyType="next"
          innerSubmitEditing={() => phoneField.current?.focus()}
        />
        <PhoneInput
          innerRef={phoneField}
          phone={form.phone}
          setPhone={(phone) => change({ phone })}
          setIsValidPhone={(isValidPhone) => change({ isValidPhone })}
          placeholder={t.locale.rg_telephone}
          editable={!isBusy}
          innerReturnKeyType="next"
          innerSubmitEditing={() => passwordField.current?.focus()}
        />
        <Divider />
        <PasswordRuleList password={form.password} confirmation={form.confirmation} />
        <PasswordInput
          {...newPassword}
          innerRef={passwordField}
          value={form.password}
          onChangeText={(password) => change({ password })}
          placeholder={t.locale.new_pwd_placeholer}
          returnKeyType="next"
          onSubmitEditing={() => confirmationField.current?.focus()}
        />
        <PasswordInput
          {...newPassword}
          innerRef={confirmationField}
          value={form.confirmation}
          onChangeText={(confirmation) => change({ confirmation })}
          placeholder={t.locale.new_pwd_new_placeholder}
        />
        <Divider />
        <UserTypeFields {...profile} />
      </FormBox>
      <View style={[loginStyles.column, sharedStyles.gap20]}>
        <AgentContactConsent {...profile} />
        <LegalAcceptances
          acceptances={form.acceptances}
          onChange={(acceptances) => change({ acceptances })}
          disabled={isBusy}
        />
        <Button variant="primary" icon="edit" isLoading={isBusy} disabled={!canRegister(form)} onPress={onRegister}>
          {t.locale.rg_personal}
        </Button>
      </View>
    </FormPage>
  );
}
