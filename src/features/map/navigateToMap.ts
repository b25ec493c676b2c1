import { isTabletDevice } from '@/core/device';
import { navigate } from '@/core/navigation';

/** Shows the map: on a tablet beside the content, elsewhere as a screen of its own. */
export function navigateToMap(setShowSplitScreenMap?: (isShown: boolean) => void): void {
  if (isTabletDevice() && setShowSplitScreenMap) setShowSplitScreenMap(true);
  else navigate('Map');
}
