/**
 * Keeps a number and a full stop at the start of a line as typed: Turkish writes its ordinals that way. Other full
 * stops are no markdown, and escaping them too would show as backslashes in code.
 */
export const withoutNumberedLists = (markdown: string) => markdown.replace(/^([ \t>*+-]*\d+)\.(?=\s|$)/gm, '$1\\.');
