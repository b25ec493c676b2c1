import { useDataContext, useUserContext } from '@/contexts';
import { useToday } from '@/core/device';
import { conversionRates } from '@/core/format';
import type { PropertyRecord } from '@/core/records/property';
import { useRequest } from '@/core/requests';
import { fetchAreaTrend } from '../api';
import { coordinateOf } from '../storedProperty';
import { trendQueryOf } from './trendQuery';

export type AreaTrend = ReturnType<typeof useAreaTrend>;

/** The monthly prices around the property, in the user's currency. */
export function useAreaTrend(property: PropertyRecord | undefined, isRent: boolean, loadKey: string) {
  const { currency } = useUserContext();
  const { currencyData } = useDataContext();
  const today = useToday();
  const year = Number.parseInt(today, 10);
  // Without a point, the service would return the trend of some other area, so it is not asked.
  const query = property && coordinateOf(property) && trendQueryOf(property, isRent);
  const { data, isLoading, hasFailed, reload } = useRequest(
    async (signal) => (query ? fetchAreaTrend(query, signal) : null),
    {
      key: [query, loadKey],
      revision: today,
      enabled: query !== undefined,
    },
  );
  const converted = data && currency && conversionRates(data, year, currency, currencyData?.trend);

  return { months: converted?.Trend ?? [], isLoading: isLoading && !data, hasFailed, reload };
}
