import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { type GetOptions, get, withQuery } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { settings } from '@/core/settings';
import { readPosition } from './position';

interface Locality {
  LocalityName?: string;
  DependentLocality?: { DependentLocality?: object };
}

interface AdministrativeArea {
  AdministrativeAreaName?: string;
  SubAdministrativeArea?: { Locality?: Locality };
}

export interface GeocoderMetaData {
  kind?: string;
  text?: string;
  Address?: { country_code?: string };
  AddressDetails?: { Country?: { AdministrativeArea?: AdministrativeArea } };
}

/** One find of the geocoder for Turkey. */
export interface GeoObject {
  name?: string;
  /** `pos` is the longitude, a blank and the latitude. */
  Point?: { pos?: string };
  metaDataProperty?: { GeocoderMetaData?: GeocoderMetaData };
}

interface GeocoderAnswer {
  response?: { GeoObjectCollection?: { featureMember?: { GeoObject?: GeoObject }[] } };
}

interface GeocoderQuery {
  text: string;
  results: number;
  language: LanguageOption;
  /** Only places inside this box are found. */
  bbox?: string;
}

export async function geocode({ text, results, language, bbox }: GeocoderQuery, options: GetOptions) {
  const url = withQuery(endpoints.geoCode.yandexGeocode, {
    apikey: settings.pInterfaceY,
    results,
    format: 'json',
    lang: language.isoCode.replace('-', '_'),
    geocode: text,
    bbox,
    rspn: bbox ? 1 : undefined,
  });
  const answer = await get<GeocoderAnswer>(url, options);
  return (answer?.response?.GeoObjectCollection?.featureMember ?? []).flatMap((member) => member.GeoObject ?? []);
}

export function positionOf({ Point }: GeoObject): Coordinate | undefined {
  const [longitude, latitude] = Point?.pos?.split(' ') ?? [];
  return readPosition(latitude, longitude);
}
