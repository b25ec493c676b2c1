import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { showInAppMessage } from '@/core/push';
import { useStableHandler } from '@/core/requests';
import { type AnalysisTabValue, levelToAnalysisTabList, restoredTab, tabAtLevel } from './tabLevels';

/**
 * Returns the tabs for the map's level, and the active one. The map is told the active tab, so that it can colour its
 * regions by the tab's data.
 */
export function useActiveTab() {
  const { t, language } = useLanguageContext();
  const { activeLevel, country, activeSubTab, setActiveSubTab } = useMapContext();
  const isFocused = useIsFocused();
  const tabs = levelToAnalysisTabList(activeLevel, t, country?.id);

  const [chosen, setChosen] = useState(() => restoredTab(tabs, activeSubTab) ?? 'trend');
  // The tab changes with the map's level only while this screen is in front. On the full-screen map, users may pass
  // through other levels on their way to another point, and should then find the same tab here.
  const activeTab = isFocused ? tabAtLevel(chosen, activeLevel, country?.id) : chosen;
  if (activeTab !== chosen) setChosen(activeTab);

  useFocusEffect(
    useStableHandler(() => {
      const restored = restoredTab(tabs, activeSubTab);
      // `setChosen` is not called with the tab that is already active. A link that opens this screen may have just
      // chosen another tab, which this render does not know yet, and the call would undo that choice.
      if (restored && restored !== activeTab) setChosen(restored);
    }),
  );
  useFocusEffect(useCallback(() => setActiveSubTab(activeTab), [activeTab, setActiveSubTab]));

  const shownTabs = isFocused ? [activeLevel, country?.id, language.value].join() : undefined;
  useEffect(() => {
    if (shownTabs !== undefined) showInAppMessage('Analysis');
  }, [shownTabs]);

  function selectTab(tab: AnalysisTabValue) {
    setChosen(tab);
    setActiveSubTab(tab);
  }

  return { tabs, activeTab, selectTab };
}
