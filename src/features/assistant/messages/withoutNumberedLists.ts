/**
 * Escapes the full stop after a number that starts a line. Turkish writes ordinals with a full stop, and markdown would
 * make a list of them. Other full stops mean nothing in markdown, and escaping them would show backslashes in code.
 */
export const withoutNumberedLists = (markdown: string) => markdown.replace(/^([ \t>*+-]*\d+)\.(?=\s|$)/gm, '$1\\.');
