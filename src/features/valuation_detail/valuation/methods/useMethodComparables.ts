import { useState } from 'react';
import type { MethodComparable, ValuationRecord } from '@/core/records/valuation';
import { fetchMethodComparables } from '../api';

/** By `ValuationId`. A method is absent until its request has succeeded. */
type Loaded = Record<number, MethodComparable[]>;

export type MethodComparables = ReturnType<typeof useMethodComparables>;

async function fetchInTurn(methods: readonly ValuationRecord[]): Promise<Loaded> {
  const loaded: Loaded = {};
  for (const method of methods) {
    const comparables = method.ValuationId ? await fetchMethodComparables(method) : null;
    if (comparables) loaded[method.ValuationId] = comparables;
  }
  return loaded;
}

/** Kept beside the results, so that they outlive the tab and a reload. All of one load arrive together. */
export function useMethodComparables() {
  const [byMethod, setByMethod] = useState<Loaded>({});

  async function load(methods: readonly ValuationRecord[]) {
    const loaded = await fetchInTurn(methods);
    setByMethod((held) => ({ ...held, ...loaded }));
  }

  return { byMethod, load };
}
