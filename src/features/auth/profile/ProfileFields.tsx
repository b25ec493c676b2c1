import { useRef } from 'react';
import type { TextInput as NativeInput } from 'react-native';
import { CheckBox, NameInput, Select } from '@/components';
import { useLanguageContext } from '@/contexts';
import { registerHelpList, registerReasonList } from '@/core/options';
import { asksAgentContact, INDIVIDUAL_USER, type ProfileFieldProps } from './profileAnswers';

/** `onNext` is called for the keyboard's next key in the surname field. */
export function NameFields({ answers, onChange, disabled, onNext }: ProfileFieldProps & { onNext: () => void }) {
  const { t } = useLanguageContext();
  const surNameField = useRef<NativeInput>(null);
  const common = { isRequired: true, editable: !disabled, returnKeyType: 'next' } as const;

  return (
    <>
      <NameInput
        {...common}
        value={answers.name}
        onChangeText={(name) => onChange({ name })}
        placeholder={t.locale.rg_name}
        autoComplete="given-name"
        onSubmitEditing={() => surNameField.current?.focus()}
      />
      <NameInput
        {...common}
        innerRef={surNameField}
        value={answers.surName}
        onChangeText={(surName) => onChange({ surName })}
        placeholder={t.locale.rg_surname}
        autoComplete="family-name"
        onSubmitEditing={onNext}
      />
    </>
  );
}

export function UserTypeFields({ answers, onChange, disabled }: ProfileFieldProps) {
  const { t } = useLanguageContext();

  return (
    <>
      <Select
        type="half"
        isRequired
        isDisable={disabled}
        title={t.locale.rg_tellUs}
        placeholder={t.locale.rg_tellUs}
        options={registerReasonList(t)}
        selected={answers.userType}
        setSelected={(userType) => onChange({ userType })}
      />
      {answers.userType?.value === INDIVIDUAL_USER && (
        <Select
          type="half"
          isDisable={disabled}
          title={t.locale.rg_reason}
          placeholder={t.locale.rg_reason}
          options={registerHelpList(t)}
          selected={answers.reason}
          setSelected={(reason) => onChange({ reason })}
        />
      )}
    </>
  );
}

export function AgentContactConsent({ answers, onChange, disabled }: ProfileFieldProps) {
  const { t } = useLanguageContext();
  if (!asksAgentContact(answers)) return null;

  return (
    <CheckBox
      label={t.locale.accept_agent_call}
      disabled={disabled}
      state={answers.allowsAgentContact}
      stateFunc={(allowsAgentContact) => onChange({ allowsAgentContact })}
    />
  );
}
