import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { getLocaleForLanguage } from '@/core/format';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import { type FormProps, useForm, type Validity } from '../form';
import { type EditedPropertyFields, editedPropertyFields } from './editedProperty';

export interface EditFieldsProps<Values> extends FormProps<Values> {
  stored: PropertyRecord;
}

export interface EditedPropertyContext {
  /** The fields that every kind sends alike. */
  common: EditedPropertyFields;
  stored: PropertyRecord;
  /** For `parseLocaleNumber`. */
  locale: string;
}

/** What one kind of property puts into the edit modal. */
interface EditDefinition<Values> {
  fromStored: (stored: PropertyRecord, t: LanguageFile) => Values;
  Fields: ComponentType<EditFieldsProps<Values>>;
  toPropertyRecord: (values: Values, context: EditedPropertyContext) => QueuedProperty;
  /** Leads the log line of a refusal. */
  failureLog?: string;
}

export interface EditFormHandle {
  endTyping(): void;
  /** Lays what the user has changed since the form was opened over the property as it is now. */
  edit(latest: PropertyRecord): QueuedProperty;
}

interface BodyProps {
  stored: PropertyRecord;
  validity: Validity;
  ref: Ref<EditFormHandle>;
}

export interface EditForm {
  failureLog?: string;
  Body: ComponentType<BodyProps>;
}

function FormBody<Values extends object>(props: BodyProps & { definition: EditDefinition<Values> }) {
  const { definition, stored, validity, ref } = props;
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const form = useForm(() => definition.fromStored(stored, t), { validity });

  useImperativeHandle(ref, () => ({
    endTyping: form.endTyping,
    edit(latest) {
      const values = { ...definition.fromStored(latest, t), ...form.changes() };
      const common = editedPropertyFields(latest, user?.information.id.value);
      return definition.toPropertyRecord(values, { common, stored: latest, locale: getLocaleForLanguage(language) });
    },
  }));

  return <definition.Fields form={form} stored={stored} />;
}

/** Hides the type of a kind's values, so that the forms of all kinds fit in one table. */
export function defineEditForm<Values extends object>(definition: EditDefinition<Values>): EditForm {
  return { failureLog: definition.failureLog, Body: (props) => <FormBody {...props} definition={definition} /> };
}
