import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useMapContext, useMapNavigation } from '@/contexts';
import { useDelay } from '@/core/requests';
import { toRegionPath } from '../cascade/region';
import { useCascade } from '../cascade/useCascade';
import { useSearchHistory } from '../history/useSearchHistory';
import { useArrival } from '../useArrival';
import { geographyLists } from './api';
import { type CityItem, cityHistory, cityItemOf, pathOfItem } from './cityHistory';
import { type CityPath, countryList, levelOfPath, placeIdsOfPath } from './cityPath';

/** How long the modal stays open after a tap in the history, so that the selects can show the chosen entry. */
const HISTORY_DELAY_MS = 100;

const failureLines = {
  network: '[City] getCityOnSelect: Network error fetching map data:',
  decryption: '[City] getCityOnSelect: Error during decryption or processing:',
};

export function useCitySearch() {
  const { t } = useLanguageContext();
  const { country, city, county, district } = useMapContext();
  const { goToLevel } = useMapNavigation();
  const { arriveBy } = useArrival({ leavesMap: true });
  const cascade = useCascade(countryList(t), geographyLists);
  const history = useSearchHistory(cityHistory);
  const delay = useDelay();

  const shownPath = toRegionPath(
    [country, city, county, district].map((crumb) => crumb && { name: crumb.label, id: crumb.id }),
  );
  const initializeFromMapContext = useEffectEvent(() => {
    if (shownPath.length > 0) cascade.fill((depth, options) => options && shownPath[depth], ' for auto-select');
  });
  // Runs only when the tab opens: a place that the map reaches later must not replace what the user has chosen.
  useEffect(() => initializeFromMapContext(), []);

  function getCityOnSelect(path: CityPath) {
    const item = cityItemOf(path);
    if (item) void history.logSearch(item);
    void arriveBy(() => goToLevel(placeIdsOfPath(path), levelOfPath(path), { failureLines }));
  }

  function handleHistorySelect(item: CityItem) {
    const path = pathOfItem(item);
    cascade.show(path);
    if (item[item.type]) delay.start(() => getCityOnSelect(path), HISTORY_DELAY_MS);
  }

  return { cascade, history, getCityOnSelect, handleHistorySelect };
}
