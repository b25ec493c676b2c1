import { useEffect } from 'react';
import { useLanguageContext, useMapContext, useMapReader } from '@/contexts';
import { blockParcelToPolygons, findCenter } from '@/core/geometry';
import { useRequest, useRetryOnReconnect } from '@/core/requests';
import { accelerationOf, fetchParcelInfo, fetchRiskData, fetchZoningInfo, getRiskScore } from '@/services/geography';
import type { PointFacts } from '../information/lines';

/**
 * Replaces the level's polygons with the outline of the parcel at the map's point. Nothing else waits for this request
 * to the cadastre. Its result goes into the context, which outlives the map view. So the result is kept even if the
 * view has closed, and is dropped only if the map has moved elsewhere.
 */
async function loadPointParcel(readMap: ReturnType<typeof useMapReader>) {
  const { point, parcel, polygons, setParcelInfo, setPolygons } = readMap();
  // Without a point, the map's parcel is looked up by its centre, because neighbouring parcels share its corners.
  const coordinate = point ? point.coordinate : parcel && findCenter(polygons[0]?.coordinates);
  setParcelInfo(undefined);
  if (!coordinate) return;

  const answer = await fetchParcelInfo(coordinate);
  const hasMovedOn = readMap().point?.coordinate !== point?.coordinate || readMap().parcel !== parcel;
  if (hasMovedOn || !answer?.properties) return;

  const outline = blockParcelToPolygons(answer);
  if (outline.length > 0) setPolygons(outline);
  setParcelInfo(answer);
}

/** Looks up the hazard, the parcel and the zoning plan at the map's point. */
export function usePointFacts(): PointFacts {
  const { t } = useLanguageContext();
  const { point, parcel, parcelInfo, setParcelInfo } = useMapContext();
  const readMap = useMapReader();
  const coordinate = point?.coordinate;
  const atPoint = { key: coordinate, enabled: Boolean(coordinate) };

  const hazard = useRequest((signal) => fetchRiskData(coordinate, signal), atPoint);
  useEffect(() => void loadPointParcel(readMap), [readMap, coordinate]);
  useRetryOnReconnect(!parcelInfo, () => loadPointParcel(readMap));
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
