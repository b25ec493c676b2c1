import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSplitScreenLayout } from '@/contexts';

/**
 * Returns the top margin for controls that float over the map. A map pane beside the content has no header, so its
 * controls must keep clear of the status bar.
 */
export function useSplitScreenTopMargin(isMapPane: boolean): number {
  const { splitDirection } = useSplitScreenLayout();
  const { top } = useSafeAreaInsets();

  if (!isMapPane || splitDirection !== 'row') return 0;
  return top ? top - 5 : 20;
}
