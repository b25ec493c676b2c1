import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollAnimation } from '@/components';
import { useScrollContext } from '@/contexts';
import { createScrollLock } from './scrollLock';

/** The room below the content for the tab bar and the floating buttons. */
const FOOT_ROOM = 140;

/** The unfolded height of the header that a tab's content scrolls under. */
export const HeaderHeightContext = createContext(0);

/** Lets a tab's list fold the headers as it scrolls. A new `layoutKey` means new content, and unfolds the headers. */
export function useAnalysisScroll(layoutKey = '') {
  const { scrollAnimationValues, resetAnimation } = useScrollContext();
  const { scrollHandler } = useScrollAnimation();
  const { bottom } = useSafeAreaInsets();
  const [lock] = useState(() => createScrollLock((isLocked) => scrollAnimationValues.locked.set(isLocked)));
  const measuredKey = useIsFocused() ? layoutKey : undefined;

  useEffect(() => {
    if (measuredKey === undefined) return;
    resetAnimation();
    lock.reopen();
    return resetAnimation;
  }, [measuredKey, lock, resetAnimation]);

  return {
    headerHeight: use(HeaderHeightContext),
    footRoom: bottom + FOOT_ROOM,
    listProps: {
      testID: 'analysis-list',
      onScroll: scrollHandler,
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => lock.measure('list', nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => lock.measure('content', height),
    },
  };
}
