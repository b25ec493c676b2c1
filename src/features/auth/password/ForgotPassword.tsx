import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Text } from '@/components';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useCloseScreen } from '@/core/navigation';
import { failureHandler } from '../failures';
import { EmailRequestForm } from '../layout/EmailRequestForm';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { useAttempt } from '../useAttempt';
import { requestPasswordLink } from './api';

export function ForgotPassword() {
  const { t, language } = useLanguageContext();
  const close = useCloseScreen();
  const attempt = useAttempt<'send'>();
  const [email, setEmail] = useState('');

  function send() {
    Keyboard.dismiss();
    attempt.start('send', () => requestPasswordLink(email, language), {
      onAnswer() {
        showMessage({ message: t.locale.email_forgot_pwd, type: 'default' });
        close();
      },
      onError: failureHandler(t, 'Error requesting a password link:', 'wrong_email_address'),
    });
  }

  return (
    <FormPage title={t.locale.reset_pwd_h2}>
      <Text size={16} style={[loginStyles.column, styles.lead]}>
        {t.locale.forgot_pwd_p}
      </Text>
      <EmailRequestForm {...{ email, setEmail }} isBusy={attempt.isBusy} onSend={send} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ lead: { marginTop: 40, textAlign: 'center' } });
