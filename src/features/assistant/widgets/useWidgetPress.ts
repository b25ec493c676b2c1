import {
  useMapContext,
  useMapNavigation,
  useMapTrip,
  useModalManagerContext,
  useSplitScreenLayout,
  useUserContext,
} from '@/contexts';
import { addEventTools, userParameters } from '@/core/analytics';
import type { ChatWidget } from '@/core/records/chatThread';
import { navigateToMap } from '@/features/map';
import { kindOf, type WidgetTargets } from './widgetKinds';

/** Handles the taps on one message's cards. While a card is moving the map, taps are ignored. */
export function useWidgetPress() {
  const { user } = useUserContext();
  const { isInSplitScreen } = useSplitScreenLayout();
  const { setShowSplitScreenMap } = useMapContext();
  const { showSupport } = useModalManagerContext();
  const map = useMapNavigation();
  const { isBusy, start } = useMapTrip();

  const targets: WidgetTargets = {
    showMap() {
      if (!isInSplitScreen) navigateToMap(setShowSplitScreenMap);
    },
    showSupport: () => showSupport('support'),
  };

  function onWidgetPress(widget: ChatWidget) {
    if (isBusy) return;
    void addEventTools('ilvar_widget_click', userParameters(user));

    const { moveMap, open } = kindOf(widget);
    const openTarget = () => open?.(widget, targets);
    if (moveMap) start(() => moveMap(widget, map), openTarget);
    else openTarget();
  }

  return { isBusy, onWidgetPress };
}
