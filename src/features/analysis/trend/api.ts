import { getDecrypted } from '@/core/decryption';
import { endpoints } from '@/core/endpoints';
import { get, sortByKeys, withQuery } from '@/core/http';
import type { InvestmentScoreRecord, TrendRecord } from '@/core/records/trend';
import type { InvestmentScoreQuery } from './investment/investmentScores';
import type { TrendQuery } from './trendQuery';

export function fetchTrend(query: TrendQuery, signal: AbortSignal) {
  return get<TrendRecord>(withQuery(endpoints.trend.dynamicTrend, sortByKeys(query)), { signal, silent: true });
}

export function fetchInvestmentScores(query: InvestmentScoreQuery, signal: AbortSignal) {
  const address = withQuery(endpoints.investment.trend, query);
  return getDecrypted<InvestmentScoreRecord[]>(address, { signal, silent: true, useCache: true });
}
