import { useRef, useState } from 'react';
import {
  differsFromBaseline,
  type FilterChoice,
  type FilterOptionSet,
  type FilterOptions,
  generateFilterSignature,
  getInitialFilterState,
  storeInitialFilterState,
} from '@/core/filters';
import type { PairType } from '../number/numberRules';
import {
  MAX_RADIUS,
  openingRadius,
  ROOM_SETS,
  withBound,
  withBoundsInOrder,
  withoutNarrowing,
  withRoomLists,
  withSet,
  withVisibleChoices,
} from './filterEdits';
import { type RoomKind, useRoomLists } from './useRoomLists';

/** What sets one kind of filter apart from the others. Every function is pure. */
export interface FilterRules<Options extends FilterOptions> {
  /** What the eraser returns to. Without it, the choices that the filter's first opening after launch showed. */
  defaults?: Options;
  /** The radius that the eraser returns to, in metres. */
  defaultRadius?: number;
  /** Reshapes the working copy after a choice in the set `key`. */
  afterSelect?: (options: Options, key: string) => Options;
  /** The kind of property to fetch the `room` and `bathroom` options for. Without a kind, none are fetched. */
  roomKind?: (options: Options) => RoomKind | undefined;
  /** In metres. @default 15000 */
  maxRadius?: number;
}

export interface FilterDraft<Options extends FilterOptions> {
  options: Options;
  radius: number[];
  maxRadius: number;
  /** Whether anything differs from the defaults. */
  hasChanges: boolean;
  isLoadingRooms: boolean;
  setRadius(radius: number[]): void;
  /** Replaces a set by one with a new selection. */
  select(key: string, set: FilterOptionSet): void;
  setBound(key: string, end: PairType, value: string): void;
  /** Moves the other end of a range out of the way, once the user has finished typing this one. */
  orderBounds(key: string, end: PairType): void;
  /** Returns to the defaults. */
  erase(): void;
  /** The model to hand to the screen. */
  confirmed(): Options;
}

/** Only the first write of a launch counts, so this is safe to repeat. */
function firstOpening<Options extends FilterOptions>(options: Options, radius: number[]): FilterChoice<Options> {
  // A filter that has a slider only at a point needs a first radius for each case.
  const signature = generateFilterSignature(options) + (radius[0] ? '_radius' : '');
  const plain = withoutNarrowing(options);
  storeInitialFilterState(signature, plain, radius);

  const { applyToOptions, initialRadius } = getInitialFilterState(signature);
  return { options: applyToOptions(plain) ?? plain, radius: initialRadius ?? radius };
}

/** A hook of its own, so that React Compiler keeps its result while only the radius changes. */
function useShownOptions<Options extends FilterOptions>(
  edited: Options,
  defaults: Options,
  roomKind: FilterRules<Options>['roomKind'],
) {
  const hasRoomSets = Object.keys(ROOM_SETS).some((key) => key in edited);
  const { lists, isLoading } = useRoomLists(hasRoomSets ? roomKind?.(edited) : undefined);
  const options = withVisibleChoices(lists ? withRoomLists(edited, lists) : edited, defaults);
  return { options, isLoadingRooms: isLoading };
}

/** A private copy of a screen's filter and radius. Mount it anew for each opening. */
export function useFilterDraft<Options extends FilterOptions>(
  applied: Options,
  appliedRadius: readonly number[] | undefined,
  rules: FilterRules<Options>,
): FilterDraft<Options> {
  const { afterSelect, roomKind, defaultRadius, maxRadius = MAX_RADIUS } = rules;
  const firstRadius = openingRadius(appliedRadius, maxRadius);

  const [first] = useState(() => firstOpening(applied, firstRadius));
  const defaultOptions = rules.defaults ?? first.options;
  const restingRadius = defaultRadius ? openingRadius([defaultRadius], maxRadius) : [...first.radius];

  const [edited, setEdited] = useState(applied);
  const [radius, setRadius] = useState(firstRadius);
  const lastBound = useRef<{ key: string; end: PairType }>(undefined);

  // Compared by content: a screen that merely renders again must not undo the user's edits.
  const source = JSON.stringify([applied, appliedRadius]);
  const [seenSource, setSeenSource] = useState(source);
  if (source !== seenSource) {
    setSeenSource(source);
    setEdited(applied);
    setRadius(firstRadius);
  }

  const { options, isLoadingRooms } = useShownOptions(edited, defaultOptions, roomKind);

  // Starts from the options that are shown, so that a choice whose row has gone doesn't come back with the row.
  function select(key: string, set: FilterOptionSet) {
    const next = withSet(options, key, set);
    setEdited(withVisibleChoices(afterSelect ? afterSelect(next, key) : next, defaultOptions));
  }

  function setBound(key: string, end: PairType, value: string) {
    lastBound.current = { key, end };
    setEdited((current) => withBound(current, key, end, value));
  }

  function orderBounds(key: string, end: PairType) {
    setEdited((current) => withBoundsInOrder(current, key, end));
  }

  function erase() {
    lastBound.current = undefined;
    setEdited(defaultOptions);
    setRadius(restingRadius);
  }

  // A press on the check button doesn't blur the field that is being typed in, so its pair is still unordered.
  function confirmed() {
    const last = lastBound.current;
    return last ? withBoundsInOrder(options, last.key, last.end) : options;
  }

  return {
    options,
    radius,
    maxRadius,
    hasChanges: differsFromBaseline({ options, radius }, { options: defaultOptions, radius: restingRadius }),
    isLoadingRooms,
    setRadius,
    select,
    setBound,
    orderBounds,
    erase,
    confirmed,
  };
}
