import type { Coordinate } from '@/core/geometry';
import { useRequest } from '@/core/requests';
import { accelerationOf, fetchParcelInfo, fetchRiskData, fetchZoningInfo } from '@/services/geography';

export type PlaceFacts = ReturnType<typeof usePlaceFacts>;

/** The earthquake risk, parcel and zoning of a point. Each is absent until it is known. */
export function usePlaceFacts(coordinate: Coordinate | undefined) {
  const options = { key: coordinate, enabled: coordinate !== undefined };
  const risk = useRequest((signal) => fetchRiskData(coordinate, signal), options).data;
  const parcel = useRequest((signal) => fetchParcelInfo(coordinate, signal), options).data;
  const zoning = useRequest((signal) => fetchZoningInfo(coordinate, signal), options).data;

  return { acceleration: accelerationOf(risk), parcel, zoningFeatures: zoning?.features?.at(-1) };
}
