import { TransportFailure } from './interface';

/**
 * Matches the nulls after a record of a list, those before its first record, and a null that is the only item. Next
 * to a record, a null without a field name can only be an item of the same list.
 */
const NULL_ROWS = [
  /(?<=\})(?:\s*,\s*null)+(?=\s*[,\]])/g,
  /(?<=\[\s*)(?:null\s*,\s*)+(?=\{)/g,
  /(?<=\[\s*)null(?=\s*\])/g,
];

/**
 * Matches "NaN" and "Infinity" only where they are a whole value. Quoted within a longer text, the word is written
 * `\"NaN\"`, with a backslash before the closing quote. As a field name, it has a colon after it. Neither matches.
 */
const BROKEN_FIGURES = /(\w*"\s*:\s*)?"(?:NaN|-?Infinity)"(?=\s*[,\]}]|\s*$)/g;

/** In these fields "Infinity" may be a real text, such as the name of an agency. */
const HOLDS_A_TEXT = /(name|title|slogan|text|note|description|message|address|label)"\s*:\s*$/i;

/** A null that is an item of a list, with what stands before it. A field's null has a colon before it. */
const NULL_ITEMS = [',null', ', null', '[null', '[ null'];

/**
 * Removes from a JSON text the two faults that `parseJson` describes. It looks for them with `includes` first, which is
 * native code: on a phone, the patterns are slow for a body of megabytes.
 */
function tidied(text: string): string {
  const hasBrokenFigure = text.includes('NaN"') || text.includes('Infinity"');
  const mended = (found: string, field = '') => (HOLDS_A_TEXT.test(field) ? found : `${field}null`);
  const figured = hasBrokenFigure ? text.replace(BROKEN_FIGURES, mended) : text;
  const hasNullItem = NULL_ITEMS.some((start) => figured.includes(start));
  return hasNullItem ? NULL_ROWS.reduce((rest, rows) => rest.replace(rows, ''), figured) : figured;
}

/**
 * Returns `undefined` for an empty body. Corrects two faults of the services for all callers. Where a division by zero
 * has left the text "NaN" or "Infinity" in place of a number, it becomes null. Nulls among the records of a list are
 * removed.
 */
export function parseJson(text: string): unknown {
  if (text.trim() === '') return undefined;
  try {
    return JSON.parse(tidied(text));
  } catch {
    // The engine's own message quotes the body, which may hold a token.
    throw new SyntaxError(TransportFailure.Unparsable);
  }
}
