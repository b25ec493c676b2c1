import { useRef, useState } from 'react';
import {
  type FilterOptionSet,
  type FilterOptions,
  generateFilterSignature,
  getInitialFilterState,
  hasChangesFromInitial,
  storeInitialFilterState,
} from '@/core/filters';
import type { PairType } from '../number/numberRules';
import {
  MAX_RADIUS,
  openingRadius,
  ROOM_SETS,
  withBound,
  withBoundsInOrder,
  withRoomLists,
  withSet,
} from './filterEdits';
import { type RoomKind, useRoomLists } from './useRoomLists';

/** What sets one kind of filter apart from the others. Every function is pure. */
export interface FilterRules<Options extends FilterOptions> {
  /** The working copy at opening. By default the screen's model as it is. */
  opening?: (options: Options) => Options;
  /** What the eraser returns to, taken at the first opening after launch. By default the screen's model as it is. */
  baseline?: (options: Options) => Options;
  /** Tells apart filters of one shape that need a baseline each, such as those of two kinds of property. */
  scope?: string;
  /** Reshapes the working copy after a choice in the set `key`. */
  afterSelect?: (options: Options, key: string) => Options;
  /** The kind of property to fetch the `room` and `bathroom` options for. Nothing fetches none. */
  roomKind?: (options: Options) => RoomKind | undefined;
  /** In metres. @default 15000 */
  maxRadius?: number;
}

export interface FilterDraft<Options extends FilterOptions> {
  options: Options;
  radius: number[];
  maxRadius: number;
  /** Whether anything differs from the baseline. */
  hasChanges: boolean;
  isLoadingRooms: boolean;
  setRadius(radius: number[]): void;
  /** Replaces a set by one with a new selection. */
  select(key: string, set: FilterOptionSet): void;
  setBound(key: string, end: PairType, value: string): void;
  /** Returns to the baseline. */
  erase(): void;
  /** The model to hand to the screen. */
  confirmed(): Options;
}

/** A private copy of a screen's filter and radius. Mount it anew for each opening. */
export function useFilterDraft<Options extends FilterOptions>(
  applied: Options,
  appliedRadius: readonly number[] | undefined,
  { opening, baseline, scope = '', afterSelect, roomKind, maxRadius = MAX_RADIUS }: FilterRules<Options>,
): FilterDraft<Options> {
  const openingOptions = opening ? opening(applied) : applied;
  const baselineOptions = baseline ? baseline(applied) : applied;
  const firstRadius = openingRadius(appliedRadius, maxRadius);

  const [edited, setEdited] = useState(openingOptions);
  const [radius, setRadius] = useState(firstRadius);
  const lastBound = useRef<{ key: string; end: PairType }>(undefined);

  // Only the first write of a launch counts, so this is safe to repeat, and the first render can already compare.
  const [signature] = useState(() => {
    const shape = generateFilterSignature(applied) + scope;
    storeInitialFilterState(shape, baselineOptions, firstRadius);
    return shape;
  });

  // Compared by content: a screen that merely renders again must not undo the user's edits.
  const source = JSON.stringify([applied, appliedRadius]);
  const [seenSource, setSeenSource] = useState(source);
  if (source !== seenSource) {
    setSeenSource(source);
    setEdited(openingOptions);
    setRadius(firstRadius);
  }

  const hasRoomSets = Object.keys(ROOM_SETS).some((key) => key in edited);
  const rooms = useRoomLists(hasRoomSets ? roomKind?.(edited) : undefined);
  const options = rooms.lists ? withRoomLists(edited, rooms.lists) : edited;

  function select(key: string, set: FilterOptionSet) {
    setEdited((current) => {
      const next = withSet(current, key, set);
      return afterSelect ? afterSelect(next, key) : next;
    });
  }

  function setBound(key: string, end: PairType, value: string) {
    lastBound.current = { key, end };
    setEdited((current) => withBound(current, key, end, value));
  }

  function erase() {
    const stored = getInitialFilterState(signature);
    lastBound.current = undefined;
    setEdited(stored.applyToOptions(baselineOptions) ?? baselineOptions);
    setRadius(stored.initialRadius ?? firstRadius);
  }

  // A press on the check button doesn't blur the field that is being typed in, so its pair is still unordered.
  function confirmed() {
    const last = lastBound.current;
    return last ? withBoundsInOrder(options, last.key, last.end) : options;
  }

  // Not `options`: a row that the service hides would make the two incomparable, and the eraser would never show.
  const hasChanges = hasChangesFromInitial(signature, edited, radius);

  return {
    options,
    radius,
    maxRadius,
    hasChanges,
    isLoadingRooms: rooms.isLoading,
    setRadius,
    select,
    setBound,
    erase,
    confirmed,
  };
}
