import { useState } from 'react';
import { useLatestRequest } from '@/core/requests';
import type { RegionOption } from './region';

export interface RegionList {
  /** What the list holds, for the log. */
  name: string;
  /** `parents` are the choices above the list, from the top down. */
  load(parents: readonly RegionOption[], signal: AbortSignal): Promise<RegionOption[]>;
}

/** Names the choice at a depth, given the options there; those are absent when their request failed. */
type Picker = (depth: number, options: readonly RegionOption[] | undefined) => RegionOption | undefined;

interface CascadeState {
  /** The choices, from the top down. */
  chosen: readonly RegionOption[];
  /** The options at each depth, as far down as they are known. */
  lists: readonly (readonly RegionOption[])[];
  /** The list after the known ones is on its way. */
  isLoading: boolean;
}

export type Cascade = ReturnType<typeof useCascade>;

/** Selects in which each choice decides the options of the next. An answer for an earlier choice is dropped. */
export function useCascade(topOptions: readonly RegionOption[], lowerLists: readonly RegionList[]) {
  const request = useLatestRequest();
  const [state, setState] = useState<CascadeState>({ chosen: [], lists: [topOptions], isLoading: false });

  /** Takes the choices and loads the list below them. While `pick` names a choice there, it goes on down. */
  const descend = ({ chosen, lists }: Omit<CascadeState, 'isLoading'>, pick?: Picker, purpose = '') => {
    const next = lowerLists[chosen.length - 1];
    request.cancel();
    setState({ chosen, lists, isLoading: !!next });
    if (!next) return;

    function receive(options: RegionOption[] | undefined) {
      const known = [...lists, options ?? []];
      const choice = pick?.(chosen.length, options);
      if (choice) descend({ chosen: [...chosen, choice], lists: known }, pick, purpose);
      else setState({ chosen, lists: known, isLoading: false });
    }

    void request.run((signal) => next.load(chosen, signal), {
      onAnswer: receive,
      onError(error) {
        console.error(`Error fetching ${next.name}${purpose}:`, error);
        receive(undefined);
      },
    });
  };

  function hold(chosen: readonly RegionOption[], lists: CascadeState['lists']) {
    request.cancel();
    setState({ chosen, lists, isLoading: false });
  }

  const { chosen, lists, isLoading } = state;

  return {
    chosen,
    optionsAt: (depth: number) => lists[depth] ?? [],
    isLoadingAt: (depth: number) => isLoading && depth === lists.length,

    choose(depth: number, option: RegionOption) {
      descend({ chosen: [...chosen.slice(0, depth), option], lists: lists.slice(0, depth + 1) });
    },

    clear: (depth: number) => hold(chosen.slice(0, depth), lists.slice(0, depth + 1)),

    /** Chooses from the top down, loading each list on the way. `purpose` goes into the log line of a failure. */
    fill(pick: Picker, purpose?: string) {
      const top = pick(0, topOptions);
      descend({ chosen: top ? [top] : [], lists: [topOptions] }, pick, purpose);
    },

    /** Shows choices without loading their lists. */
    show: (path: readonly RegionOption[]) => hold(path, [topOptions]),
  };
}
