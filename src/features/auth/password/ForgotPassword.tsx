import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Text } from '@/components';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { useCloseScreen } from '@/core/navigation';
import { useWrite } from '@/core/requests';
import { failureReport } from '../failures';
import { EmailRequestForm } from '../layout/EmailRequestForm';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { requestPasswordLink } from './api';

export function ForgotPassword() {
  const { t, language } = useLanguageContext();
  const close = useCloseScreen();
  const attempt = useWrite();
  const [email, setEmail] = useState('');

  function send() {
    Keyboard.dismiss();
    void attempt.run(() => requestPasswordLink(email, language), {
      onDone() {
        showMessage({ message: t.locale.email_forgot_pwd, type: 'default' });
        close();
      },
      ...failureReport(t, 'Error requesting a password link:', 'wrong_email_address'),
    });
  }

  return (
    <FormPage title={t.locale.reset_pwd_h2}>
      <Text size={16} style={[loginStyles.column, styles.lead]}>
        {t.locale.forgot_pwd_p}
      </Text>
      <EmailRequestForm email={email} setEmail={setEmail} isBusy={attempt.isBusy} onSend={send} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ lead: { marginTop: 40, textAlign: 'center' } });
