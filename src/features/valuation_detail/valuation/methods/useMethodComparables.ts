import { useState } from 'react';
import type { MethodComparable, ValuationRecord } from '@/core/records/valuation';
import { fetchMethodComparables } from '../api';

/**
 * The comparables by `ValuationId`. A method has no entry until its request is over, and `null` if the request has
 * failed.
 */
type Loaded = Record<number, MethodComparable[] | null>;

export type MethodComparables = ReturnType<typeof useMethodComparables>;

async function fetchInTurn(methods: readonly ValuationRecord[]): Promise<Loaded> {
  const loaded: Loaded = {};
  for (const method of methods) {
    loaded[method.ValuationId] = method.ValuationId ? await fetchMethodComparables(method) : [];
  }
  return loaded;
}

const withoutFailures = (loaded: Loaded): Loaded =>
  Object.fromEntries(Object.entries(loaded).filter(([, rows]) => rows));

/**
 * The comparables of each method. The screen holds them, so that they are kept when the user changes the tab or the
 * page reloads. They are shown together, once all methods have loaded.
 */
export function useMethodComparables() {
  const [byMethod, setByMethod] = useState<Loaded>({});

  async function load(methods: readonly ValuationRecord[]) {
    setByMethod(withoutFailures);
    const loaded = await fetchInTurn(methods);
    setByMethod((held) => ({ ...loaded, ...held, ...withoutFailures(loaded) }));
  }

  return { byMethod, hasFailed: Object.values(byMethod).includes(null), load };
}
