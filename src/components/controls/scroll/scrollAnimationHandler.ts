import type { ScrollAnimationValues, ScrollDirection } from '@/contexts';
import { percentHeightPixel } from '@/core/device';
import { system } from '@/platform/system';

/** The fields of a scroll event that the handlers read. */
export interface ScrollSample {
  contentOffset: { y: number };
  contentSize: { height: number };
  layoutMeasurement: { height: number };
}

/** How many events in a row must have a new direction before it counts, so that a trembling finger has no effect. */
const SAMPLES_TO_SETTLE = 4;

const getDynamicThreshold = () => Math.round(percentHeightPixel(14));

/** Returns the distance over which headers collapse and come back. */
export const getDynamicThrottle = () => Math.round(percentHeightPixel(system.isAndroid ? 10 : 7));

/** Returns whether a scroll event may change the values. If the content fits its frame, this resets them instead. */
function admit(values: ScrollAnimationValues, isFocused: boolean, sample: ScrollSample): boolean {
  'worklet';
  if (values.locked.get() || !isFocused) return false;
  if (sample.contentSize.height > sample.layoutMeasurement.height) return true;

  values.height.set(0);
  values.direction.set('up');
  values.prevScroll.set(sample.contentOffset.y);
  values.start.set(0);
  values.end.set(0);
  values._potentialDirection.set('up');
  values._directionSampleCount.set(0);
  return false;
}

/** Returns the scroll position: 0 at the top and beyond it, and the content's whole height at the bottom and beyond. */
function positionOf({ contentOffset: { y }, contentSize, layoutMeasurement }: ScrollSample): number {
  'worklet';
  if (y <= 0) return 0;
  return y + layoutMeasurement.height >= contentSize.height ? contentSize.height : y;
}

function countTowards(values: ScrollAnimationValues, direction: ScrollDirection) {
  'worklet';
  const count = direction === values._potentialDirection.get() ? values._directionSampleCount.get() + 1 : 1;
  const turns = count >= SAMPLES_TO_SETTLE && direction !== values.direction.get();
  values._potentialDirection.set(direction);
  values._directionSampleCount.set(turns ? 0 : count);
  if (turns) values.direction.set(direction);
}

/**
 * Returns the UI-thread handlers that update the shared scroll values. Each drag sets `start` and `end` near the
 * current position, so that headers collapse and come back over the same short distance anywhere in a list.
 */
export function scrollAnimationHandler(values: ScrollAnimationValues, isFocused: boolean) {
  const threshold = getDynamicThreshold();
  const bandLength = getDynamicThrottle();
  const usableHeight = percentHeightPixel(100) - 100;

  return {
    onBeginDrag: (sample: ScrollSample) => {
      'worklet';
      if (!admit(values, isFocused, sample)) return;
      const { y } = sample.contentOffset;
      const shortfall = usableHeight - sample.contentSize.height;
      if (shortfall > 0 && shortfall < threshold) return;

      let start = 0;
      if (y >= bandLength) {
        if (y > values.start.get() && y < values.end.get()) return;
        start = values.direction.get() === 'up' ? y : y - bandLength;
      }
      values.start.set(start);
      values.end.set(start + bandLength);
    },

    onScroll: (sample: ScrollSample) => {
      'worklet';
      if (!admit(values, isFocused, sample)) return;
      const { y } = sample.contentOffset;
      const previous = values.prevScroll.get();
      if (y <= 0 || y < previous) countTowards(values, 'up');
      else if (y > previous) countTowards(values, 'down');

      values.height.set(positionOf(sample));
      values.prevScroll.set(y);
    },

    onMomentumEnd: (sample: ScrollSample) => {
      'worklet';
      if (!admit(values, isFocused, sample)) return;
      values.height.set(positionOf(sample));
      if (sample.contentOffset.y <= 0) values.direction.set('up');
    },
  };
}
