/** Builds each `Intl` formatter once and keeps it, because on phones building one is far slower than using it. */
function builtOnce<Options, Formatter>(build: (locale: string, options: Options) => Formatter) {
  const built = new Map<string, Formatter>();
  return (locale: string, options: Options): Formatter => {
    const key = `${locale} ${JSON.stringify(options)}`;
    const formatter = built.get(key) ?? build(locale, options);
    built.set(key, formatter);
    return formatter;
  };
}

export const numberFormatter = builtOnce((locale, options: Intl.NumberFormatOptions) => {
  try {
    return new Intl.NumberFormat(locale, options);
  } catch {
    return new Intl.NumberFormat('en-US', options);
  }
});

export const dateFormatter = builtOnce(
  (locale, options: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(locale, options),
);

/** Amounts are whole numbers, but those below 10, such as a rent per m² in euros, have up to two decimals. */
export const amountDigits = (amount: number) => ({ maximumFractionDigits: Math.abs(amount) < 10 ? 2 : 0 });
