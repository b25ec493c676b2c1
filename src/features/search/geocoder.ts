/*
 * Asks the geocoder for places that match a text and reads positions from what it finds. `geocode`
 * unwraps the deeply nested answer into a flat list of `GeoObject`s, and `positionOf` turns one of
 * these into a coordinate. The fields of the answer may be missing or `null`, so both functions
 * step through it with optional chaining.
 */
import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { type GetOptions, get, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { settings } from '@/core/settings';
import { readPosition } from './position';

interface Locality {
  LocalityName?: string | null;
  DependentLocality?: { DependentLocality?: object | null } | null;
}

interface AdministrativeArea {
  AdministrativeAreaName?: string | null;
  SubAdministrativeArea?: { Locality?: Locality | null } | null;
}

export interface GeocoderMetaData {
  kind?: string | null;
  text?: string | null;
  Address?: { country_code?: string | null } | null;
  AddressDetails?: { Country?: { AdministrativeArea?: AdministrativeArea | null } | null } | null;
}

/** One place that the geocoder for Turkey has found. */
export interface GeoObject {
  name?: string | null;
  /** `pos` is the longitude, a blank and the latitude. */
  Point?: { pos?: string | null } | null;
  metaDataProperty?: { GeocoderMetaData?: GeocoderMetaData | null } | null;
}

interface GeocoderAnswer {
  response?: { GeoObjectCollection?: { featureMember?: { GeoObject?: GeoObject | null }[] | null } | null } | null;
}

interface GeocoderQuery {
  text: string;
  results: number;
  language: LanguageOption;
  /** Only places inside this box are found. */
  bbox?: string;
}

/** Returns `null` for the empty answer. Other failures throw. */
export async function geocode({ text, results, language, bbox }: GeocoderQuery, options: GetOptions) {
  // `bbox` and `rspn` go together: the box alone would be a preference, and `rspn=1` makes it a
  // limit. The language code changes from a form like "tr-TR" to "tr_TR".
  const url = withQuery(endpoints.geoCode.yandexGeocode, {
    apikey: settings.pInterfaceY,
    results,
    format: 'json',
    lang: language.isoCode.replace('-', '_'),
    geocode: text,
    bbox,
    rspn: bbox ? 1 : undefined,
  });
  const answer = await get<GeocoderAnswer>(url, { ...options, whenEmpty: {} });
  // `null` stays `null`, while an answer without members becomes an empty list, so a caller can
  // tell the two apart. `flatMap` drops a member without a `GeoObject`, because the empty array
  // adds nothing.
  return (
    answer && (answer.response?.GeoObjectCollection?.featureMember ?? []).flatMap((member) => member.GeoObject ?? [])
  );
}

/**
 * The order is swapped here: "29.0 41.0" gives the longitude 29.0 and the latitude 41.0, but
 * `readPosition` takes the latitude first. Without a `pos`, both parts are `undefined`.
 */
export function positionOf({ Point }: GeoObject): Coordinate | undefined {
  const [longitude, latitude] = Point?.pos?.split(' ') ?? [];
  return readPosition(latitude, longitude);
}
