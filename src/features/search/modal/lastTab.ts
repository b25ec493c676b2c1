import type { SearchType } from '@/contexts';
import type { SelectOption } from '@/core/options';
import { getStorageItem, setStorageItem } from '@/core/storage';

const KEY = 'lastSelectedSearchTab';

export function storeLastTab({ label, value }: SelectOption<SearchType>): void {
  // The storage has logged a failure already, and the tab is shown all the same.
  setStorageItem(KEY, JSON.stringify({ label, value })).catch(() => {});
}

async function readLastTab(): Promise<unknown> {
  const stored = await getStorageItem(KEY);
  try {
    return stored && JSON.parse(stored)?.value;
  } catch (error) {
    console.error('Error parsing last selected tab:', error);
    return undefined;
  }
}

/**
 * The tab that the user picked last, if it is offered, or else the address tab. While the map shows no city, the city
 * tab takes the place of the address tab.
 */
export async function getLastSelectedTab(
  offered: readonly SelectOption<SearchType>[],
  hasCity: boolean,
): Promise<SearchType> {
  const stored = await readLastTab();
  const tab = offered.find(({ value }) => value === stored)?.value ?? 'address';
  return tab === 'address' && !hasCity ? 'city' : tab;
}
