/*
 * Keeps the chosen metric in state and in the key-value store, and hands the matching map
 * colouring to the data context. Both the first render and a later choice go through adopt, so
 * store and map follow the metric shown.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useDataContext } from '@/contexts';
import type { TrendMetric } from '@/core/records/trend';
import { keyValueStore } from '@/platform/keyValueStore';
import { useNotation } from '../notation';
import type { SubTabProps } from '../trendFilter';
import { colouring, metricsOf } from '../useTrend';

const STORAGE_KEY = 'trendKey';

/**
 * If reading fails, null matches no metric and the first one is shown.
 */
function storedKey(): string | null {
  try {
    return keyValueStore.getItem(STORAGE_KEY);
  } catch (error) {
    console.error('Error fetching trendKey:', error);
    return null;
  }
}

function storeKey(key: string) {
  try {
    keyValueStore.setItem(STORAGE_KEY, key);
  } catch (error) {
    console.error('Error storing trendKey:', error);
  }
}

/** The metric that the chart shows. It is remembered, and the map is coloured by it. */
export function useMetric({ trend, selection }: SubTabProps) {
  const { setTrendData } = useDataContext();
  const notation = useNotation();
  const [chosenKey, setChosenKey] = useState(storedKey);
  const metrics = metricsOf(trend, selection, notation);
  // A remembered metric may not be on offer for this selection. The first one then takes its
  // place, and adopting it on mount overwrites the stored key.
  const metric = metrics.find(({ key }) => key === chosenKey) ?? metrics[0];

  function adopt(shown: TrendMetric) {
    storeKey(shown.key);
    setTrendData(colouring(trend, selection, shown, notation));
  }

  // This runs for each answer, because each one mounts the chart anew.
  const adoptFirst = useEffectEvent(() => adopt(metric));
  // The effect event reads the current metric without being a dependency, so the effect runs on
  // mount and not after later choices.
  useEffect(() => adoptFirst(), []);

  function selectMetric(next: TrendMetric) {
    setChosenKey(next.key);
    adopt(next);
  }

  return { metrics, metric, selectMetric };
}
