import { NumberInput, type NumberInputProps } from '@/components';
import { useLanguageContext, useStore } from '@/contexts';
import type { LanguageFile } from '@/locales';
import type { Bounds } from '../limits';
import { useValues } from './createForm';
import { type Dynamic, type FieldProps, type FieldSettings, resolve, typeField } from './fieldProps';
import { withUnit } from './fieldTexts';

/** Shown in yellow while the value lies outside the range. A bound of 0 or none doesn't count. */
export interface Warning {
  text?: string;
  min?: number | null;
  max?: number | null;
}

export interface NumberFieldSettings<Values>
  extends FieldSettings<Values>,
    Pick<NumberInputProps, 'amount' | 'allowDecimal' | 'allowNegative'> {
  /** Follows the title in brackets. */
  unit?: string;
  bounds?: Dynamic<Values, Bounds>;
  warning?: (values: Values, t: LanguageFile) => Warning;
}

interface NumberFieldProps<Values, Name>
  extends FieldProps<Values, Name>,
    NumberFieldSettings<Values>,
    Pick<NumberInputProps, 'hideTitle' | 'titleLines' | 'isDisabled' | 'isFree' | 'setIsFree'> {
  /** Shown and checked in place of the held text. */
  value?: string;
  /** After a step, and when the typing has ended: what passes through the field meanwhile must change no other. */
  onChangeEnd?: () => void;
}

export function NumberField<Name extends string, Values extends Record<Name, string | number>>(
  props: NumberFieldProps<Values, Name>,
) {
  const { form, name, title, unit, isShown = true, isRequired, bounds, warning, value, onChangeEnd, ...input } = props;
  const { t } = useLanguageContext();
  const values = useValues(form);
  const { setError } = useStore(form.validity);
  if (!resolve(isShown, values)) return null;

  const titleText = title && t.locale[resolve(title, values)];
  const limit = resolve(bounds, values);
  const unusual = warning?.(values, t);

  return (
    <NumberInput
      {...input}
      title={titleText && withUnit(titleText, unit)}
      value={value ?? String(values[name])}
      setValue={(text = '') => typeField(form, name, text, onChangeEnd)}
      onEndTyping={form.endTyping}
      onIncreaseCB={form.endTyping}
      onDecreaseCB={form.endTyping}
      isRequired={resolve(isRequired, values)}
      minimumValue={limit?.min}
      maximumValue={limit?.max}
      warning={unusual?.text}
      minimumWarningValue={unusual?.min ?? undefined}
      maximumWarningValue={unusual?.max ?? undefined}
      setError={setError}
    />
  );
}
