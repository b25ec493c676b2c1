import { useEffect } from 'react';
import { NumberInput, type NumberInputProps, problemOf } from '@/components';
import { useLanguageContext } from '@/contexts';
import { getLocaleForLanguage, parseLocaleNumber } from '@/core/format';
import type { LanguageFile } from '@/locales';
import type { Bounds } from '../limits';
import { useShownField, useValues } from './createForm';
import { type Dynamic, type FieldProps, type FieldSettings, resolve, typeField } from './fieldProps';
import { withUnit } from './fieldTexts';

/** A text that is shown in yellow while the value lies outside the range. A bound that is 0 or missing is ignored. */
export interface Warning {
  text?: string;
  min?: number | null;
  max?: number | null;
}

export interface NumberFieldSettings<Values>
  extends FieldSettings<Values>,
    Pick<NumberInputProps, 'amount' | 'allowDecimal' | 'allowNegative'> {
  /** Shown in brackets after the title. */
  unit?: string;
  bounds?: Dynamic<Values, Bounds>;
  warning?: (values: Values, t: LanguageFile) => Warning;
}

interface NumberFieldProps<Values, Name>
  extends FieldProps<Values, Name>,
    NumberFieldSettings<Values>,
    Pick<NumberInputProps, 'hideTitle' | 'titleLines' | 'isDisabled' | 'isFree' | 'setIsFree'> {
  /** Shown and checked instead of the text that the form holds. */
  value?: Dynamic<Values, string | undefined>;
  /**
   * Called after a press of the plus or minus button, and when the typing has ended. It is not called while the user
   * types, since an unfinished number must not change other fields.
   */
  onChangeEnd?: () => void;
}

export function NumberField<Name extends string, Values extends Record<Name, string | number>>(
  props: NumberFieldProps<Values, Name>,
) {
  const { form, name, title, unit, isShown = true, isRequired, bounds, warning, value, onChangeEnd, ...input } = props;
  const { t, language } = useLanguageContext();
  const locale = getLocaleForLanguage(language);
  const values = useValues(form);

  const textIn = (all: Values) => resolve(value, all) ?? String(all[name]);
  function limitsIn(all: Values) {
    const limit = resolve(bounds, all);
    return { isRequired: resolve(isRequired, all), minimumValue: limit?.min, maximumValue: limit?.max };
  }
  function accepts(all: Values) {
    return !resolve(isShown, all) || !problemOf(textIn(all), { ...input, ...limitsIn(all), locale });
  }
  // The form holds "1250.5" even in a language in which the user types "1250,5", since the user may change the language
  // before the form is sent.
  const plainText = (text: string) => (/\d/.test(text) ? String(parseLocaleNumber(text, locale)) : text);
  useEffect(() => form.check(name, accepts));
  useEffect(() => () => form.check(name, undefined), [form, name]);

  const isVisible = resolve(isShown, values);
  useShownField(form, name, isVisible);
  if (!isVisible) return null;
  const titleText = title && t.locale[resolve(title, values)];
  const unusual = warning?.(values, t);

  return (
    <NumberInput
      {...input}
      title={titleText && withUnit(titleText, unit)}
      {...limitsIn(values)}
      value={textIn(values)}
      setValue={(text = '') => typeField(form, name, plainText(text), onChangeEnd)}
      onEndTyping={form.endTyping}
      onIncreaseCB={form.endTyping}
      onDecreaseCB={form.endTyping}
      warning={unusual?.text}
      minimumWarningValue={unusual?.min ?? undefined}
      maximumWarningValue={unusual?.max ?? undefined}
    />
  );
}
