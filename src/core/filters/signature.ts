import type { FilterOptions } from './filterOptions';

const SIGNATURE_LENGTH = 22;

/** The 128-bit FNV-1a hash of a text. */
function hash(text: string): bigint {
  let value = 0x6c62272e07bb014262b821756295c58dn;
  for (let i = 0; i < text.length; i++) {
    value = BigInt.asUintN(128, (value ^ BigInt(text.charCodeAt(i))) * 0x1000000000000000000013bn);
  }
  return value;
}

/**
 * Returns a key for a filter screen, made from the keys and kinds of its sets, so that each screen has its own baseline
 * for the reset. Options and `isHide` do not count, because they change as the room lists load.
 */
export function generateFilterSignature(options: FilterOptions): string {
  const shape = Object.entries(options)
    .map(([key, set]) => JSON.stringify([key, set.type ?? 'default', 'multiselect' in set && set.multiselect === true]))
    .sort();
  return hash(shape.join()).toString(36).padStart(SIGNATURE_LENGTH, '0').slice(-SIGNATURE_LENGTH);
}
