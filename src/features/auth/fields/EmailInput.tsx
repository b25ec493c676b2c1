import { useState } from 'react';
import { TextInput, type TextInputProps } from '@/components';
import { useThemeContext } from '@/contexts';
import { validateEmail } from '@/core/text';
import type { TextKey } from '@/locales';
import { emailChannel } from '../code/channels';
import { checkEmailCorrect, fetchIsInUse } from './api';
import { withoutBlanks } from './phoneText';
import { useVerifiedField } from './useVerifiedField';
import { besidePill, borderColorOf, VerifiedFieldFrame, type VerifiedInputProps } from './VerifiedFieldFrame';

/** The props of a text field for e-mail addresses. */
export const emailFieldProps = {
  inputMode: 'email',
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
  iconRight: 'envelope',
} as const satisfies TextInputProps;

interface EmailInputProps extends VerifiedInputProps {
  email: string;
  /** The user's own address, which counts as valid and verified. By default, the address that the field opens with. */
  ownEmail?: string;
  setEmail: (email: string) => void;
  /** Without this function the address is not validated. */
  setIsValidEmail?: (isValid: boolean) => void;
}

async function checkEmailAvailable(email: string, signal: AbortSignal): Promise<{ objection?: TextKey }> {
  if (await fetchIsInUse('email', email, { useCache: true, signal })) return { objection: 'valid_email21' };
  return (await checkEmailCorrect(email, signal)) ? {} : { objection: 'valid_email' };
}

export function EmailInput({
  email,
  ownEmail,
  setEmail,
  setIsValidEmail,
  onVerified,
  isRequired = false,
  showValidationWarning: showsWarning = true,
  editable = true,
  innerReturnKeyType,
  innerSubmitEditing,
  containerStyle,
  style,
  ...inputProps
}: EmailInputProps) {
  const { colors } = useThemeContext();
  const [initialValue] = useState(email);
  const field = useVerifiedField({
    value: email,
    initialValue: ownEmail ?? initialValue,
    isRequired,
    isWellFormed: validateEmail(email),
    malformedText: 'valid_email',
    test: (signal) => checkEmailAvailable(email, signal),
    remembersVerified: false,
    setIsValid: setIsValidEmail,
    onVerified,
  });

  return (
    <VerifiedFieldFrame
      field={field}
      showsWarning={showsWarning}
      editable={editable}
      channel={emailChannel}
      value={email}
      text={email}
      style={containerStyle}
    >
      <TextInput
        {...emailFieldProps}
        value={email}
        // An address that the keyboard suggests ends with a blank.
        onChangeText={(text) => setEmail(withoutBlanks(text))}
        editable={editable}
        isRequired={isRequired && showsWarning}
        hideRequired={field.offersCode}
        loading={field.isTesting}
        borderColor={borderColorOf(field, showsWarning, colors)}
        returnKeyType={innerReturnKeyType}
        onSubmitEditing={innerSubmitEditing}
        style={[style, field.offersCode && besidePill]}
        {...inputProps}
      />
    </VerifiedFieldFrame>
  );
}
