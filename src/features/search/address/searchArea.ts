import { getBbox, type PolygonRecord } from '@/core/geometry';
import { Levels } from '@/core/reference';

/** The south-west and the north-east corner, longitude first. */
const TURKEY_BBOX = '25.665499540000535,35.80871554000039~44.81739010600066,42.09907400000048';

/** The box that the geocoder for Turkey searches in: the city last shown, unless the map has since risen above it. */
export function searchBbox(cityPolygon: readonly PolygonRecord[], activeLevel: Levels | undefined): string {
  const isWithinCity = activeLevel !== undefined && activeLevel !== Levels.World && activeLevel !== Levels.Country;
  const city = isWithinCity && getBbox(cityPolygon);
  return city || TURKEY_BBOX;
}
