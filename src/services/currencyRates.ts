import { endpoints } from '@/core/endpoints';
import { formatDateToDDMMYYYY, serviceMilliseconds } from '@/core/format';
import { addParameters, get, getList } from '@/core/http';
import type { RateEntry } from '@/core/reference';

type SentRates = Omit<RateEntry, 'rateDate'> & { rateDate?: string | null };

const quietly = { useCache: true, silent: true, skipsRefresh: true };

export async function fetchTodaysRates(): Promise<RateEntry | null> {
  const today = new Date();
  const date = formatDateToDDMMYYYY(today);
  const rates = await get<SentRates>(addParameters(endpoints.currency.currencyGeneral, { date }), quietly);
  return rates && { ...rates, rateDate: rates.rateDate ?? today.toISOString() };
}

/** One entry for each month, the latest last. One that doesn't say its month is of no use. */
export async function fetchRateHistory(): Promise<RateEntry[] | null> {
  const history = await getList<SentRates>(endpoints.currency.currencyTrend, quietly);
  const dated = history?.filter((entry): entry is RateEntry => Boolean(entry.rateDate));
  return dated?.sort((a, b) => serviceMilliseconds(a.rateDate) - serviceMilliseconds(b.rateDate)) ?? null;
}
