import { TransportFailure } from './interface';

/** Beside a record, after a comma or before one, a bare null can only be another row of its list. */
const NULL_ROWS = [
  /(?<=\})(?:\s*,\s*null)+(?=\s*[,\]])/g,
  /(?<=\[\s*)(?:null\s*,\s*)+(?=\{)/g,
  /(?<=\[\s*)null(?=\s*\])/g,
];

/** Matches values only: inside a text the closing quote has a backslash before it, and after a name comes a colon. */
const BROKEN_FIGURES = /(\w*"\s*:\s*)?"(?:NaN|-?Infinity)"(?=\s*[,\]}]|\s*$)/g;

/** In these fields, "Infinity" may be a real text: an agency may well be called that. */
const HOLDS_A_TEXT = /(name|title|slogan|text|note|description|message|address|label)"\s*:\s*$/i;

/** How a null begins that is an item of a list. A field's null has a colon before it. */
const NULL_ITEMS = [',null', ', null', '[null', '[ null'];

/** Searches first, as `includes` is native and the patterns are not: on phones that matters for a body of megabytes. */
function tidied(text: string): string {
  const hasBrokenFigure = text.includes('NaN"') || text.includes('Infinity"');
  const mended = (found: string, field = '') => (HOLDS_A_TEXT.test(field) ? found : `${field}null`);
  const figured = hasBrokenFigure ? text.replace(BROKEN_FIGURES, mended) : text;
  const hasNullItem = NULL_ITEMS.some((start) => figured.includes(start));
  return hasNullItem ? NULL_ROWS.reduce((rest, rows) => rest.replace(rows, ''), figured) : figured;
}

/**
 * An empty body gives `undefined`. Two things that a service sends and no reader expects are put right once and for all: a
 * division by zero, written as a text, counts as missing, and a list has no null among its records.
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
