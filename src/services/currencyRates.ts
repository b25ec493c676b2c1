import { endpoints } from '@/core/endpoints';
import { formatDateToDDMMYYYY } from '@/core/format';
import { addParameters, get, getList } from '@/core/http';
import type { RateEntry } from '@/core/reference';

const quietly = { useCache: true, silent: true };

export function fetchTodaysRates(): Promise<RateEntry | null> {
  const date = formatDateToDDMMYYYY(new Date());
  return get<RateEntry>(addParameters(endpoints.currency.currencyGeneral, { date }), quietly);
}

/** One entry for each month. */
export function fetchRateHistory(): Promise<RateEntry[] | null> {
  return getList<RateEntry>(endpoints.currency.currencyTrend, quietly);
}
