import type { SelectOption } from '@/core/options';

/** An option of any kind. The controls read only these common fields, and hand the whole record back to the caller. */
export type AnyOption = SelectOption<unknown>;

export interface SingleChoice<Option extends AnyOption> {
  selected?: SelectOption<Option['value']> | null;
  setSelected?: (option: Option) => void;
  onSelectAfter?: (option: Option) => void;
}

export interface MultipleChoice<Option extends AnyOption> {
  selected?: readonly Option[] | null;
  setSelected?: (options: Option[]) => void;
  onSelectAfter?: (options: Option[]) => void;
}

export type Choice<Option extends AnyOption> =
  ({ isMultiple?: false } & SingleChoice<Option>) | ({ isMultiple: true } & MultipleChoice<Option>);

/** Removes the option from the chosen ones, or appends it if it isn't among them. Options are compared by value. */
export function toggleOption<Option extends AnyOption>(
  chosen: readonly Option[] | null | undefined,
  option: Option,
): Option[] {
  const others = (chosen ?? []).filter(({ value }) => value !== option.value);
  return others.length < (chosen?.length ?? 0) ? others : [...others, option];
}

export function chosenOptions(selected: AnyOption | readonly AnyOption[] | null | undefined): readonly AnyOption[] {
  return selected ? [selected].flat() : [];
}

/** The colour of an option that is shown with a coloured dot. */
export function dotColorOf(option: AnyOption): string | undefined {
  return option.icon === 'circle-fill' ? option.color : undefined;
}

/** Handles a press on `option`: passes the new choice to `setSelected`, and then to `onSelectAfter`. */
export function choose<Option extends AnyOption>(choice: Choice<Option>, option: Option) {
  if (choice.isMultiple) {
    const next = toggleOption(choice.selected, option);
    choice.setSelected?.(next);
    choice.onSelectAfter?.(next);
  } else {
    choice.setSelected?.(option);
    choice.onSelectAfter?.(option);
  }
}
