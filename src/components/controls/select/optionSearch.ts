import { foldText } from '@/core/text';
import type { AnyOption } from '../choices/options';

const collator = new Intl.Collator();

/** A few options from the server have no label. */
const labelOf = (option: AnyOption) => option.label ?? '';

export function sortedByLabel<Option extends AnyOption>(options: readonly Option[]): Option[] {
  return [...options].sort((a, b) => collator.compare(labelOf(a), labelOf(b)));
}

/** Returns a search that ignores case and accents. The labels are prepared once, on the first search. */
export function optionSearch<Option extends AnyOption>(options: readonly Option[]) {
  let labels: string[] | undefined;

  return (searchText: string): readonly Option[] => {
    const wanted = foldText(searchText);
    if (!wanted) return options;
    labels ??= options.map((option) => foldText(labelOf(option)));
    return options.filter((_, index) => labels?.[index]?.includes(wanted));
  };
}
