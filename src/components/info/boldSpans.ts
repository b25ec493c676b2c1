const BOLD_SPAN = /(\*\*[^*]+\*\*|<b>[^<]+<\/b>)/;
const MARKERS = [
  ['**', '**'],
  ['<b>', '</b>'],
] as const;

export interface TextSpan {
  text: string;
  isBold: boolean;
}

/** Splits a text into bold and other parts. Bold parts are written between double asterisks or bold tags. */
export function boldSpans(markup: string): TextSpan[] {
  return markup
    .split(BOLD_SPAN)
    .map((piece) => {
      const markers = MARKERS.find(([open, close]) => piece.startsWith(open) && piece.endsWith(close));
      return markers
        ? { text: piece.slice(markers[0].length, -markers[1].length), isBold: true }
        : { text: piece, isBold: false };
    })
    .filter(({ text }) => text !== '');
}
