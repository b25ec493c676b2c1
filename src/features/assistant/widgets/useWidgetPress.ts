import { useState } from 'react';
import {
  useMapContext,
  useMapNavigation,
  useModalManagerContext,
  useSplitScreenLayout,
  useUserContext,
} from '@/contexts';
import { addEventTools, userParameters } from '@/core/analytics';
import type { ChatWidget } from '@/core/records/chatThread';
import { navigateToMap } from '@/features/map';
import { kindOf, moveMapToWidget, type WidgetTargets } from './widgetKinds';

/** The taps on one message's cards. While one of them moves the map, the others wait. */
export function useWidgetPress() {
  const { user } = useUserContext();
  const { isInSplitScreen } = useSplitScreenLayout();
  const { setShowSplitScreenMap } = useMapContext();
  const { setIsShowCheckbox, setSupportType, setIsSupportModalVisible } = useModalManagerContext();
  const map = useMapNavigation();
  const [isBusy, setIsBusy] = useState(false);

  const targets: WidgetTargets = {
    showMap() {
      if (!isInSplitScreen) navigateToMap(setShowSplitScreenMap);
    },
    showSupport() {
      setIsShowCheckbox(false);
      setSupportType('support');
      setIsSupportModalVisible(true);
    },
  };

  async function onWidgetPress(widget: ChatWidget) {
    if (isBusy) return;
    void addEventTools('ilvar_widget_click', userParameters(user));

    const { moveMap, open } = kindOf(widget);
    // The split screen's map has already followed the answer.
    if (moveMap && !isInSplitScreen) {
      setIsBusy(true);
      await moveMapToWidget([widget], map);
      setIsBusy(false);
    }
    open?.(widget, targets);
  }

  return { isBusy, onWidgetPress };
}
