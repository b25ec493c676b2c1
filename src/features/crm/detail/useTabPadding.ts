import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formColumn } from '@/components';
import { useThemeContext } from '@/contexts';

const MARGIN = 12;
/** Space at the end of a tab, so that the last row can be scrolled clear of the action button. */
const FOOT_ROOM = 90;

/** The space around a tab's scrolling content. On a tablet it keeps the content as wide as the row of tabs. */
export function useTabPadding() {
  const { windowWidth } = useThemeContext();
  const { bottom } = useSafeAreaInsets();

  return {
    paddingTop: MARGIN,
    paddingHorizontal: Math.max(MARGIN, (windowWidth - formColumn.maxWidth) / 2),
    paddingBottom: bottom + FOOT_ROOM,
  };
}
