import type { LanguageFile, TextKey } from '@/locales';
import type { IconName } from '../icons';

/** A text may join several server codes with ","; the text "all" stands for no constraint. */
export type OptionValue = number | string | boolean;

/** One choice of a select, a tab bar, a chip group or a filter. Options are told apart by `value`. */
export interface SelectOption<Value = OptionValue> {
  label: string;
  value: Value;
  icon?: IconName;
  /** The colour of the dot when `icon` is "circle-fill". */
  color?: string;
  /** Greys the entry in an animated tab bar. */
  disabled?: boolean;
  /** Greys the entry in segmented tabs. */
  isDisabled?: boolean;
}

export type OptionList<Value> = (t: LanguageFile) => SelectOption<Value>[];

/**
 * Returns a function that turns the rows into options, in the language that it is given.
 * Callers pick defaults by position, so the order of the rows is part of a list's contract.
 */
export function optionList<Value extends OptionValue = number>(
  rows: readonly (readonly [label: TextKey, value: NoInfer<Value>])[],
): OptionList<Value> {
  return (t) => rows.map(([key, value]) => ({ label: t.locale[key], value }));
}
