import { endpoints } from '@/core/endpoints';
import type { Coordinate } from '@/core/geometry';
import { addParameters, get } from '@/core/http';
import type { LanguageOption } from '@/core/options';
import { settings } from '@/core/settings';
import { getStorageJson, removeStorageItem, setStorageItem } from '@/core/storage';
import { isObject } from '@/core/text/records';

export interface PointAddress {
  address: string;
  name: string;
}

interface GeocoderAnswer {
  response?: {
    GeoObjectCollection?: {
      featureMember?: { GeoObject?: { name?: string | null; description?: string | null } | null }[] | null;
    } | null;
  } | null;
}

const isPointAddress = (value: unknown): value is PointAddress => isObject(value) && typeof value.address === 'string';

/**
 * The last point that got an address is remembered across launches. It is often the device's position, whose address
 * the app needs again at the next launch. Without a language, returns the address in whatever language it was stored.
 */
async function readStoredAddress(
  { latitude, longitude }: Coordinate,
  language?: LanguageOption,
): Promise<PointAddress | null> {
  const [point, address] = await Promise.all([
    getStorageJson('point', isObject),
    getStorageJson('address', isPointAddress),
  ]);
  if (point?.latitude !== latitude || point.longitude !== longitude) return null;
  return !language || point.language === language.isoCode ? address : null;
}

export const forgetStoredAddress = () => Promise.all(['point', 'address'].map(removeStorageItem));

async function lookUpAddress(coordinate: Coordinate, language: LanguageOption): Promise<PointAddress | undefined> {
  const stored = await readStoredAddress(coordinate, language);
  if (stored) return stored;

  const { latitude, longitude } = coordinate;
  const url = addParameters(endpoints.geoCode.yandexGeocode, {
    apikey: settings.pInterfaceY,
    geocode: `${longitude},${latitude}`,
    lang: language.isoCode.replace('-', '_'),
    format: 'json',
  });
  try {
    const answer = await get<GeocoderAnswer>(url, { useCache: true });
    const place = answer?.response?.GeoObjectCollection?.featureMember?.[0]?.GeoObject;
    if (!place?.name) return (await readStoredAddress(coordinate)) ?? undefined;

    const found = { address: [place.name, place.description].filter(Boolean).join(', '), name: place.name };
    await Promise.all([
      setStorageItem('point', JSON.stringify({ latitude, longitude, language: language.isoCode })),
      setStorageItem('address', JSON.stringify(found)),
    ]);
    return found;
  } catch (error) {
    console.error('Error fetching Yandex geocode:', error);
    return (await readStoredAddress(coordinate)) ?? undefined;
  }
}

const underWay = new Map<string, Promise<PointAddress | undefined>>();

/** The address of a point. Never rejects. Callers that ask for the same point at the same time share one look-up. */
export function getYandexAddress(coordinate: Coordinate, language: LanguageOption): Promise<PointAddress | undefined> {
  const key = [coordinate.latitude, coordinate.longitude, language.isoCode].join();
  const lookUp = underWay.get(key) ?? lookUpAddress(coordinate, language).finally(() => underWay.delete(key));
  underWay.set(key, lookUp);
  return lookUp;
}
