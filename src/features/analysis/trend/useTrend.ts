import { useEffect } from 'react';
import { useDataContext, useUserContext } from '@/contexts';
import { useToday } from '@/core/device';
import { conversionRates } from '@/core/format';
import type { TrendMetric, TrendRecord } from '@/core/records/trend';
import { canAskAbout } from '../query/idsByLevel';
import { useMapPlace } from '../query/mapPlace';
import { useAnalysisQuery } from '../query/useAnalysisQuery';
import { useTabEvent } from '../query/useTabEvent';
import { fetchTrend } from './api';
import { type Notation, todaysPrice, useNotation } from './notation';
import { getQueryText, type TrendSelection } from './trendFilter';
import { getLabelOptions } from './trendMetrics';
import { trendQuery } from './trendQuery';

/**
 * The metrics that an answer can be shown by. The unit of prices is the display currency or, without exchange rates,
 * the currency of the answer.
 */
export function metricsOf(trend: TrendRecord, { realEstate, status }: TrendSelection, notation: Notation) {
  const { symbol } = todaysPrice(notation, trend.Static?.[0] ?? trend.General?.[0]);
  return getLabelOptions(realEstate.value, notation.t, symbol, status.value);
}

/** Adds to the service's answer what the map needs to colour its regions by the metric. */
export function colouring(
  trend: TrendRecord,
  selection: TrendSelection,
  metric: TrendMetric,
  { language }: Notation,
): TrendRecord {
  return { ...trend, Type: getQueryText(selection, language), Filters: metric };
}

/**
 * The trend of the map's place in the display currency. An answer colours the map by the unit price. If the chart is
 * shown, the chart then colours the map by its own metric.
 */
export function useTrend(selection: TrendSelection, radius: number, filterRevision: string) {
  const { currency } = useUserContext();
  const { currencyData, setTrendData } = useDataContext();
  const notation = useNotation();
  const place = useMapPlace();
  const reportTab = useTabEvent('trend');
  const month = useToday().slice(0, 7);

  const request = useAnalysisQuery({
    query: canAskAbout(place) ? { parameters: trendQuery(place, selection, radius), currency } : undefined,
    // The request is sent again if the exchange rates arrive late, so that the figures are converted. It is also sent
    // again in a new month, because the last answer has no final figures for the month that has just ended.
    revision: [filterRevision, currencyData.trend.length, month],
    async load({ parameters }, signal): Promise<TrendRecord | null> {
      const answer = await fetchTrend(parameters, signal);
      if (!answer || !currency) return answer;
      return { ...answer, ...conversionRates(answer, new Date().getUTCFullYear(), currency, currencyData.trend) };
    },
    onAnswer(trend) {
      setTrendData(colouring(trend, selection, metricsOf(trend, selection, notation)[0], notation));
      reportTab();
    },
  });

  // Clears the map's data. Otherwise the map would match the last place's rows to the regions that it now shows.
  const hasNothing = !request.data;
  useEffect(() => {
    if (hasNothing) setTrendData(null);
  }, [hasNothing, setTrendData]);

  return request;
}
