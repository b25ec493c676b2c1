import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { Modal, Text, TouchableOpacity } from '@/components';
import { useLanguageContext } from '@/contexts';
import { HttpError } from '@/core/http';
import { showMessage } from '@/core/messages';
import { useWrite } from '@/core/requests';
import { meetsPasswordRules, PasswordInput, PasswordRuleList } from '@/features/auth';
import { changePassword, type PasswordChangeRequest } from '../api';

const EMPTY: PasswordChangeRequest = { confirmPassword: '', currentPassword: '', newPassword: '' };

const isRefusal = (error: unknown) => error instanceof HttpError && error.status < 500 && error.status !== 429;

interface PasswordModalProps {
  visible: boolean;
  onClose: () => void;
  onForgot: () => void;
  isSigningOut: boolean;
}

export function PasswordModal({ visible, onClose, onForgot, isSigningOut }: PasswordModalProps) {
  const { t, language } = useLanguageContext();
  const [texts, setTexts] = useState(EMPTY);
  const { isBusy, run } = useWrite();
  const newField = useRef<TextInput>(null);
  const confirmField = useRef<TextInput>(null);
  const { newPassword, confirmPassword } = texts;
  const isAcceptable = meetsPasswordRules(newPassword, confirmPassword);

  function submit() {
    // The keyboard's done key calls this too, even if the typed passwords are not acceptable.
    if (!isAcceptable) return;
    void run(() => changePassword(texts, language), {
      logLine: 'Error changing password:',
      failureMessage: (error) => (isRefusal(error) ? t.locale.wrong_current_password : t.locale.error),
      onDone(answer) {
        setTexts(EMPTY);
        if (typeof answer === 'string') showMessage({ message: answer, type: 'warning' });
        else onClose();
      },
    });
  }

  const field = (name: keyof PasswordChangeRequest, placeholder: string) => ({
    placeholder,
    value: texts[name],
    // A password manager fills several fields before the next render, so the texts must not be taken from this render.
    onChangeText: (text: string) => setTexts((held) => ({ ...held, [name]: text })),
  });

  return (
    <Modal
      visible={visible}
      setIsModalVisible={onClose}
      presentationStyle="formSheet"
      title={t.locale.change_pwd_h3}
      showClose
      onFilter={submit}
      disableFilter={!isAcceptable}
      loadingFilter={isBusy}
      style={styles.form}
    >
      <PasswordInput
        {...field('currentPassword', t.locale.change_pwd_label)}
        autoComplete="current-password"
        returnKeyType="next"
        onSubmitEditing={() => newField.current?.focus()}
      />
      <TouchableOpacity
        role="link"
        aria-label={t.locale.a_pwd}
        disabled={isSigningOut}
        onPress={onForgot}
        style={styles.forgot}
      >
        <Text type="d1" style={styles.link}>
          {t.locale.a_pwd}
        </Text>
      </TouchableOpacity>
      <PasswordInput
        {...field('newPassword', t.locale.change_pwd_label2)}
        innerRef={newField}
        autoComplete="new-password"
        returnKeyType="next"
        onSubmitEditing={() => confirmField.current?.focus()}
      />
      <PasswordInput
        {...field('confirmPassword', t.locale.change_pwd_label3)}
        innerRef={confirmField}
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      {!isAcceptable && newPassword + confirmPassword !== '' && (
        <PasswordRuleList password={newPassword} confirmation={confirmPassword} />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  forgot: { alignSelf: 'flex-end' },
  link: { textDecorationLine: 'underline' },
});
