import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDataContext, useMapContext } from '@/contexts';
import { useIsInFront } from '@/core/navigation';
import { isEqualObjects } from '@/core/text';

/** How long to wait before a request, in milliseconds, so that a burst of map and filter changes sends only one. */
const DELAYS = { place: 150, polygon: 100, refresh: 200 };

interface Inputs {
  /** The query, as JSON. */
  subject: string;
  /** The map has arrived at its place, and the user sees this tab or the full-screen map that covers it. */
  isLive: boolean;
  hasPolygon: boolean;
  /** The request for the drawn polygon is not answered yet. */
  isPolygonAsked: boolean;
}

interface Armed {
  inputs: Inputs;
  round: number;
  cause: keyof typeof DELAYS;
}

function rearmed(armed: Armed, inputs: Inputs): Armed {
  const last = armed.inputs;
  const isDrawn = inputs.isPolygonAsked && !last.isPolygonAsked;
  const isCleared = last.hasPolygon && !inputs.hasPolygon;
  const isElsewhere = inputs.subject !== last.subject || inputs.isLive !== last.isLive;

  if (isDrawn || isCleared) return { inputs, round: armed.round + 1, cause: 'polygon' };
  if (isElsewhere) return { inputs, round: armed.round + 1, cause: 'place' };
  return isEqualObjects(inputs, last) ? armed : { ...armed, inputs };
}

export interface AnalysisTrigger {
  /** For `useRequest` or `usePagedRequest`. */
  options: { key: unknown; revision: number; enabled: boolean; debounce: number };
  /**
   * The map has arrived at its place, and the user sees this tab or the full-screen map that covers it. Until then, a
   * tab without an answer shows its loader, unless `hasNoPlace` is true.
   */
  isLive: boolean;
  /** No place could be loaded when the app started, so the map will not arrive at one by itself. */
  hasNoPlace: boolean;
  /** The present request is the user's pull to refresh. */
  isRefresh: boolean;
  refresh(): void;
}

/**
 * Decides when a tab sends its request: when it comes to the front, when its query or `revision` changes, when a
 * polygon is drawn or cleared, and on a pull to refresh. Without a query nothing is sent.
 */
export function useAnalysisTrigger(
  query: object | undefined,
  revision?: unknown,
  ignoresPolygon = false,
): AnalysisTrigger {
  const { activeTab, activeLevel, polygonsLoaded, polygonWKT, isPolygonQueryInProgress } = useMapContext();
  const { retryOpeningPlace } = useDataContext();
  const isFocused = useIsFocused();
  // The full-screen map covers this screen, but shows the colours and markers that this screen loads.
  const isShownOnMap = useIsInFront('MapStack') && activeTab.value === 'analysis';
  const hasPolygon = !ignoresPolygon && !!polygonWKT;
  const inputs: Inputs = {
    subject: JSON.stringify([query, revision]),
    isLive: (isFocused || isShownOnMap) && polygonsLoaded && activeLevel !== undefined,
    hasPolygon,
    isPolygonAsked: hasPolygon && isPolygonQueryInProgress,
  };

  const [stored, setArmed] = useState<Armed>({ inputs, round: 0, cause: 'place' });
  const armed = rearmed(stored, inputs);
  if (armed !== stored) setArmed(armed);

  // When a polygon is drawn or cleared, the request is sent even if neither this screen nor the full-screen map is in
  // front, because the map waits for the answer.
  const isAskedByMap = armed.cause === 'polygon' && activeTab.value === 'analysis';
  const hasNoPlace = activeLevel === undefined && !!retryOpeningPlace;

  function refresh() {
    if (hasNoPlace) void retryOpeningPlace();
    else setArmed((last) => ({ ...last, round: last.round + 1, cause: 'refresh' }));
  }

  return {
    options: {
      key: query,
      revision: armed.round,
      enabled: query !== undefined && (inputs.isLive || isAskedByMap),
      debounce: DELAYS[armed.cause],
    },
    isLive: inputs.isLive,
    hasNoPlace,
    isRefresh: armed.cause === 'refresh',
    refresh,
  };
}

/** Tells the map that its new colours are being loaded, and that the request for a drawn polygon is over. */
export function useMapProgress(isAsking: boolean): void {
  const { activeTab, isPolygonQueryInProgress, setIsPolygonQueryInProgress, setIsThematicLoading } = useMapContext();
  const ownsMap = activeTab.value === 'analysis';

  useEffect(() => {
    if (!ownsMap) return;
    setIsThematicLoading(isAsking);
    return () => setIsThematicLoading(false);
  }, [ownsMap, isAsking, setIsThematicLoading]);

  useEffect(() => {
    if (ownsMap && isPolygonQueryInProgress && !isAsking) setIsPolygonQueryInProgress(false);
  }, [ownsMap, isPolygonQueryInProgress, isAsking, setIsPolygonQueryInProgress]);
}
