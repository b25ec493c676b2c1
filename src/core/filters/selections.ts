import type { SelectOption } from '../options';
import type { FilterOptionSet, FilterOptions, SelectFilterSet } from './filterOptions';

type NumberValues = Partial<Record<'minimum' | 'maximum', string>>;
type Selection = SelectOption<unknown> | SelectOption[] | NumberValues | null;

/** What is chosen in each set of a filter screen, by the set's key. */
export type FilterSelections = Record<string, Selection>;

/** Returns a deep copy of the options. */
export function copyFilterOptions<Options extends FilterOptions>(options: Options): Options {
  return JSON.parse(JSON.stringify(options));
}

function selectionOf(set: FilterOptionSet): Selection | undefined {
  if (set.type === 'divider' || set.type === 'description') return undefined;
  if (set.type !== 'numbertext') return set.selected ?? null;
  return Object.fromEntries(set.options.map(({ key, value }) => [key, value ?? '0']));
}

/**
 * What is chosen in each set. Includes hidden sets: the query still sends their defaults, and they may be shown later.
 */
export function extractSelections(options: FilterOptions): FilterSelections {
  const selections: FilterSelections = {};
  for (const [key, set] of Object.entries(options)) {
    const selection = selectionOf(set);
    if (selection !== undefined) selections[key] = selection;
  }
  return selections;
}

/** Finds the set's own option for a choice, because the choice's label may be in another language. */
function ownOption({ options }: SelectFilterSet, chosen: Selection): Selection {
  return (chosen && 'value' in chosen && options.find(({ value }) => value === chosen.value)) || chosen;
}

/** A copy of the options with these selections. A set for which there is no selection keeps its own. */
export function applySelectionsToOptions<Options extends FilterOptions>(
  options: Options,
  selections: FilterSelections,
): Options {
  const copy = copyFilterOptions(options);
  for (const [key, set] of Object.entries(copy)) {
    const selection = selections[key];
    if (selection === undefined) continue;

    if (set.type === 'numbertext') {
      const values = new Map(Object.entries(selection ?? {}));
      for (const option of set.options) option.value = values.get(option.key) ?? option.value;
    } else if (set.type) {
      Object.assign(set, { selected: selection });
    } else {
      const chosen = [selection ?? []].flat().map((each) => ownOption(set, each));
      Object.assign(set, { selected: set.multiselect ? chosen : (chosen[0] ?? null) });
    }
  }
  return copy;
}

/** A copy of the options with the choices made in `source`. Without a `source`, the copy keeps its own choices. */
export function withChoicesOf<Options extends FilterOptions>(options: Options, source: FilterOptions = {}): Options {
  return applySelectionsToOptions(options, extractSelections(source));
}

/** What is chosen in a set, as a text for comparisons. It does not depend on labels or on the order of choosing. */
function askedOf(set: FilterOptionSet): string {
  switch (set.type) {
    case 'divider':
    case 'description':
      return '';
    case 'numbertext':
      return set.options.map(({ value }) => Number(value) || 0).join();
    case 'date':
      return [set.selected?.startDate, set.selected?.endDate].join();
    default:
      return [set.selected ?? []]
        .flat()
        .map(({ value }) => value)
        .sort()
        .join();
  }
}

export interface FilterChoice<Options extends FilterOptions = FilterOptions> {
  options: Options;
  radius: readonly number[];
}

/** Whether the radius differs, or the choice in any set that exists on both sides. */
export function differsFromBaseline(current: FilterChoice, baseline: FilterChoice): boolean {
  const differs = ([key, set]: [string, FilterOptionSet]) => {
    const other = baseline.options[key];
    return other !== undefined && askedOf(set) !== askedOf(other);
  };
  return current.radius.join() !== baseline.radius.join() || Object.entries(current.options).some(differs);
}
