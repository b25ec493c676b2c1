/** With less than this to scroll, folding the headers away would leave nothing to scroll back with. */
const LEAST_OVERFLOW = 200;

/** Decides from a list's measurements whether the headers must stay unfolded. */
export function createScrollLock(setLocked: (isLocked: boolean) => void) {
  const heights = { list: 0, content: 0 };
  let isOpen = true;

  function decide() {
    if (heights.list > 0 && heights.content > 0) setLocked(heights.content - heights.list < LEAST_OVERFLOW);
  }

  return {
    /** Folding changes the list's height too, so nothing is decided again once the content is higher than the list. */
    measure(part: keyof typeof heights, height: number) {
      if (height <= 0) return;
      heights[part] = height;
      if (!isOpen) return;
      decide();
      isOpen = heights.list === 0 || heights.content <= heights.list;
    },
    reopen() {
      isOpen = true;
      decide();
    },
  };
}
