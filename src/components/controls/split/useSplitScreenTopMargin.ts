import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSplitScreenLayout } from '@/contexts';

/** Beside the content the map pane has no header, so what floats at its top must clear the status bar itself. */
export function useSplitScreenTopMargin(isMapPane: boolean): number {
  const { splitDirection } = useSplitScreenLayout();
  const { top } = useSafeAreaInsets();

  if (!isMapPane || splitDirection !== 'row') return 0;
  return top ? top - 5 : 20;
}
