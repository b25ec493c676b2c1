const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  '#39': "'",
  nbsp: '\u00A0',
};

const REPLACEMENTS: [RegExp, string][] = [
  [/\(c\)/gi, '©'],
  [/\(r\)/gi, '®'],
  [/\(tm\)/gi, '™'],
  [/\+-/g, '±'],
  [/\.{2,}/g, '…'],
  [/(^|[^-])---(?!-)/g, '$1—'],
  [/(^|[^-])--(?!-)/g, '$1–'],
];

/**
 * Puts typographic quotes, dashes and signs into a text. `before` is the piece of text in front of `run`, such as a
 * bold word. Its last character decides whether a quote at the start of `run` opens or closes.
 */
export function typeset(run: string, before = ''): string {
  const decoded = run.replace(/&(amp|lt|gt|quot|apos|#39|nbsp);/g, (entity, name: string) => ENTITIES[name] ?? entity);
  const text = REPLACEMENTS.reduce((result, [pattern, sign]) => result.replace(pattern, sign), decoded);

  return text.replace(/["']/g, (quote, at: number) => {
    const opens = /^[\s([{—–]?$/.test(at > 0 ? text.charAt(at - 1) : before.slice(-1));
    if (quote === '"') return opens ? '“' : '”';
    return opens ? '‘' : '’';
  });
}
