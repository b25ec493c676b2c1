import { Selection } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { OptionValue, SelectOption } from '@/core/options';
import type { LanguageFile } from '@/locales';
import { useShownField, useValues } from './createForm';
import { type FieldProps, resolve, setField } from './fieldProps';

/** Returns the options of a field. They can depend on the form's other values. */
type Options<Values, Code> = (t: LanguageFile, values: Values) => readonly SelectOption<Code>[];

interface ChoiceFieldProps<Values, Name, Code> extends FieldProps<Values, Name> {
  options: Options<Values, Code>;
  /** Hides the title, which then only names the field for screen readers. */
  hideTitle?: boolean;
  /** Called after every press, even on the option that was chosen already. */
  onChange?: (code: Code) => void;
}

export function ChoiceField<
  Name extends string,
  Code extends OptionValue,
  Values extends Record<Name, NoInfer<Code> | undefined>,
>({
  form,
  name,
  title,
  hideTitle,
  options,
  isShown = true,
  isRequired,
  onChange,
}: ChoiceFieldProps<Values, Name, Code>) {
  const { t } = useLanguageContext();
  const values = useValues(form);
  const isVisible = resolve(isShown, values);
  useShownField(form, name, isVisible);
  if (!isVisible) return null;

  const items = options(t, values);
  const chosen: Code | undefined = values[name];

  return (
    <Selection
      title={title && t.locale[resolve(title, values)]}
      hideTitle={hideTitle}
      isRequired={resolve(isRequired, values)}
      items={items}
      selected={items.find(({ value }) => value === chosen)}
      setSelected={({ value }) => {
        setField(form, name, value);
        onChange?.(value);
      }}
    />
  );
}

interface MultipleChoiceFieldProps<Values, Name> extends Omit<FieldProps<Values, Name>, 'isRequired'> {
  options: Options<Values, number>;
}

/**
 * Holds the codes in the order in which they were chosen. A code that has no chip, for example one from a listing,
 * stays chosen.
 */
export function MultipleChoiceField<Name extends string, Values extends Record<Name, readonly number[]>>({
  form,
  name,
  title,
  options,
  isShown = true,
}: MultipleChoiceFieldProps<Values, Name>) {
  const { t } = useLanguageContext();
  const values = useValues(form);
  const isVisible = resolve(isShown, values);
  useShownField(form, name, isVisible);
  if (!isVisible) return null;

  return (
    <Selection
      isMultiple
      title={title && t.locale[resolve(title, values)]}
      items={options(t, values)}
      selected={values[name].map((value) => ({ value, label: '' }))}
      setSelected={(chosen) =>
        setField(
          form,
          name,
          chosen.map(({ value }) => value),
        )
      }
    />
  );
}
