import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import { useLanguageContext, useUserContext } from '@/contexts';
import { getLocaleForLanguage } from '@/core/format';
import type { PropertyRecord, QueuedProperty } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import { type FormProps, useForm, type Validity } from '../form';
import { RefusedValuesError } from '../queue/useValuationQueue';
import { type EditedPropertyFields, editedPropertyFields } from './editedProperty';

export interface EditFieldsProps<Values> extends FormProps<Values> {
  stored: PropertyRecord;
}

export interface EditedPropertyContext {
  /** The fields that the requests for all kinds of property have in common. */
  common: EditedPropertyFields;
  stored: PropertyRecord;
  /** The locale to pass to `parseLocaleNumber`. */
  locale: string;
}

/** What the edit modal needs to know about one kind of property. */
interface EditDefinition<Values> {
  fromStored: (stored: PropertyRecord, t: LanguageFile) => Values;
  Fields: ComponentType<EditFieldsProps<Values>>;
  toPropertyRecord: (values: Values, context: EditedPropertyContext) => QueuedProperty;
  /** What a new property has in the fields that its type lacks. An edited one gets it where the user has hidden them. */
  unfilled?: Partial<PropertyRecord>;
  /** The log line of a failure begins with this. */
  failureLog?: string;
}

/** Applies the user's changes to the latest version of the property. Throws if they make a field refuse its value. */
export type Edit = (latest: PropertyRecord) => QueuedProperty;

export interface EditFormHandle {
  /** Returns `undefined` while a field refuses its value. */
  confirm(): Edit | undefined;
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
    confirm() {
      // The end of the typing may change other fields too, even to values that they do not accept. So end it before the
      // check.
      form.endTyping();
      const fields = form.watchFields();
      if (!fields.accept()) return undefined;

      return (latest) => {
        const values = definition.fromStored(latest, t);
        form.rebase(values);
        // The user's changes may not fit the latest values. For example, the user has moved a flat to the eighth floor,
        // but on another device the building was changed to have only five. The form then shows the latest values with
        // the user's changes. If the fields refuse the latest values even without the changes, nothing is thrown.
        if (fields.accept(values) && !fields.accept()) throw new RefusedValuesError();
        const common = editedPropertyFields(latest, user?.information.id.value);
        const context = { common, stored: latest, locale: getLocaleForLanguage(language) };
        const unfilled = definition.fromStored({ Id: latest.Id, ...definition.unfilled }, t);
        return definition.toPropertyRecord(form.valuesOf([fields], unfilled), context);
      };
    },
  }));

  return <definition.Fields form={form} stored={stored} />;
}

/** Hides the type of the form's values, so that the forms of all kinds fit in one table. */
export function defineEditForm<Values extends object>(definition: EditDefinition<Values>): EditForm {
  return { failureLog: definition.failureLog, Body: (props) => <FormBody {...props} definition={definition} /> };
}
