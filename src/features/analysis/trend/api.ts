import { getDecrypted } from '@/core/decryption';
import { endpoints } from '@/core/endpoints';
import { get, sortByKeys, withQuery } from '@/core/http';
import type { InvestmentScoreRecord, TrendRecord } from '@/core/records/trend';
import type { InvestmentScoreQuery } from './investment/investmentScores';
import { withEveryMonth } from './trendMonths';
import type { TrendQuery } from './trendQuery';

export async function fetchTrend(query: TrendQuery, signal: AbortSignal) {
  const address = withQuery(endpoints.trend.dynamicTrend, sortByKeys(query));
  const answer = await get<TrendRecord>(address, { signal, silent: true });
  return answer && withEveryMonth(answer);
}

export async function fetchInvestmentScores(query: InvestmentScoreQuery, signal: AbortSignal) {
  const address = withQuery(endpoints.investment.trend, query);
  const options = { signal, silent: true, useCache: true, whenEmpty: [] };
  return getDecrypted<InvestmentScoreRecord[]>(address, options);
}
