import { useEffect } from 'react';
import { useLanguageContext, useMapContext, useMapReader } from '@/contexts';
import { blockParcelToPolygons, findCenter } from '@/core/geometry';
import { useRequest, useRetryOnReconnect } from '@/core/requests';
import { accelerationOf, fetchParcelInfo, fetchRiskData, fetchZoningInfo, getRiskScore } from '@/services/geography';
import type { PointFacts } from '../information/lines';

/**
 * Puts the outline of the parcel at the map's point in place of the level's polygons. The answer is for the context,
 * which outlives the map view, so it is dropped only when the map has moved on. A further try holds nothing up, since
 * many points have no parcel.
 */
async function loadPointParcel(readMap: ReturnType<typeof useMapReader>, { isFurtherTry = false } = {}) {
  const { point, parcel, polygons, setParcelInfo, setPolygons, setPolygonsLoaded } = readMap();
  // Not a corner, which the parcel shares with its neighbours.
  const coordinate = point ? point.coordinate : parcel && findCenter(polygons[0]?.coordinates);
  setParcelInfo(undefined);
  if (!coordinate) return;

  if (!isFurtherTry) setPolygonsLoaded(false);
  const answer = await fetchParcelInfo(coordinate);
  if (readMap().point !== point || readMap().parcel !== parcel) return;

  if (answer?.properties) {
    const outline = blockParcelToPolygons(answer);
    if (outline.length > 0) setPolygons(outline);
    setParcelInfo(answer);
  }
  setPolygonsLoaded(true);
}

/** Looks up the hazard, the parcel and the zoning plan at the map's point. */
export function usePointFacts(): PointFacts {
  const { t } = useLanguageContext();
  const { point, parcel, parcelInfo, setParcelInfo } = useMapContext();
  const readMap = useMapReader();
  const coordinate = point?.coordinate;
  const atPoint = { key: coordinate, enabled: Boolean(coordinate) };

  const hazard = useRequest((signal) => fetchRiskData(coordinate, signal), atPoint);
  useEffect(() => void loadPointParcel(readMap), [readMap, point]);
  useRetryOnReconnect(!parcelInfo, () => loadPointParcel(readMap, { isFurtherTry: true }));
  const zoning = useRequest((signal) => fetchZoningInfo(coordinate, signal), atPoint);

  useEffect(() => {
    if (!point && !parcel) setParcelInfo(undefined);
  }, [point, parcel, setParcelInfo]);

  const acceleration = accelerationOf(hazard.data);
  return {
    risk: acceleration === undefined ? undefined : getRiskScore(acceleration, t),
    parcel: parcelInfo?.properties,
    zoningFeatures: zoning.data?.features?.at(-1),
  };
}
