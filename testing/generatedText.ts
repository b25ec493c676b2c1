import fc from 'fast-check';

/** Texts that mix a format's own pieces with noise. Noise alone would rarely get past a parser's first check. */
export const textMadeOf = (...pieces: string[]) =>
  fc
    .array(
      fc.oneof(
        { weight: 4, arbitrary: fc.constantFrom(...pieces) },
        { weight: 1, arbitrary: fc.string({ unit: 'binary' }) },
      ),
      { maxLength: 20, size: 'max' },
    )
    .map((parts) => parts.join(''));
