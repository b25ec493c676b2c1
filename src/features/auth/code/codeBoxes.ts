export const CODE_LENGTH = 6;

/** One text for each box: empty, or a single character. */
export type BoxTexts = readonly string[];

export interface BoxEdit {
  texts: BoxTexts;
  /** The box that the focus moves to, if it moves. */
  focus?: number;
}

export const boxTextsOf = (code: string): BoxTexts => Array.from({ length: CODE_LENGTH }, (_, at) => code.charAt(at));

const withText = (texts: BoxTexts, box: number, text: string) => texts.map((held, at) => (at === box ? text : held));

/** In a filled box it lands before or behind the character that was there. */
function pastedCode(text: string, held: string): string | undefined {
  if (text.length === CODE_LENGTH) return text;
  if (!held || text.length !== CODE_LENGTH + 1) return undefined;
  return text.startsWith(held) ? text.slice(1) : text.slice(0, -1);
}

/** A whole code, pasted or filled in by the system, spreads over all boxes. A filled box keeps what it has. */
export function afterTyping(texts: BoxTexts, box: number, text: string): BoxEdit {
  const code = pastedCode(text.replace(/\s/g, ''), texts[box] ?? '');
  if (code) return { texts: boxTextsOf(code), focus: CODE_LENGTH - 1 };
  if (!text) return { texts: withText(texts, box, '') };
  return { texts: withText(texts, box, texts[box] || text.charAt(0)), focus: Math.min(box + 1, CODE_LENGTH - 1) };
}

export function afterBackspace(texts: BoxTexts, box: number): BoxEdit {
  const previous = Math.max(box - 1, 0);
  return { texts: withText(texts, texts[box] ? box : previous, ''), focus: previous };
}
