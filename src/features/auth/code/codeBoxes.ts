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

/**
 * Removes a filled box's old character from the box's new text. If the box held "1" and the user types "2", the text is
 * "12" or "21", and "2" is returned.
 */
function withoutHeld(text: string, held: string): string {
  if (!held || text.length === 1 || text.length === CODE_LENGTH) return text;
  return text.startsWith(held) ? text.slice(1) : text.slice(0, -1);
}

/** A whole code, pasted or filled in by the system, spreads over all boxes. Other text replaces what the box held. */
export function afterTyping(texts: BoxTexts, box: number, text: string): BoxEdit {
  const entered = withoutHeld(text.replace(/\s/g, ''), texts[box] ?? '');
  if (entered.length === CODE_LENGTH) return { texts: boxTextsOf(entered), focus: CODE_LENGTH - 1 };
  if (!entered) return { texts: withText(texts, box, '') };
  return { texts: withText(texts, box, entered.charAt(0)), focus: Math.min(box + 1, CODE_LENGTH - 1) };
}

export function afterBackspace(texts: BoxTexts, box: number): BoxEdit {
  const previous = Math.max(box - 1, 0);
  return { texts: withText(texts, texts[box] ? box : previous, ''), focus: previous };
}
