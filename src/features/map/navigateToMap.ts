import { isTabletDevice } from '@/core/device';
import { goBack, navigate } from '@/core/navigation';

type ShowSplitScreenMap = (isShown: boolean) => void;

/**
 * Whether the device has room for the map beside the content. The bottom tabs use `useSplitScreenPreference` instead,
 * because the user can set a preference for them.
 */
export const shouldUseSplitScreenMap = (): boolean => isTabletDevice();

/** Shows the map: on a tablet beside the content, elsewhere as a screen of its own. */
export function navigateToMap(setShowSplitScreenMap?: ShowSplitScreenMap): void {
  if (shouldUseSplitScreenMap() && setShowSplitScreenMap) setShowSplitScreenMap(true);
  else navigate('Map');
}

export function navigateBackFromMap(setShowSplitScreenMap?: ShowSplitScreenMap): void {
  if (shouldUseSplitScreenMap() && setShowSplitScreenMap) setShowSplitScreenMap(false);
  else goBack();
}
