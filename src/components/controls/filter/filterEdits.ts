import {
  copyFilterOptions,
  type FilterOptionSet,
  type FilterOptions,
  type RoomTypeOptions,
  withChoicesOf,
} from '@/core/filters';
import { type PairType, pushedPairValue } from '../number/numberRules';

export const MIN_RADIUS = 150;
export const MAX_RADIUS = 15_000;

/** The filter sets whose options the service supplies for the place on the map, each with its `RoomTypeOptions` key. */
export const ROOM_SETS: Readonly<Record<string, keyof RoomTypeOptions>> = { room: 'Rooms', bathroom: 'BathRooms' };

/** Returns the radius at which the slider opens, in whole metres: the smallest if the given one is out of range. */
export function openingRadius(radius: readonly number[] | undefined, maxRadius: number): number[] {
  if (!radius) return [0];
  const metres = Math.ceil(radius[0] ?? 0);
  return [metres < MIN_RADIUS || metres > maxRadius ? MIN_RADIUS : metres];
}

export function withSet<Options extends FilterOptions>(options: Options, key: string, set: FilterOptionSet): Options {
  return { ...options, [key]: set };
}

/** Returns the filter without number bounds and room choices, which are never among a filter's defaults. */
export function withoutNarrowing<Options extends FilterOptions>(options: Options): Options {
  const copy = copyFilterOptions(options);
  for (const [key, set] of Object.entries(copy)) {
    if (set.type === 'numbertext') for (const bound of set.options) bound.value = '0';
    else if (!set.type && key in ROOM_SETS) set.selected = set.multiselect ? [] : null;
  }
  return copy;
}

/** Resets hidden sets and drops choices that a `multiselect` set no longer offers, because the user can't see them. */
export function withVisibleChoices<Options extends FilterOptions>(options: Options, defaults: FilterOptions): Options {
  const ofHiddenSets = Object.entries(defaults).filter(([key]) => options[key]?.isHide);
  const copy = withChoicesOf(options, Object.fromEntries(ofHiddenSets));
  for (const set of Object.values(copy)) {
    // A set without options is still waiting for them, so its choices stay.
    if (set.type || !set.multiselect || set.options.length === 0) continue;
    set.selected = set.selected?.filter((chosen) => set.options.some(({ value }) => value === chosen.value));
  }
  return copy;
}

/**
 * Puts the service's options into the room sets. With `keepsChoices`, a set also offers what is chosen in it, which may
 * come from another place. A set without options is hidden.
 */
export function withRoomLists<Options extends FilterOptions>(
  options: Options,
  lists: RoomTypeOptions,
  keepsChoices: boolean,
): Options {
  return Object.entries(ROOM_SETS).reduce((result, [key, listName]) => {
    const [set, list] = [result[key], lists[listName]];
    if (!set || set.type) return result;
    const chosen = keepsChoices ? [set.selected ?? []].flat() : [];
    const offered = [...list, ...chosen.filter((choice) => !list.some(({ value }) => value === choice.value))];
    return withSet(result, key, { ...set, options: offered, isHide: offered.length === 0, isDisable: false });
  }, options);
}

export function withBound<Options extends FilterOptions>(
  options: Options,
  key: string,
  end: PairType,
  value: string,
): Options {
  const set = options[key];
  if (set?.type !== 'numbertext') return options;
  return withSet(options, key, {
    ...set,
    options: set.options.map((bound) => (bound.key === end ? { ...bound, value } : bound)),
  });
}

/**
 * If the edited bound has met or passed the other bound, moves the other bound beyond it. If either bound is 0, which
 * means no limit, nothing moves.
 */
export function withBoundsInOrder<Options extends FilterOptions>(
  options: Options,
  key: string,
  edited: PairType,
): Options {
  const set = options[key];
  if (set?.type !== 'numbertext') return options;
  const own = set.options.find((bound) => bound.key === edited);
  const other = set.options.find((bound) => bound !== own);
  if (!own || !other) return options;

  const pushed = pushedPairValue(edited, Number(own.value), Number(other.value), own.amount);
  return pushed ? withBound(options, key, other.key, pushed) : options;
}
