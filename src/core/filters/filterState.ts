import { keyValueStore } from '@/platform/keyValueStore';
import type { FilterOptions } from './filterOptions';
import { applySelectionsToOptions, differsFromBaseline, extractSelections, type FilterSelections } from './selections';

// The reset button of a filter screen returns to the choices with which the screen first opened after launch: its
// baseline.

const KEY_PREFIX = 'filters_v1_1_';

interface FilterStateRecord {
  signature: string;
  initialSelections: FilterSelections;
  /** The radius slider's values, in metres. */
  initialRadius?: number[] | null;
  timestamp: number;
}

export interface InitialFilterState {
  initialSelections: FilterSelections | null;
  initialRadius: number[] | null;
  /** Returns a copy of the options, reset to the baseline; null when no baseline is stored. */
  applyToOptions: <Options extends FilterOptions>(options: Options) => Options | null;
}

const noBaseline: InitialFilterState = { initialSelections: null, initialRadius: null, applyToOptions: () => null };

function write(record: Omit<FilterStateRecord, 'timestamp'>) {
  keyValueStore.setItem(KEY_PREFIX + record.signature, JSON.stringify({ ...record, timestamp: Date.now() }));
}

/** Stores the baseline of a screen, unless the screen has one already. */
export function storeInitialFilterState(signature: string, options: FilterOptions, radius?: number[]): void {
  try {
    if (keyValueStore.getItem(KEY_PREFIX + signature) !== null) return;
    write({ signature, initialSelections: extractSelections(options), initialRadius: radius });
  } catch {
    // Without a baseline the screen merely offers no reset.
  }
}

export function getInitialFilterState(signature: string): InitialFilterState {
  try {
    const record: FilterStateRecord | null = JSON.parse(keyValueStore.getItem(KEY_PREFIX + signature) ?? 'null');
    if (record?.signature !== signature || !record.initialSelections) return noBaseline;

    const { initialSelections } = record;
    const initialRadius = record.initialRadius ?? [0];
    if (!record.initialRadius) write({ signature, initialSelections, initialRadius });
    return {
      initialSelections,
      initialRadius,
      applyToOptions: (options) => applySelectionsToOptions(options, initialSelections),
    };
  } catch {
    return noBaseline;
  }
}

/** Whether the screen should offer its reset button. Leave out `radius` for a screen without a radius slider. */
export function hasChangesFromInitial(signature: string, options: FilterOptions, radius = [0]): boolean {
  const { applyToOptions, initialRadius } = getInitialFilterState(signature);
  const initial = applyToOptions(options);
  if (!initial || !initialRadius) return false;
  return differsFromBaseline({ options, radius }, { options: initial, radius: initialRadius });
}

export function clearFilterStorageOnLaunch(): void {
  try {
    for (const key of keyValueStore.getAllKeys()) {
      if (key.startsWith(KEY_PREFIX)) keyValueStore.removeItem(key);
    }
  } catch (error) {
    console.error('Error clearing filter states:', error);
  }
}
