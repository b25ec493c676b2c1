import { useMapNavigation, useUserContext } from '@/contexts';
import { navigate, navigateOverWizard } from '@/core/navigation';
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

/** What happens when the user chooses a result: a screen opens, the map moves, and the history remembers the result. */
export function useAddressSelection() {
  const { isLogin } = useUserContext();
  const { goToCity, goToCounty, goToDistrict, goToPoint } = useMapNavigation();
  const { close, closeAndMove, arriveBy, openAnalysis } = useArrival();
  const history = useSearchHistory(addressHistory);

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

  function onSelect(result: AddressSearchResult) {
    const { type, id } = result;
    // The history is kept after a sign-out, so it may still list the user's valuations.
    if (type === 'immovable' && !isLogin) {
      navigate('Login');
      return close();
    }

    void history.logSearch(result);
    if (type === 'immovable') navigateOverWizard('ValuationDetail', { Id: id });
    else if (type === 'advisor') navigateOverWizard('AgentDetail', { item: String(id) });
    // A valuation or an agent has just opened on its own screen, so no analysis opens.
    const move = type === 'immovable' || type === 'advisor' ? closeAndMove : arriveBy;
    void move(() => moveMap(result));
  }

  return { history, onSelect, close, openAnalysis };
}
