import { useIsFocused } from '@react-navigation/native';
import { useMapContext, useUserContext } from '@/contexts';
import { useLingering } from '@/core/requests';
import { fetchAlerts } from '../api';
import { shownAlerts } from './alertRows';
import { type AlertFilter, alertFilterQuery } from './listFilter';
import { alertRegionQuery } from './listQuery';
import { useAlertRows } from './useAlertRows';

const DEBOUNCE_MS = 100;

export interface AlertListChoices {
  searchText: string;
  /** The value of one of `alertKindPills`. */
  kind: number;
  filter: AlertFilter;
}

export type AlertListState = ReturnType<typeof useAlertList>;

/**
 * The user's alerts in the map's region. Whenever the list is shown again, they are read again. The old rows stay
 * meanwhile.
 */
export function useAlertList({ searchText, kind, filter }: AlertListChoices, isShown = true) {
  const userId = useUserContext().user?.information.id.value;
  const region = alertRegionQuery(useMapContext(), userId);
  const isFocused = useIsFocused();
  const narrowing = alertFilterQuery(kind, filter);

  // The request is silent, since the list itself shows that it has failed.
  const request = useAlertRows((signal) => fetchAlerts({ ...region, ...narrowing }, { signal, silent: true }), {
    key: [region, narrowing],
    enabled: isShown && isFocused && userId !== undefined,
    debounce: DEBOUNCE_MS,
  });
  const isAsking = request.isLoading || request.isRefreshing;
  const rows = isAsking ? undefined : request.data;

  return {
    rows: shownAlerts(rows ?? [], searchText),
    isLoading: useLingering(isAsking),
    hasFailed: request.hasFailed,
    refresh: request.reload,
    cardEvents: request.cardEvents,
  };
}
