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
