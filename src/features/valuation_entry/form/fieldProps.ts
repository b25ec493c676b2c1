import type { TextKey } from '@/locales';
import type { Form } from './createForm';

/**
 * A setting of a field: either a fixed value or a function of the form's values. When those values change, only the
 * field renders again, and not its page.
 */
export type Dynamic<Values, Setting> = Setting | ((values: Values) => Setting);

const isRule = <Values, Setting>(setting: Dynamic<Values, Setting>): setting is (values: Values) => Setting =>
  typeof setting === 'function';

export function resolve<Values, Setting>(setting: Dynamic<Values, Setting>, values: Values): Setting {
  return isRule(setting) ? setting(values) : setting;
}

export interface FieldSettings<Values> {
  title?: Dynamic<Values, TextKey>;
  /** A hidden field keeps its value until it is shown again, and never keeps the user from going on. @default true */
  isShown?: Dynamic<Values, boolean>;
  /** For a number field, the user cannot go on while it is empty. A choice is only marked as required. */
  isRequired?: Dynamic<Values, boolean>;
}

export interface FieldProps<Values, Name> extends FieldSettings<Values> {
  form: Form<Values>;
  name: Name;
}

/** Writes the value of one field. For components that any form can use, such as `ChoiceField`. */
export function setField<Name extends string, Value>(
  form: Pick<Form<Record<string, unknown>>, 'set'>,
  name: Name,
  value: Value,
): void {
  form.set({ [name]: value });
}

/** Like `setField`, for a text that is being typed. */
export function typeField<Name extends string>(
  form: Pick<Form<Record<string, unknown>>, 'type'>,
  name: Name,
  text: string,
  onEnd?: () => void,
): void {
  form.type(name, text, onEnd);
}
