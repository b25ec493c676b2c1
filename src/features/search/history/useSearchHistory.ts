/*
 * Mirrors a stored history in component state: it is read after mounting, and each change replaces
 * the entries with the list it resolves to. `history` must stay the same object between renders,
 * because a new one would start another read each time.
 */
import { useEffect, useState } from 'react';
import type { NamedItem, SearchHistory, SearchHistoryEntry } from './searchHistory';

export interface ShownHistory<Item extends NamedItem> {
  entries: SearchHistoryEntry<Item>[];
  logSearch(item: Item): Promise<void>;
  deleteLog(id: number): Promise<void>;
}

export function useSearchHistory<Item extends NamedItem>(history: SearchHistory<Item>): ShownHistory<Item> {
  const [entries, setEntries] = useState<SearchHistoryEntry<Item>[]>([]);

  useEffect(() => {
    void history.getPreviousSearch().then(setEntries);
  }, [history]);

  return {
    entries,
    logSearch: (item) => history.logSearch(item).then(setEntries),
    deleteLog: (id) => history.deleteLog(id).then(setEntries),
  };
}
