import { getDecrypted } from '@/core/decryption';
import { endpoints } from '@/core/endpoints';
import { get, sortByKeys, withQuery } from '@/core/http';
import type { InvestmentScoreRecord, TrendRecord } from '@/core/records/trend';
import type { PlaceIds } from '../query/idsByLevel';
import type { InvestmentScoreQuery } from './investment/investmentScores';
import type { SalesFigures } from './realized/salesSeries';
import type { TrendQuery } from './trendQuery';

export function fetchTrend(query: TrendQuery, signal: AbortSignal) {
  return get<TrendRecord>(withQuery(endpoints.trend.dynamicTrend, sortByKeys(query)), { signal, silent: true });
}

export function fetchInvestmentScores(query: InvestmentScoreQuery, signal: AbortSignal) {
  const address = withQuery(endpoints.investment.trend, query);
  return getDecrypted<InvestmentScoreRecord[]>(address, { signal, silent: true, useCache: true });
}

/** The land registry's figures come with the demography. */
export function fetchRealizedSales(ids: PlaceIds, signal: AbortSignal) {
  const address = withQuery(endpoints.trend.demography, ids);
  return getDecrypted<{ Demography?: SalesFigures | null }>(address, { signal, silent: true, useCache: true });
}
