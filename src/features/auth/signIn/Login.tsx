/*
 * Shows the sign-in form in one of two modes, e-mail with password or phone number, above the
 * provider cards. A single `attempt` is shared by `useLogin` and `SSOLogin`, so `isBusy` is true
 * whichever of them has started a sign-in. `submit` only picks the handler for the current mode;
 * what follows a good answer is decided in `useLogin`. Separately, an effect watches the user's
 * state and closes the screen once it has become needless.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput as NativeInput, StyleSheet } from 'react-native';
import { Button, Icon, LateUser, sharedStyles, View } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { closeSignIn, navigate, useIsScreenCovered, useScreenParams } from '@/core/navigation';
import { useWrite } from '@/core/requests';
import { isValidPhoneNumber, validateEmail } from '@/core/text';
import { EmailInput } from '../fields/EmailInput';
import { PhoneInput } from '../fields/PhoneInput';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { OrDivider } from '../layout/OrDivider';
import { TextLink } from '../layout/TextLink';
import { PasswordInput } from '../password/PasswordInput';
import { SSOLogin } from '../providers/SSOLogin';
import type { SignInAttempt } from '../providers/useProviderSignIn';
import { useLogin } from './useLogin';
import { useLoginType } from './useLoginType';

/**
 * Only decides when the button is enabled: with a valid address, five characters leave it disabled
 * and six enable it. New passwords are checked by `meetsPasswordRules` instead.
 */
const SHORTEST_PASSWORD = 6;

export function Login() {
  const { colors, theme } = useThemeContext();
  const { t } = useLanguageContext();
  // The mode can change without a tap, when the stored mode has been read or when the service
  // answers a request for a code with 423. Nothing below may assume that it is still the mode the
  // screen opened with.
  const [loginType, setLoginType] = useLoginType(useScreenParams('Login').loginType);
  const attempt: SignInAttempt = useWrite();
  const { onLoginWithEmail, onLoginWithPhone } = useLogin(attempt);
  // The entries are kept here and not in the fields, because a change of mode unmounts the fields.
  // A user who switches to the phone and back finds the address and password still filled in.
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [phone, setPhone] = useState('');
  const passwordField = useRef<NativeInput>(null);

  const { isBusy } = attempt;
  const { isLogin } = useUserContext();
  // Without a setter, this keeps the value of the first render. For a user who was signed in when
  // the screen opened it stays true, so `isNeedless` stays false and the screen does not close at
  // once.
  const [wasLogin] = useState(isLogin);
  const isCovered = useIsScreenCovered();
  // If the user turns out to be signed in already, because their record was read only after this screen had opened, the
  // screen closes. It stays open while a new sign-in is being sent, and while another screen covers it, because the
  // sign-in may continue there.
  const isNeedless = isLogin && !wasLogin && !isBusy && !isCovered;

  // Depends on the combined flag, so it runs when that flag changes and not on every render. If a
  // running attempt or a covering screen has held the closing back, it happens as soon as that
  // ends, provided that the user is signed in by then.
  useEffect(() => {
    if (isNeedless) closeSignIn();
  }, [isNeedless]);

  const isEmailMode = loginType === 'email';
  // The form checks the entries itself and does not ask the fields: after a change of mode, a field opens with the
  // half-typed text, and would accept that as valid.
  const isFilled = isEmailMode
    ? validateEmail(email) && password.length >= SHORTEST_PASSWORD
    : isValidPhoneNumber(phone);
  const canSubmit = isFilled && !isBusy;

  function submit() {
    // The keyboard's "go" key calls `submit` directly, past the button's `disabled`, so the
    // condition is tested here too.
    if (!canSubmit) return;
    if (isEmailMode) onLoginWithEmail(email, password);
    else onLoginWithPhone(phone);
  }

  return (
    <FormPage>
      <Icon
        name="tavorin-full"
        size={44}
        color={theme === 'dark' ? colors.text : colors.tavorinRed}
        style={loginStyles.logoContainer}
      />
      <View style={[loginStyles.column, sharedStyles.gap10]}>
        <LateUser isCompact />
        {isEmailMode ? (
          <>
            <EmailInput
              email={email}
              setEmail={setEmail}
              placeholder={t.locale.forgot_pwd_placeholder}
              isRequired
              showValidationWarning={false}
              editable={!isBusy}
              innerReturnKeyType="next"
              innerSubmitEditing={() => passwordField.current?.focus()}
            />
            <PasswordInput
              innerRef={passwordField}
              value={password}
              onChangeText={setPassword}
              placeholder={t.locale.new_pwd_placeholer}
              autoComplete="current-password"
              editable={!isBusy}
              returnKeyType="go"
              onSubmitEditing={submit}
            />
          </>
        ) : (
          <PhoneInput
            phone={phone}
            setPhone={setPhone}
            placeholder={t.locale.p_telephone}
            isRequired
            showValidationWarning={false}
            innerReturnKeyType="go"
            innerSubmitEditing={submit}
          />
        )}
        <Button
          variant="primary"
          icon="arrow-right-to-bracket"
          isLoading={attempt.isRunning('form')}
          disabled={!canSubmit}
          onPress={() => {
            Keyboard.dismiss();
            submit();
          }}
        >
          {isEmailMode ? t.locale.a_giris2 : `${t.locale.a_sign} / ${t.locale.a_giris2}`}
        </Button>
        {isEmailMode && (
          <View style={styles.links}>
            <TextLink disabled={isBusy} onPress={() => navigate('ForgotPassword')}>
              {t.locale.a_pwd}
            </TextLink>
            <TextLink disabled={isBusy} onPress={() => navigate('Register')}>
              {t.locale.a_sign}
            </TextLink>
          </View>
        )}
      </View>
      <View style={loginStyles.bottomContainer}>
        <OrDivider />
        <SSOLogin attempt={attempt} loginType={loginType} setLoginType={setLoginType} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10, padding: 5 },
});
