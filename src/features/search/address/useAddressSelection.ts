import { useMapNavigation, useUserContext } from '@/contexts';
import { navigate } from '@/core/navigation';
import { createSearchHistory } from '../history/searchHistory';
import { useSearchHistory } from '../history/useSearchHistory';
import { readPosition } from '../position';
import { useArrival } from '../useArrival';
import type { AddressSearchResult } from './results';

const addressHistory = createSearchHistory<AddressSearchResult>({
  key: 'addressSearchLogs',
  typeOf: () => 'address',
  identityOf: ({ name }) => name,
});

/** What choosing a result does: it opens a screen, moves the map and is remembered. */
export function useAddressSelection() {
  const { isLogin } = useUserContext();
  const { goToCity, goToCounty, goToDistrict, goToPoint } = useMapNavigation();
  const { close, closeAndMove, openAnalysis } = useArrival();
  const history = useSearchHistory(addressHistory);

  function openScreen({ type, id }: AddressSearchResult) {
    if (type === 'immovable') navigate('ValuationDetail', { Id: id });
    else if (type === 'advisor') navigate('AgentDetail', { item: String(id) });
    else openAnalysis();
  }

  function moveMap({ type, latitude, longitude }: AddressSearchResult) {
    const position = readPosition(latitude, longitude);
    switch (type) {
      case 'city':
      case 'immovable':
        return goToCity(position);
      case 'county':
      case 'advisor':
        return goToCounty(position);
      case 'district':
        return goToDistrict(position);
      default:
        return goToPoint(position);
    }
  }

  async function onSelect(result: AddressSearchResult) {
    // The history outlasts a sign-out, and with it the valuations in it.
    if (result.type === 'immovable' && !isLogin) {
      navigate('Login');
      return close();
    }

    openScreen(result);
    await closeAndMove(() => history.logSearch(result).then(() => moveMap(result))).catch(console.error);
  }

  /** The bar moves the map itself. */
  function onBreadcrumbPress() {
    openAnalysis();
    close();
  }

  return { history, onSelect, onBreadcrumbPress };
}
