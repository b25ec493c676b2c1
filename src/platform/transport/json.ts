import { TransportFailure } from './interface';

/** As values only: such a text inside another has a backslash before its closing quote, and a name has a colon after it. */
const BROKEN_FIGURES = /"(?:NaN|-?Infinity)"(?=\s*[,\]}]|\s*$)/g;

/**
 * An empty body gives `undefined`. A service that has divided by zero writes the result as a text, which no reader of a
 * number expects: here it counts as missing.
 */
export function parseJson(text: string): unknown {
  if (text.trim() === '') return undefined;
  // The search is native and the pattern is not: on phones that matters for a body of megabytes.
  const isBroken = text.includes('NaN"') || text.includes('Infinity"');
  try {
    return JSON.parse(isBroken ? text.replace(BROKEN_FIGURES, 'null') : text);
  } catch {
    // The engine's own message quotes the body, which may hold a token.
    throw new SyntaxError(TransportFailure.Unparsable);
  }
}
