import { StyleSheet } from 'react-native';
import { FieldLabel, fieldStyles, Select, TextInput, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { isValidPhoneNumber } from '@/core/text';
import type { TextKey } from '@/locales';
import { phoneChannel } from '../code/channels';
import { fetchIsInUse } from './api';
import { dialCodeList } from './phoneText';
import { usePhoneText } from './usePhoneText';
import { useVerifiedField } from './useVerifiedField';
import { besidePill, borderColorOf, VerifiedFieldFrame, type VerifiedInputProps } from './VerifiedFieldFrame';

interface PhoneInputProps extends VerifiedInputProps {
  /** Fills the field while it is empty. The first number that does so counts as valid and verified. */
  phone?: string | null;
  /** Receives the number with its dial code and without blanks. */
  setPhone: (phone: string) => void;
  /** Without this function the number is not validated. */
  setIsValidPhone?: (isValid: boolean) => void;
}

async function checkPhone(number: string, signal: AbortSignal): Promise<{ objection?: TextKey }> {
  return (await fetchIsInUse('phone', number, { useCache: true, signal })) ? { objection: 'valid_phone' } : {};
}

export function PhoneInput({
  phone,
  setPhone,
  setIsValidPhone,
  onVerified,
  isRequired = false,
  showValidationWarning: showsWarning = true,
  editable = true,
  label,
  innerReturnKeyType,
  innerSubmitEditing,
  containerStyle,
  style,
  ...inputProps
}: PhoneInputProps) {
  const { colors } = useThemeContext();
  const { labels } = useLanguageContext();
  const { text, number, initialNumber, country, setCountry, type } = usePhoneText(phone ?? '', setPhone);
  const field = useVerifiedField({
    value: number,
    initialValue: initialNumber,
    isRequired,
    isWellFormed: isValidPhoneNumber(text, country?.value),
    malformedText: 'validate_phone',
    test: (signal) => checkPhone(number, signal),
    remembersVerified: true,
    setIsValid: setIsValidPhone,
    onVerified,
  });
  const borderColor = borderColorOf(field, showsWarning, colors);
  const isMarked = isRequired && showsWarning;

  return (
    <VerifiedFieldFrame
      field={field}
      text={text}
      showsWarning={showsWarning}
      editable={editable}
      channel={phoneChannel}
      value={number}
      style={[styles.column, containerStyle]}
    >
      {!!label && (
        <FieldLabel isRequired={isMarked} style={fieldStyles.label}>
          {label}
        </FieldLabel>
      )}
      <View style={styles.row}>
        <Select
          type="half"
          search
          sort
          title={labels.dialCode}
          options={dialCodeList}
          selected={country && { value: country.value, label: country.shortLabel }}
          setSelected={setCountry}
          isDisable={!editable}
          borderColor={borderColor}
          containerStyle={styles.dialCode}
          buttonContainerStyle={styles.dialCodeBox}
        />
        <TextInput
          aria-label={label}
          value={text}
          onChangeText={type}
          maxLength={19}
          inputMode="tel"
          autoComplete="tel"
          keyboardType="phone-pad"
          iconRight="phone"
          editable={editable}
          isRequired={isMarked && !label}
          hideRequired={field.offersCode || !!text}
          loading={field.isTesting}
          borderColor={borderColor}
          returnKeyType={innerReturnKeyType}
          onSubmitEditing={innerSubmitEditing}
          containerStyle={styles.number}
          style={[styles.text, style, field.offersCode && [besidePill, styles.tightText]]}
          {...inputProps}
        />
      </View>
    </VerifiedFieldFrame>
  );
}

const styles = StyleSheet.create({
  column: { gap: fieldStyles.column.gap },
  row: { flexDirection: 'row', gap: 6 },
  dialCode: { flex: 4 },
  dialCodeBox: { gap: 2, paddingLeft: 10, paddingRight: 6 },
  number: { flex: 7 },
  // With these sizes a mobile number fits on a phone that is 360 points wide.
  text: { paddingLeft: 8 },
  tightText: { fontSize: 11, paddingLeft: 5 },
});
