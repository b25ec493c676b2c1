import type { SelectOption } from '@/core/options';

type Options = readonly SelectOption<number>[];

export const codesOf = (options: Options): number[] => options.map(({ value }) => value);

/** As the service stores it: some records hold their codes as texts. */
type StoredCode = number | string | null | undefined;

/** The code, if the list has it. */
export function knownCode(options: Options, code: StoredCode): number | undefined {
  return codesOf(options).find((value) => String(value) === String(code));
}

/** The code, whether or not a list has it. One without a chip is sent back as it was until the user picks another. */
export const storedCode = (code: StoredCode): number | undefined => Number(code) || undefined;

function onlyCodes(options: Options, codes: readonly number[] | null | undefined): SelectOption<number>[] {
  return options.filter(({ value }) => codes?.includes(value));
}

/** The stored codes in the list's order. Codes that the list lacks come last, and have no chip either. */
export function storedCodes(options: Options, codes: readonly StoredCode[] | null | undefined): number[] {
  const stored = codes?.flatMap((code) => storedCode(code) ?? []) ?? [];
  return [...new Set([...codesOf(onlyCodes(options, stored)), ...stored])];
}
