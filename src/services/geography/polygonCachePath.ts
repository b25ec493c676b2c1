import { Levels } from '@/core/reference';
import { files } from '@/platform/files';

/**
 * Names the place whose polygons a file holds, by its level and its id. For a place smaller than a country, a point
 * inside it can stand in for the id.
 */
export interface PolygonCacheKey {
  level?: Levels;
  id?: number | string | null;
  countryId?: number | null;
  lat?: number;
  lng?: number;
}

type NamePart = string | number | null | undefined;

const levelNames: Readonly<Partial<Record<Levels, string>>> = {
  [Levels.City]: 'city',
  [Levels.County]: 'county',
  [Levels.District]: 'district',
  [Levels.BlockDistrict]: 'blockdistrict',
  [Levels.Block]: 'block',
  [Levels.Parcel]: 'parcel',
};

export const polygonCacheDirectory = () => `${files.cacheDirectory}/map_polygon_cache`;

/** Four decimals are about eleven metres, so nearby points share a file. */
const rounded = (degrees: number) => (Number.isFinite(degrees) ? degrees.toFixed(4) : undefined);

function nameParts(level: Levels, { id, countryId, lat, lng }: PolygonCacheKey): NamePart[] | undefined {
  if (level === Levels.World) return ['world'];
  if (level === Levels.Country) return ['country', id];

  const name = levelNames[level];
  if (!name) return ['other', id];

  const country = countryId ? ['country', countryId] : [];
  if (lat !== undefined && lng !== undefined) return [...country, name, 'coord', rounded(lat), rounded(lng)];
  return id ? [...country, name, 'id', id] : undefined;
}

/** The file of a place's polygons; `undefined` for the level `Point` and for a key that names no place. */
export function getPolygonCachePath(key: PolygonCacheKey): string | undefined {
  const parts = key.level ? nameParts(key.level, key) : undefined;
  if (!parts) return undefined;

  const name = [key.level, ...parts].filter((part) => part !== undefined && part !== null).join('_');
  return `${polygonCacheDirectory()}/${name.replace(/[^\w.-]/g, '_')}.json`;
}
