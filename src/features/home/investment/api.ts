import { endpoints } from '@/core/endpoints';
import { get, rowsWith, sortByKeys, withQuery } from '@/core/http';
import type { InvestmentQuery } from '@/core/records/investmentQuery';
import type { ComparableSearchResult } from '@/core/records/listing';

/** Uses the day's cache unless `clearCache` is set. */
export async function searchInvestments(
  query: InvestmentQuery,
  options?: { signal?: AbortSignal; clearCache?: boolean; silent?: boolean },
) {
  const address = withQuery(endpoints.investment.search, sortByKeys(query));
  const answer = await get<ComparableSearchResult>(address, { ...options, useCache: true, whenEmpty: {} });
  if (!answer) return null;

  const rows = rowsWith('TavorinId', answer.Data);
  return { rows, total: answer.TotalCount ?? rows.length, currencyId: answer.DefaultCurrencyId };
}
