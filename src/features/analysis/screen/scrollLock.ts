/**
 * The headers fold away only if there is at least this much to scroll. With less, folding them would leave nothing to
 * scroll, and so no way to unfold them.
 */
const LEAST_OVERFLOW = 200;

/** Decides from a list's measurements whether the headers must stay unfolded. */
export function createScrollLock(setLocked: (isLocked: boolean) => void) {
  const heights = { list: 0, content: 0 };
  let isOpen = true;

  function decide() {
    if (heights.list > 0 && heights.content > 0) setLocked(heights.content - heights.list < LEAST_OVERFLOW);
  }

  return {
    /**
     * Takes a new height and decides again. Once the content is higher than the list, the decision stands until
     * `reopen`, because folding the headers changes the list's height too.
     */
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
