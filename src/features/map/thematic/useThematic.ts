import { useEffect } from 'react';
import { useDataContext, useLanguageContext, useMapContext, useUserContext, useValuationsRevision } from '@/contexts';
import { Levels } from '@/core/reference';
import { useRequest } from '@/core/requests';
import { placeIdsOf } from '@/services/geography';
import { fetchThematicRows } from '../api';
import { type ColouredLevel, type Colouring, colourLevel, stripPolygonColors } from './colouring';
import { countThematics } from './counts';
import {
  countColouring,
  demographyColouring,
  demographyValue,
  electionColouring,
  type Notation,
  trendColouring,
} from './rules';

const upperLevels: readonly Levels[] = [Levels.World, Levels.Country, Levels.City, Levels.County];
/** The levels whose regions can be coloured by the trend data. Other data never colours blocks or parcels. */
const trendLevels: readonly Levels[] = [...upperLevels, Levels.BlockDistrict, Levels.Block];

/**
 * The level's polygons in the colours of the active tab's data, and the legend that goes with them. The polygons in the
 * context stay without colours, so another map can show them plain at the same time.
 */
export function useThematic(isThematic: boolean): ColouredLevel {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { currencies, trendData, demographyData, electionData } = useDataContext();
  const { polygons, activeLevel: level, activeTab, activeSubTab } = useMapContext();

  const notation: Notation = { t, language, currency: currency?.value, rates: currencies };
  const tab = isThematic ? activeTab.value : undefined;
  const analysis = tab === 'analysis' ? activeSubTab : undefined;
  const isUpperLevel = level !== undefined && upperLevels.includes(level);
  const counts = useCountColouring(isUpperLevel ? tab : undefined, notation);

  function chooseColouring(shown: Levels): Colouring | undefined {
    if (analysis === 'trend' && trendData && trendLevels.includes(shown)) return trendColouring(trendData, notation);
    if (!isUpperLevel) return undefined;
    if (analysis === 'demography' && demographyData) return demographyColouring(demographyData, notation);
    if (analysis === 'vote' && electionData) return electionColouring(electionData.Filter);
    return counts;
  }

  const colouring = level === undefined ? undefined : chooseColouring(level);
  if (level !== undefined && colouring) return colourLevel(polygons, level, colouring);

  const ownFigures = analysis === 'demography' && !isUpperLevel ? demographyData : null;
  return {
    polygons: stripPolygonColors(polygons),
    rangeValue: ownFigures ? demographyValue(ownFigures, notation) : undefined,
  };
}

function useCountColouring(tab: string | undefined, notation: Notation): Colouring | undefined {
  const { user } = useUserContext();
  const { investmentData, valuationData } = useDataContext();
  const { activeLevel: level, breadcrumbs, setIsThematicLoading } = useMapContext();
  const valuationsRevision = useValuationsRevision();

  const thematic = tab ? countThematics[tab] : undefined;
  const inputs = { ids: placeIdsOf(breadcrumbs), userId: user?.information.id.value, investmentData, valuationData };
  const url = level === undefined ? undefined : thematic?.urlOf({ ...inputs, level });

  const { data: rows, isLoading } = useRequest(async (signal) => (url ? fetchThematicRows(url, signal) : null), {
    key: [url, tab === 'valuations' && valuationsRevision],
    enabled: Boolean(url),
    onError: (error) => console.error(`Error in ${thematic?.name}:`, error),
  });

  useEffect(() => {
    if (!isLoading) return;
    setIsThematicLoading(true);
    return () => setIsThematicLoading(false);
  }, [isLoading, setIsThematicLoading]);

  return rows && thematic && countColouring(rows, thematic, notation);
}
