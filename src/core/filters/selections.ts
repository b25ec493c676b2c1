import type { SelectOption } from '../options';
import type { FilterOptionSet, FilterOptions } from './filterOptions';

type NumberValues = Partial<Record<'minimum' | 'maximum', string>>;
type Selection = SelectOption<unknown> | SelectOption[] | NumberValues | null;

/** What is chosen in each visible set of a filter screen, by the set's key. */
export type FilterSelections = Record<string, Selection>;

/** A working copy that shares nothing with the original. */
export function copyFilterOptions<Options extends FilterOptions>(options: Options): Options {
  return JSON.parse(JSON.stringify(options));
}

function selectionOf(set: FilterOptionSet): Selection | undefined {
  if (set.isHide || set.type === 'divider' || set.type === 'description') return undefined;
  if (set.type !== 'numbertext') return set.selected;

  const filled = set.options.filter(({ value }) => value !== undefined);
  return filled.length > 0 ? Object.fromEntries(filled.map(({ key, value }) => [key, value])) : undefined;
}

export function extractSelections(options: FilterOptions): FilterSelections {
  const selections: FilterSelections = {};
  for (const [key, set] of Object.entries(options)) {
    const selection = selectionOf(set);
    if (selection !== undefined) selections[key] = selection;
  }
  return selections;
}

/** A copy of the options with the selections put in. Sets that the selections leave out keep their own. */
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
    } else {
      const isMultiple = 'multiselect' in set && set.multiselect;
      Object.assign(set, { selected: isMultiple ? [selection ?? []].flat() : selection });
    }
  }
  return copy;
}

/** JSON in which the order of fields does not show, and a null `selected` reads like a missing one. */
function canonical(value: unknown): string {
  return JSON.stringify(value, (key, member: unknown) => {
    if (key === 'selected' && member === null) return undefined;
    if (typeof member !== 'object' || member === null || Array.isArray(member)) return member;
    return Object.fromEntries(Object.entries(member).sort(([a], [b]) => (a < b ? -1 : 1)));
  });
}

export interface FilterChoice {
  selections: FilterSelections;
  radius: number[];
}

/** Choices over different sets cannot be compared and count as the same; only the contact set may have gone missing. */
export function differsFromBaseline(current: FilterChoice, baseline: FilterChoice): boolean {
  const { contact, ...withoutContact } = baseline.selections;
  const selections = 'contact' in current.selections ? baseline.selections : withoutContact;

  const setsOf = (chosen: FilterSelections) => Object.keys(chosen).sort().join();
  if (setsOf(current.selections) !== setsOf(selections)) return false;
  return canonical(current) !== canonical({ selections, radius: baseline.radius });
}
