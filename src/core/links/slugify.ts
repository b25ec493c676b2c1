const foldedLetters = { a: 'áäâà', c: 'ç', e: 'éëêè', g: 'ğ', i: 'ıíïîì', n: 'ñ', o: 'óöôò', s: 'ş', u: 'úüûù' };

const plainLetters = new Map(
  Object.entries(foldedLetters).flatMap(([plain, accented]) => [...accented].map((letter) => [letter, plain])),
);

/** A name as the web site writes it in its paths. The site drops letters that it cannot fold: "São" is "so". */
export function slugify(text: string): string {
  return text
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9 -]/g, (character) => plainLetters.get(character) ?? '')
    .replace(/[ -]+/g, '-');
}
