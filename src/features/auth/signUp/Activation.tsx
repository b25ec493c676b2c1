/*
 * Offers to send the confirmation link again, but only after a captcha. Pressing send merely
 * mounts the `Captcha`; its `onVerify` hands the token to `onSend`, which makes the request.
 * Success leads to the sign-in form, while a captcha that expires or is closed leaves the user on
 * this screen with the address unchanged.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Button, sharedStyles, Text, View } from '@/components';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigate, useReplaceScreen, useScreenParams } from '@/core/navigation';
import { confirmWrite, useWrite } from '@/core/requests';
import { settings } from '@/core/settings';
import { Captcha } from '@/platform/Captcha';
import { failureReport } from '../failures';
import { EmailRequestForm } from '../layout/EmailRequestForm';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { resendConfirmation } from './api';

/** Tells a new user to confirm their e-mail address, and sends the link again on request. */
export function Activation() {
  const { t, language } = useLanguageContext();
  const replaceScreen = useReplaceScreen();
  const { isBusy, run } = useWrite();
  // The passed address is only the initial value. The user may edit it, and the link is requested
  // for what the field holds then.
  const [email, setEmail] = useState(useScreenParams('Activation').email);
  const [isChallenged, setIsChallenged] = useState(false);

  function onSend(captchaToken: string) {
    // Unmounts the captcha before the request starts, so another try after a failure begins with a
    // new challenge and a new token.
    setIsChallenged(false);
    Keyboard.dismiss();
    void run(() => confirmWrite(resendConfirmation(captchaToken, email, language)), {
      ...failureReport(t, 'Error sending the confirmation link again:'),
      onDone() {
        showMessage({ message: t.locale.email_confirm_success, type: 'default' });
        // Naming the type makes `useLoginType` skip the remembered mode, so the form opens for an
        // e-mail address. The button below names none and gets the remembered mode.
        replaceScreen('Login', { loginType: 'email' });
      },
    });
  }

  // Nothing has been sent at this point, so the user has to press send again.
  function onExpire() {
    setIsChallenged(false);
    showMessage({ message: t.locale.support_error, type: 'default' });
  }

  return (
    <FormPage title={t.locale.reset_pwd_h2}>
      <View style={loginStyles.loginPageContainer}>
        <Text type="h2" role="heading" style={sharedStyles.textAlignCenter}>
          {t.locale.new_account_h1}
        </Text>
        <Text size={16} style={sharedStyles.textAlignCenter}>
          {t.locale.new_account_p}
        </Text>
        <EmailRequestForm email={email} setEmail={setEmail} isBusy={isBusy} onSend={() => setIsChallenged(true)} />
        <Button
          variant="primary"
          fill="outline"
          icon="arrow-right-to-bracket"
          isLoading={isBusy}
          onPress={() => navigate('Login')}
        >
          {t.locale.a_giris2}
        </Button>
      </View>
      {isChallenged && (
        <Captcha
          siteKey={settings.captchaSiteKey}
          baseUrl={settings.websiteUrl}
          language={language.code}
          onVerify={onSend}
          onExpire={onExpire}
          onClose={() => setIsChallenged(false)}
        />
      )}
    </FormPage>
  );
}
