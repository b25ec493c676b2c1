/*
 * Turns a seed into a repeatable stream of numbers, with handier draws built on it. The seed's
 * parts are hashed into one 32-bit state that each draw moves on, so a result depends on how many
 * draws came before it. Adding or reordering draws in a caller therefore changes all later ones
 * from that generator.
 */
import { createHash } from 'node:crypto';

export interface Random {
  /** From 0 up to, not including, 1. */
  next(): number;
  between(least: number, most: number): number;
  /** Both ends included. */
  integer(least: number, most: number): number;
  chance(probability: number): boolean;
  pick<Item>(items: readonly Item[]): Item;
  shuffle<Item>(items: readonly Item[]): Item[];
  uuid(): string;
}

/** The same seed gives the same draws on every run and machine: `seeded('listings', district.id)`. */
export function seeded(...seed: (string | number)[]): Random {
  let state = createHash('sha1').update(seed.join('|')).digest().readInt32LE();

  // Mulberry32.
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const integer = (least: number, most: number) => least + Math.floor(next() * (most - least + 1));

  return {
    next,
    integer,
    between: (least, most) => least + next() * (most - least),
    chance: (probability) => next() < probability,
    pick(items) {
      // For an empty list `integer(0, -1)` gives 0, so the item is undefined and the check below
      // throws.
      const item = items[integer(0, items.length - 1)];
      if (item === undefined) throw new Error('There is nothing to pick from.');
      return item;
    },
    shuffle: (items) =>
      items
        .map((item) => ({ item, order: next() }))
        .sort((a, b) => a.order - b.order)
        .map(({ item }) => item),
    uuid: () => 'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, () => integer(0, 15).toString(16)),
  };
}
