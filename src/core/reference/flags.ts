/** What turns "A" into the regional-indicator symbol for A. */
const REGIONAL_INDICATOR_OFFSET = 127397;

/** The flag emoji of a two-letter country code. */
export function getFlag(countryCode: string): string {
  const letters = [...countryCode.toUpperCase()];
  return String.fromCodePoint(...letters.map((letter) => REGIONAL_INDICATOR_OFFSET + letter.charCodeAt(0)));
}
