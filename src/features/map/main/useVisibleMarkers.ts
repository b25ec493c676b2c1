import { type MarkerGroup, type MarkerGroupName, useMapContext } from '@/contexts';

const groupOfTab: Readonly<Record<string, MarkerGroupName>> = {
  agents: 'agent',
  valuations: 'valuation',
  investment: 'investment',
  home: 'investment',
  assistant: 'comparable',
};

/** The marker group that belongs to the active tab, if it has any markers. */
export function useVisibleMarkers(): MarkerGroup | undefined {
  const { markers, activeTab, activeSubTab } = useMapContext();
  const isComparing = activeTab.value === 'analysis' && activeSubTab === 'comparable';
  const name = isComparing ? 'comparable' : groupOfTab[activeTab.value];
  return markers?.find((set) => set.group === name && set.markers.length > 0);
}
