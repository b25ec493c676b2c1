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

/** Returns the shape of the street at a point, in WKT. The text may be empty. `null` if the service sends no shape. */
export async function getWkt({ coordinate, radius, language }: StreetQuery, signal: AbortSignal) {
  const body = { Lat: coordinate.latitude, Long: coordinate.longitude, Level: Levels.Point, Radius: radius };
  const answer = await postForAnswer<StreetBufferAnswer>(endpoints.valuation.streetSearch, body, { language, signal });
  const buffer = answer?.ShapeGeometryBuffer;
  return buffer ? (buffer.split(';')[1] ?? '') : null;
}
