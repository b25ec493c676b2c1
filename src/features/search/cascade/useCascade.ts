import { useState } from 'react';
import { type LatestRequest, useLatestRequest, useRetryOnReconnect } from '@/core/requests';
import type { RegionOption } from './region';

export interface RegionList {
  /** What the list holds, for the log. */
  name: string;
  /** `parents` are the choices above the list, from the top down. Resolves to `null` for the empty answer. */
  load(parents: readonly RegionOption[], signal: AbortSignal): Promise<RegionOption[] | null>;
}

/** Returns what to choose at a depth. `options` are the options there, or `undefined` if their request failed. */
type Picker = (depth: number, options: readonly RegionOption[] | undefined) => RegionOption | undefined;

interface CascadeState {
  /** The choices, from the top down. */
  chosen: readonly RegionOption[];
  /** The options at each depth, as far down as they are known. */
  lists: readonly (readonly RegionOption[])[];
  /** The list below the known ones is being loaded. */
  isLoading?: boolean;
  /** Set if a list could not be read. Requests that list again, and goes on from there. */
  retry?: () => void;
}

interface Descent {
  request: LatestRequest;
  lowerLists: readonly RegionList[];
  onChange: (state: CascadeState) => void;
  pick?: Picker;
  /** Goes into the log line of a failure. */
  purpose?: string;
}

/**
 * Shows the choices and loads the list below them. If `pick` returns a choice for that list, the list below the choice
 * is loaded too, and so on.
 */
function descend(from: CascadeState, descent: Descent): void {
  const { request, lowerLists, onChange, pick, purpose = '' } = descent;
  const { chosen, lists } = from;
  const next = lowerLists[chosen.length - 1];
  request.cancel();
  onChange({ ...from, isLoading: !!next });
  if (!next) return;

  function receive(options: RegionOption[] | null) {
    const retry = from.retry ?? (options ? undefined : () => descend(from, descent));
    const known = { chosen, lists: [...lists, options ?? []], retry };
    const choice = pick?.(chosen.length, options ?? undefined);
    if (choice) descend({ ...known, chosen: [...chosen, choice] }, descent);
    else onChange(known);
  }

  void request.run((signal) => next.load(chosen, signal), {
    onAnswer: receive,
    onError(error) {
      console.error(`Error fetching ${next.name}${purpose}:`, error);
      receive(null);
    },
  });
}

export type Cascade = ReturnType<typeof useCascade>;

/**
 * The state of several dropdowns, where each choice decides the options of the next dropdown. If the user chooses
 * again, the options that were still loading for the old choice are dropped.
 */
export function useCascade(topOptions: readonly RegionOption[], lowerLists: readonly RegionList[]) {
  const request = useLatestRequest();
  const [{ chosen, lists, isLoading = false, retry }, onChange] = useState<CascadeState>({
    chosen: [],
    lists: [topOptions],
  });
  const descent = { request, lowerLists, onChange };

  useRetryOnReconnect(retry !== undefined, () => retry?.());

  function hold(state: CascadeState) {
    request.cancel();
    onChange(state);
  }

  return {
    chosen,
    retry,
    optionsAt: (depth: number) => lists[depth] ?? [],
    isLoadingAt: (depth: number) => isLoading && depth === lists.length,

    choose(depth: number, option: RegionOption) {
      descend({ chosen: [...chosen.slice(0, depth), option], lists: lists.slice(0, depth + 1) }, descent);
    },

    clear: (depth: number) => hold({ chosen: chosen.slice(0, depth), lists: lists.slice(0, depth + 1) }),

    /** Chooses from the top down, loading each list on the way. */
    fill(pick: Picker, purpose?: string) {
      const top = pick(0, topOptions);
      descend({ chosen: top ? [top] : [], lists: [topOptions] }, { ...descent, pick, purpose });
    },

    /** Shows choices without loading their lists. */
    show: (path: readonly RegionOption[]) => hold({ chosen: path, lists: [topOptions] }),
  };
}
