import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { postForAnswer } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import type { StreetBufferAnswer } from '@/core/records/property';
import { Levels } from '@/core/reference';

interface StreetQuery {
  coordinate: Coordinate;
  radius: number | undefined;
  language: LanguageOption;
}

/** The shape of the street at a point as WKT, which may be empty; `null` when the service has none. */
export async function getWkt({ coordinate, radius, language }: StreetQuery, signal: AbortSignal) {
  const body = { Lat: coordinate.latitude, Long: coordinate.longitude, Level: Levels.Point, Radius: radius };
  const answer = await postForAnswer<StreetBufferAnswer>(endpoints.valuation.streetSearch, body, { language, signal });
  const buffer = answer?.ShapeGeometryBuffer;
  return buffer ? (buffer.split(';')[1] ?? '') : null;
}
