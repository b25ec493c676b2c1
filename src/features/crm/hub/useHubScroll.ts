import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollAnimation } from '@/components';
import { TAB_BAR_HEIGHT } from './StickyHeader';

/** Space at the end of a list, so that the last row can be scrolled clear of the bottom tabs and the speed dial. */
const FOOT_ROOM = 130;

/** What a sub-tab's list needs to scroll under the sticky header. `controlsHeight` is that of the unfolded controls. */
export function useHubScroll(controlsHeight: number) {
  const { scrollHandler } = useScrollAnimation();
  const { bottom } = useSafeAreaInsets();
  const headerHeight = TAB_BAR_HEIGHT + controlsHeight;

  return {
    onScroll: scrollHandler,
    refreshProgressViewOffset: headerHeight,
    contentContainerStyle: { paddingTop: headerHeight + 10, paddingBottom: bottom + FOOT_ROOM },
  };
}
