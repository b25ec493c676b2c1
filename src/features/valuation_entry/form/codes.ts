import type { SelectOption } from '@/core/options';

type Options = readonly SelectOption<number>[];

export const codesOf = (options: Options): number[] => options.map(({ value }) => value);

/** A stored code, which may be a text, if the list has it. */
export function knownCode(options: Options, code: number | string | null | undefined): number | undefined {
  return codesOf(options).find((value) => String(value) === String(code));
}

export function onlyCodes(options: Options, codes: readonly number[] | null | undefined): SelectOption<number>[] {
  return options.filter(({ value }) => codes?.includes(value));
}

/** The stored codes in the list's order. Those that it lacks follow: they have no chip, and go back as they came. */
export function storedCodes(options: Options, codes: readonly number[] | null | undefined): number[] {
  return [...new Set([...codesOf(onlyCodes(options, codes)), ...(codes ?? [])])];
}
