import { type PropsWithChildren, useState } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';
import { system } from '@/platform/system';
import { createRequiredContext } from './createRequiredContext';

export type ScrollDirection = 'up' | 'down';

/** These values are read and written on the UI thread, so that scrolling doesn't make React render. */
export interface ScrollAnimationValues {
  /** How far the active list has scrolled. At its very bottom, this is the height of the whole content. */
  height: SharedValue<number>;
  prevScroll: SharedValue<number>;
  /** Collapsing elements go from open to collapsed while `height` moves from `start` to `end`. */
  start: SharedValue<number>;
  end: SharedValue<number>;
  direction: SharedValue<ScrollDirection>;
  /** While set, scrolling is ignored. */
  locked: SharedValue<boolean>;
  /** The direction of the latest scroll events, and how many in a row had it. */
  _potentialDirection: SharedValue<ScrollDirection | null>;
  _directionSampleCount: SharedValue<number>;
}

export interface ScrollContextValue {
  scrollAnimationValues: ScrollAnimationValues;
  /** The page whose scrolling drives the values. */
  activePageName: SharedValue<string | null>;
  resetAnimation: () => void;
  setActivePageAndResetScroll: (pageName: string) => void;
}

const [ScrollContext, useScrollContext] = createRequiredContext<ScrollContextValue>(
  'useScrollContext',
  'ScrollProvider',
);

export { useScrollContext };

function createScrollState(): ScrollContextValue {
  const resets: (() => void)[] = [];

  function resettable<Value>(initial: Value): SharedValue<Value> {
    const value = makeMutable(initial);
    resets.push(() => value.set(initial));
    return value;
  }

  function resetAnimation() {
    for (const reset of resets) reset();
  }

  const activePageName = makeMutable<string | null>(null);

  return {
    scrollAnimationValues: {
      height: resettable(0),
      prevScroll: resettable(0),
      start: resettable(0),
      end: resettable(system.isAndroid ? 150 : 20),
      direction: resettable<ScrollDirection>('up'),
      locked: resettable(false),
      _potentialDirection: resettable<ScrollDirection | null>(null),
      _directionSampleCount: resettable(0),
    },
    activePageName,
    resetAnimation,
    setActivePageAndResetScroll(pageName) {
      resetAnimation();
      activePageName.set(pageName);
    },
  };
}

export function ScrollProvider({ children }: PropsWithChildren) {
  const [value] = useState(createScrollState);

  return <ScrollContext value={value}>{children}</ScrollContext>;
}
