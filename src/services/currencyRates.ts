import { endpoints } from '@/core/endpoints';
import { formatDateToDDMMYYYY, serviceMilliseconds } from '@/core/format';
import { addParameters, get, getList } from '@/core/http';
import type { RateEntry } from '@/core/reference';

type SentRates = Omit<RateEntry, 'rateDate'> & { rateDate?: string | null };

const quietly = { silent: true, skipsRefresh: true };
const todaysDate = () => formatDateToDDMMYYYY(new Date());

async function fetchTodaysRates(): Promise<RateEntry | null> {
  const url = addParameters(endpoints.currency.currencyGeneral, { date: todaysDate() });
  const rates = await get<SentRates>(url, quietly);
  return rates && { ...rates, rateDate: rates.rateDate ?? new Date().toISOString() };
}

/** One entry for each month, the latest last. Entries without a date are left out. */
async function fetchRateHistory(): Promise<RateEntry[] | null> {
  const history = await getList<SentRates>(endpoints.currency.currencyTrend, quietly);
  const dated = history?.filter((entry): entry is RateEntry => Boolean(entry.rateDate));
  return dated?.sort((a, b) => serviceMilliseconds(a.rateDate) - serviceMilliseconds(b.rateDate)) ?? null;
}

/**
 * The returned function calls `read` once a day, or again if that has failed. It returns whether the read succeeded.
 */
function onceADay<Answer>(read: () => Promise<Answer | null>, keep: (answer: Answer) => void): () => Promise<boolean> {
  let day: string | undefined;
  let latest = Promise.resolve(false);

  async function ask() {
    const answer = await read();
    if (answer) keep(answer);
    else day = undefined;
    return answer !== null;
  }

  return () => {
    if (day !== todaysDate()) {
      day = todaysDate();
      latest = ask();
    }
    return latest;
  };
}

/** Returns two functions to call each time the app comes to the foreground, as it can stay in memory for days. */
export const createRateReads = (
  keepToday: (rates: RateEntry) => void,
  keepHistory: (history: RateEntry[]) => void,
) => ({
  readTodaysRates: onceADay(fetchTodaysRates, keepToday),
  readRateHistory: onceADay(fetchRateHistory, keepHistory),
});
