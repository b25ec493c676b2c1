import { getStorageJson, setStorageItem } from '@/core/storage';
import type { HistoryKey } from './storedSearches';

const MOST_ENTRIES = 5;

export interface NamedItem {
  name: string;
}

export interface SearchHistoryEntry<Item extends NamedItem> {
  type: string;
  /** When the search was made, in milliseconds since 1970. */
  id: number;
  item: Item;
}

interface HistoryRules<Item> {
  key: HistoryKey;
  typeOf(item: Item): string;
  /** Returns what identifies a search. Two items with equal results are the same search. */
  identityOf(item: Item): unknown;
  /** A repeated search stays where it is, instead of moving to the front. */
  keepsPlace?: boolean;
}

export type SearchHistory<Item extends NamedItem> = ReturnType<typeof createSearchHistory<Item>>;

/** The last searches of one tab of the search window, newest first. Each operation resolves to the stored list. */
export function createSearchHistory<Item extends NamedItem>(rules: HistoryRules<Item>) {
  type Entries = SearchHistoryEntry<Item>[];
  let lastChange: Promise<unknown> = Promise.resolve();

  const identityOf = (item: Item) => JSON.stringify(rules.identityOf(item));

  async function read(): Promise<Entries> {
    const stored = await getStorageJson(rules.key, (value): value is Entries => Array.isArray(value));
    return stored?.filter((entry) => typeof entry?.item?.name === 'string') ?? [];
  }

  /** Changes wait for each other, so that two quick taps both take effect. */
  function change(apply: (entries: Entries) => Entries): Promise<Entries> {
    const result = lastChange.then(async () => {
      const entries = await read();
      const changed = apply(entries);
      if (changed === entries) return entries;
      // The storage logs a failed write, and the search goes on without its entry.
      return setStorageItem(rules.key, JSON.stringify(changed)).then(
        () => changed,
        () => entries,
      );
    });
    lastChange = result;
    return result;
  }

  return {
    getPreviousSearch: () => lastChange.then(read),

    logSearch: (item: Item) =>
      change((entries) => {
        const others = entries.filter((entry) => identityOf(entry.item) !== identityOf(item));
        if (rules.keepsPlace && others.length < entries.length) return entries;
        return [{ type: rules.typeOf(item), id: Date.now(), item }, ...others].slice(0, MOST_ENTRIES);
      }),

    deleteLog: (id: number) => change((entries) => entries.filter((entry) => entry.id !== id)),
  };
}
