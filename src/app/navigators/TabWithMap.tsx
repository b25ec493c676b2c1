import { useEffect } from 'react';
import { SplitScreenLayout } from '@/components';
import { useMapContext, useSplitScreenPreference, useUserContext } from '@/contexts';
import { MapContent } from '@/features/map';
import { Boundary } from '../boundaries/Boundary';
import { Tab } from './Tab';
import { tabs } from './tabs';

const isMainTab = (value: unknown) => Object.values(tabs).some((tab) => tab.value === value);

export function TabWithMap() {
  const { activeTab, showSplitScreenMap, setShowSplitScreenMap } = useMapContext();
  const { shouldShowSplitScreen, isLoading } = useSplitScreenPreference();
  const { isLogin } = useUserContext();

  // The map pane's visibility is state and not computed here, because other screens may turn the pane on too. The pane
  // then stays until one of the values below changes.
  useEffect(() => {
    if (!isLoading) setShowSplitScreenMap(shouldShowSplitScreen && isMainTab(activeTab.value));
  }, [activeTab, isLogin, shouldShowSplitScreen, isLoading, setShowSplitScreenMap]);

  return (
    <SplitScreenLayout
      showMap={showSplitScreenMap}
      mapComponent={
        showSplitScreenMap ? (
          <Boundary>
            <MapContent isSplitScreen />
          </Boundary>
        ) : null
      }
    >
      <Tab />
    </SplitScreenLayout>
  );
}
