import { useState } from 'react';
import { Button, Divider, Icon, sharedStyles, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { EmailInput } from '../fields/EmailInput';
import { FormPage } from '../layout/FormPage';
import { loginStyles } from '../layout/loginStyles';
import { useEmailLinking } from './useEmailLinking';

const centred = sharedStyles.textAlignCenter;

/** Asks for an e-mail address when the phone number belongs to no account, or to several. */
export function EmailList() {
  const params = useScreenParams('EmailList');
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isRunning, isBusy, submitEmail, skip } = useEmailLinking(params);
  const [email, setEmail] = useState('');
  const [isValidEmail, setIsValidEmail] = useState(false);

  const { registered, emailList } = params;
  const canSubmit = isValidEmail && email !== '' && !isBusy;
  const submit = () => canSubmit && submitEmail(email);

  return (
    <FormPage>
      <View style={[loginStyles.column, sharedStyles.gap20]}>
        <Icon name="link-alt" size={48} color={colors.tavorinRed} style={centred} />
        <Text type="h2" role="heading" style={centred}>
          {registered ? t.locale.link_email : t.locale.link_email_unregistered}
        </Text>
        <Text color={colors.textLight} style={centred}>
          {registered ? t.locale.link_email_desc_registered : t.locale.link_email_desc}
        </Text>
        {emailList.length > 1 && (
          <View style={sharedStyles.gap10}>
            <Text style={centred}>{t.locale.link_email_select}</Text>
            {emailList.map((address, position) => (
              <Text key={position} weight="semiBold" selectable style={centred}>
                {address}
              </Text>
            ))}
            <Divider style={sharedStyles.marginTop10} />
          </View>
        )}
        <EmailInput
          email={email}
          setEmail={setEmail}
          setIsValidEmail={setIsValidEmail}
          placeholder={t.locale.forgot_pwd_placeholder}
          isRequired={registered}
          editable={!isBusy}
          innerReturnKeyType="go"
          innerSubmitEditing={submit}
        />
        <View style={[sharedStyles.flexDirectionRow, sharedStyles.gap10]}>
          <Button
            variant="primary"
            fill="outline"
            isLoading={isRunning('link')}
            disabled={!canSubmit}
            onPress={submit}
            style={sharedStyles.flex1}
          >
            {registered ? t.locale.valuation_modal3_text2 : t.locale.link_account}
          </Button>
          {!registered && (
            <Button
              variant="primary"
              isLoading={isRunning('skip')}
              disabled={isBusy}
              onPress={skip}
              style={sharedStyles.flex1}
            >
              {t.locale.skip_this_step}
            </Button>
          )}
        </View>
      </View>
    </FormPage>
  );
}
