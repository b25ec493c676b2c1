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
import { isEqualObjects } from '@/core/text';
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

/** The rules that differ between the kinds of filter. Every function is pure. */
export interface FilterRules<Options extends FilterOptions> {
  /** The choices that the eraser button restores. By default, those of the filter's first opening since launch. */
  defaults?: Options;
  /** The radius that the eraser button restores, in metres. */
  defaultRadius?: number;
  /** Called after a choice in the set `key`. Returns the filter with its other sets adjusted to that choice. */
  afterSelect?: (options: Options, key: string) => Options;
  /** The kind of property to fetch the `room` and `bathroom` options for. Without a kind, none are fetched. */
  roomKind?: (options: Options) => RoomKind | undefined;
  /** The greatest radius, in metres. @default 15000 */
  maxRadius?: number;
}

export interface FilterDraft<Options extends FilterOptions> {
  options: Options;
  radius: number[];
  maxRadius: number;
  /** Whether anything in the filter differs from the defaults. */
  hasChanges: boolean;
  isLoadingRooms: boolean;
  setRadius(radius: number[]): void;
  /** Replaces the set `key` by one with a new selection. */
  select(key: string, set: FilterOptionSet): void;
  setBound(key: string, end: PairType, value: string): void;
  /** Called when the user has finished editing one bound. Moves the other bound if the two have met or crossed. */
  orderBounds(key: string, end: PairType): void;
  /** Resets the filter and the radius to their defaults. */
  erase(): void;
  /** Returns the edited filter, for the screen to apply. */
  confirmed(): Options;
}

/** Returns the choices of the filter's first opening since launch. Only the first call stores them. */
function firstOpening<Options extends FilterOptions>(options: Options, radius: number[]): FilterChoice<Options> {
  // Some filters have a radius only while the map is at a point. For these, the first opening with a radius and the
  // first opening without a radius are stored separately.
  const signature = generateFilterSignature(options) + (radius[0] ? '_radius' : '');
  const plain = withoutNarrowing(options);
  storeInitialFilterState(signature, plain, radius);

  const { applyToOptions, initialRadius } = getInitialFilterState(signature);
  return { options: applyToOptions(plain) ?? plain, radius: initialRadius ?? radius };
}

/** This is a separate hook so that React Compiler keeps its result while only the radius changes. */
function useShownOptions<Options extends FilterOptions>(
  applied: Options,
  edited: Options,
  defaults: Options,
  roomKind: FilterRules<Options>['roomKind'],
) {
  const hasRoomSets = Object.keys(ROOM_SETS).some((key) => key in edited);
  const kind = roomKind?.(edited);
  const { lists, isLoading } = useRoomLists(hasRoomSets ? kind : undefined);
  // The applied rooms are shown even where the place has none of them. Another kind of property has its own.
  const isAppliedKind = isEqualObjects(kind, roomKind?.(applied));
  const options = withVisibleChoices(lists ? withRoomLists(edited, lists, isAppliedKind) : edited, defaults);
  return { options, isLoadingRooms: isLoading };
}

/** Holds a copy of a screen's filter and radius for editing. Mount it anew for each opening. */
export function useFilterDraft<Options extends FilterOptions>(
  applied: Options,
  appliedRadius: readonly number[] | undefined,
  rules: FilterRules<Options>,
): FilterDraft<Options> {
  const { afterSelect, roomKind, defaultRadius, maxRadius = MAX_RADIUS } = rules;
  const firstRadius = openingRadius(appliedRadius, maxRadius);

  const [first, setFirst] = useState(() => firstOpening(applied, firstRadius));
  const defaultOptions = rules.defaults ?? first.options;
  const restingRadius = defaultRadius ? openingRadius([defaultRadius], maxRadius) : [...first.radius];

  const [edited, setEdited] = useState(applied);
  const [radius, setRadius] = useState(firstRadius);
  const lastBound = useRef<{ key: string; end: PairType }>(undefined);

  // When the screen's filter or radius changes, the edits are discarded. Filter and radius are compared by content,
  // because a screen may pass new but equal objects each time it renders.
  const source = JSON.stringify([applied, appliedRadius]);
  const [seenSource, setSeenSource] = useState(source);
  if (source !== seenSource) {
    setSeenSource(source);
    setFirst(firstOpening(applied, firstRadius));
    setEdited(applied);
    setRadius(firstRadius);
  }

  const { options, isLoadingRooms } = useShownOptions(applied, edited, defaultOptions, roomKind);

  // Starts from `options`, in which hidden sets are reset. In `edited` they still have their old choices, which would
  // return when such a set is shown again.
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

  // When a field loses the focus, its set's bounds are put in order. A press on the check button doesn't take the focus
  // away, so this is done here too.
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
