import { Button, TextInput } from '@/components';
import { useLanguageContext } from '@/contexts';
import { emailFieldProps } from '../fields/EmailInput';
import { withoutBlanks } from '../fields/phoneText';
import { FormBox } from './FormBox';

interface EmailRequestFormProps {
  email: string;
  setEmail: (email: string) => void;
  isBusy: boolean;
  onSend: () => void;
}

/**
 * Asks for the address to send a link to. The form does not check it: the service says whether it knows the address.
 */
export function EmailRequestForm({ email, setEmail, isBusy, onSend }: EmailRequestFormProps) {
  const { t } = useLanguageContext();
  const send = () => !isBusy && onSend();

  return (
    <FormBox>
      <TextInput
        {...emailFieldProps}
        value={email}
        onChangeText={(text) => setEmail(withoutBlanks(text))}
        placeholder={t.locale.forgot_pwd_placeholder}
        returnKeyType="send"
        onSubmitEditing={send}
      />
      <Button variant="primary" icon="paper-plane" isLoading={isBusy} onPress={send}>
        {t.locale.forgot_pwd_btn}
      </Button>
    </FormBox>
  );
}
