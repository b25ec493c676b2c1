import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** A page counts as reached once the pager is no further from it than this share of a page's width. */
const REACH = 0.2;

/** Follows which page a horizontal scroll view shows. Both buttons and drags can turn its pages. */
export function usePager(pageWidth: number) {
  const scrollView = useRef<ScrollView>(null);
  /** Where a button has sent the pager. The pages that it passes on its way there don't count. */
  const destination = useRef<number>(undefined);
  const [index, setIndex] = useState(0);
  const [isLocked, setIsLocked] = useState(false);

  const realign = useEffectEvent((width: number) =>
    scrollView.current?.scrollTo({ x: index * width, animated: false }),
  );
  useEffect(() => void realign(pageWidth), [pageWidth]);

  function turnTo(page: number) {
    destination.current = page;
    setIndex(page);
    setIsLocked(true);
    requestAnimationFrame(() => scrollView.current?.scrollTo({ x: page * pageWidth, animated: true }));
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const position = nativeEvent.contentOffset.x / pageWidth;
    const page = Math.round(position);
    setIsLocked(false);
    if (Math.abs(position - page) > REACH || page !== (destination.current ?? page)) return;
    destination.current = undefined;
    setIndex(page);
  }

  function takeOver() {
    destination.current = undefined;
  }

  return {
    scrollView,
    index,
    /** True from a button's press until the pager moves. */
    isLocked,
    turnTo,
    onScroll,
    /** To be called when a finger catches the moving pager. */
    takeOver,
  };
}
