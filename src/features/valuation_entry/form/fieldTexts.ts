/** A stored or listed number as a field's text. */
export const fieldText = (value: number | string | null | undefined): string => String(value ?? '');

/** The whole number at the start of a field's text, or what the request sends for an empty field. */
export function wholeNumber<Fallback>(text: string, whenEmpty: Fallback): number | Fallback {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? whenEmpty : number;
}
