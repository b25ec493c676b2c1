/**
 * Escapes a number's full stop at the start of a line, so that markdown does not make a list of it: Turkish writes its
 * ordinals that way. Other full stops mean nothing in markdown, and escaping them would show backslashes in code.
 */
export const withoutNumberedLists = (markdown: string) => markdown.replace(/^([ \t>*+-]*\d+)\.(?=\s|$)/gm, '$1\\.');
