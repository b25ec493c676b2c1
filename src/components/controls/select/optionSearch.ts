import { foldText } from '@/core/text';
import type { AnyOption } from '../choices/options';

const collator = new Intl.Collator();

/** Lists from the server contain an occasional option without a label. */
const labelOf = (option: AnyOption) => option.label ?? '';

export function sortedByLabel<Option extends AnyOption>(options: readonly Option[]): Option[] {
  return [...options].sort((a, b) => collator.compare(labelOf(a), labelOf(b)));
}

/** Ignores case and accents. Labels are folded once, on the first search, and not at every keystroke. */
export function optionSearch<Option extends AnyOption>(options: readonly Option[]) {
  let labels: string[] | undefined;

  return (searchText: string): readonly Option[] => {
    const wanted = foldText(searchText);
    if (!wanted) return options;
    labels ??= options.map((option) => foldText(labelOf(option)));
    return options.filter((_, index) => labels?.[index]?.includes(wanted));
  };
}
