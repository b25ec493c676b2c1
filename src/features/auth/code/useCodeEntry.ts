import { useRef, useState } from 'react';
import { type BoxTexts, boxTextsOf } from './codeBoxes';

const CODE_LIFETIME_SECONDS = 300;

export type CodeEntry = ReturnType<typeof useCodeEntry>;

/** Empties the boxes. With a `code`, only if they still hold that code, since the user may have entered another. */
type EmptyBoxes = (code?: string) => void;

/**
 * The boxes' texts and the time left. `onFilled` runs the first time that all boxes are full, and not again until
 * `reset` has been called.
 */
export function useCodeEntry(onFilled: (code: string, empty: EmptyBoxes) => void) {
  const [texts, setTexts] = useState(boxTextsOf(''));
  const [time, setTime] = useState(CODE_LIFETIME_SECONDS);
  // A ref, because a system fills in a code with several events before the next render.
  const wasFilled = useRef(false);

  const empty: EmptyBoxes = (code) =>
    setTexts((held) => (code === undefined || held.join('') === code ? boxTextsOf('') : held));

  return {
    texts,
    code: texts.join(''),
    isFull: texts.every(Boolean),
    time,
    setTime,
    setTexts(next: BoxTexts) {
      setTexts(next);
      if (wasFilled.current || !next.every(Boolean)) return;
      wasFilled.current = true;
      onFilled(next.join(''), empty);
    },
    empty,
    /** Starts the countdown one second short, because a code that has just been sent is already a moment old. */
    restartCountdown: () => setTime(CODE_LIFETIME_SECONDS - 1),
    reset() {
      setTexts(boxTextsOf(''));
      setTime(CODE_LIFETIME_SECONDS);
      wasFilled.current = false;
    },
  };
}
