import type { SelectOption } from '@/core/options';

type Options = readonly SelectOption<number>[];

export const codesOf = (options: Options): number[] => options.map(({ value }) => value);

/** A code as the service stores it. Some records hold codes as texts. */
type StoredCode = number | string | null | undefined;

/** The code, if the list has it. */
export function knownCode(options: Options, code: StoredCode): number | undefined {
  return codesOf(options).find((value) => String(value) === String(code));
}

/**
 * The code as a number, whether or not a list has it. A code for which the form shows no chip is sent back unchanged
 * until the user picks another.
 */
export const storedCode = (code: StoredCode): number | undefined => Number(code) || undefined;

function onlyCodes(options: Options, codes: readonly number[] | null | undefined): SelectOption<number>[] {
  return options.filter(({ value }) => codes?.includes(value));
}

/** The stored codes in the list's order. Codes that the list lacks come last. The form shows no chip for them. */
export function storedCodes(options: Options, codes: readonly StoredCode[] | null | undefined): number[] {
  const stored = codes?.flatMap((code) => storedCode(code) ?? []) ?? [];
  return [...new Set([...codesOf(onlyCodes(options, stored)), ...stored])];
}
