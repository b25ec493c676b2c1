import { useRef } from 'react';
import type { TextInput as NativeInput } from 'react-native';
import { CheckBox, NameInput, TextInput } from '@/components';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { consultantUrl, dataUrl, safeOpenURL } from '@/core/links';
import { PhoneInput } from '@/features/auth';
import type { LeadFormState } from './useLeadForm';

const MAX_NOTE_LENGTH = 2000;

const nameField = { isRequired: true, iconRight: 'profile', returnKeyType: 'next' } as const;

export function LeadFields({ lead, onFocus }: { lead: LeadFormState; onFocus: () => void }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { known, form, change } = lead;
  const surnameInput = useRef<NativeInput>(null);
  const phoneInput = useRef<NativeInput>(null);
  const noteInput = useRef<NativeInput>(null);

  return (
    <>
      {!known.name && (
        <NameInput
          {...nameField}
          placeholder={t.locale.rg_name}
          autoComplete="given-name"
          value={form.name}
          onChangeText={(name) => change({ name })}
          onFocus={onFocus}
          onSubmitEditing={() => (surnameInput.current ?? phoneInput.current ?? noteInput.current)?.focus()}
        />
      )}
      {!known.surname && (
        <NameInput
          {...nameField}
          innerRef={surnameInput}
          placeholder={t.locale.rg_surname}
          autoComplete="family-name"
          value={form.surname}
          onChangeText={(surname) => change({ surname })}
          onFocus={onFocus}
          onSubmitEditing={() => (phoneInput.current ?? noteInput.current)?.focus()}
        />
      )}
      {!known.phone && (
        <PhoneInput
          isRequired
          innerRef={phoneInput}
          placeholder={t.locale.rg_telephone}
          setPhone={(phone) => change({ phone })}
          setIsValidPhone={(isPhoneValid) => change({ isPhoneValid })}
          onFocus={onFocus}
          innerReturnKeyType="next"
          innerSubmitEditing={() => noteInput.current?.focus()}
        />
      )}
      <TextInput
        multiline
        numberOfLines={5}
        maxLength={MAX_NOTE_LENGTH}
        innerRef={noteInput}
        placeholder={t.locale.best_agent_info}
        value={lead.note}
        onChangeText={lead.setNote}
        onFocus={onFocus}
      />
      {!isLogin && (
        <CheckBox
          isRequired
          labelExtra={t.locale.rg_personal_data2}
          labelExtraFunc={() => safeOpenURL(t, dataUrl[language.value], colors)}
          label={` ${t.locale.rg_personal_data_understood3}`}
          state={form.hasReadDataNotice}
          stateFunc={(hasReadDataNotice) => change({ hasReadDataNotice })}
        />
      )}
      <CheckBox
        isRequired
        labelExtra={t.locale.accept_consultancy_privacy_notice}
        labelExtraFunc={() => safeOpenURL(t, consultantUrl[language.value], colors)}
        label={` ${t.locale.accept_consultancy_privacy_notice2}`}
        state={form.hasReadPrivacyNotice}
        stateFunc={(hasReadPrivacyNotice) => change({ hasReadPrivacyNotice })}
      />
      <CheckBox
        isRequired
        label={t.locale.accept_consultancy}
        state={form.allowsContact}
        stateFunc={(allowsContact) => change({ allowsContact })}
      />
    </>
  );
}
