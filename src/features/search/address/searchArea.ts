import { getBbox, type PolygonRecord } from '@/core/geometry';

/** The south-west and the north-east corner, longitude first. */
const TURKEY_BBOX = '25.665499540000535,35.80871554000039~44.81739010600066,42.09907400000048';

/** The box that the geocoder for Turkey searches in: that of the city shown, else the country's. */
export function searchBbox(cityPolygon: readonly PolygonRecord[]): string {
  return getBbox(cityPolygon) ?? TURKEY_BBOX;
}
