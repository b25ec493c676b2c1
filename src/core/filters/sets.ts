import type { MinMaxOption, OptionValue, SelectOption } from '../options';
import type { DividerFilterSet, MultiSelectFilterSet, NumberFilterSet, SingleSelectFilterSet } from './filterOptions';

export const dividerSet: DividerFilterSet = { type: 'divider' };

export function singleSet(
  label: string,
  options: SelectOption[],
  chosen: OptionValue | undefined,
): SingleSelectFilterSet {
  return { label, options, selected: options.find(({ value }) => value === chosen) };
}

export function multipleSet(label: string, options: SelectOption[]): MultiSelectFilterSet {
  return { label, options, multiselect: true, selected: [] };
}

export function boundsSet(label: string, options: MinMaxOption[]): NumberFilterSet {
  return { type: 'numbertext', label, options };
}
