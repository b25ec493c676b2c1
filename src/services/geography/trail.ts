import {
  type BreadcrumbRecord,
  type Coordinate,
  type GeoMap,
  geoMapToBreadcrumbId,
  geoMapToBreadcrumbLabel,
} from '@/core/geometry';
import { Countries, Levels } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { PointAddress } from './address';

// A trail is the map's position: the breadcrumbs from the world down to the place shown.

type Trail = readonly BreadcrumbRecord[];

/** The ids of a place and of those above it. */
export interface PlaceIds {
  countryId?: number | null;
  cityId?: number | null;
  countyId?: number | null;
  districtId?: number | null;
  blockId?: number | null;
  parcelId?: number | null;
}

/** For each level, the field of `PlaceIds` that holds the id of a place at that level. */
export const levelToPlaceId: Readonly<Partial<Record<Levels, keyof PlaceIds>>> = {
  [Levels.Country]: 'countryId',
  [Levels.City]: 'cityId',
  [Levels.County]: 'countyId',
  [Levels.District]: 'districtId',
  [Levels.BlockDistrict]: 'districtId',
  [Levels.Block]: 'blockId',
  [Levels.Parcel]: 'parcelId',
};

export function placeIdsOf(trail: Trail) {
  const ids: Partial<Record<keyof PlaceIds, number>> = {};
  for (const { level, id } of trail) {
    const key = levelToPlaceId[level];
    if (key) ids[key] ??= id;
  }
  return ids;
}

/** Signed-in users see a district divided into its land-registry blocks. */
export function districtLevel(withBlocks: boolean): Levels {
  return withBlocks ? Levels.BlockDistrict : Levels.District;
}

/** The level that the map shows. For users who see blocks, a district counts as a block district. */
export function activeLevelOf(trail: Trail, withBlocks: boolean): Levels | undefined {
  const level = trail.at(-1)?.level;
  return level === Levels.District || level === Levels.BlockDistrict ? districtLevel(withBlocks) : level;
}

const nextLevels: Readonly<Record<Levels, Levels>> = {
  [Levels.World]: Levels.Country,
  [Levels.Country]: Levels.City,
  [Levels.City]: Levels.County,
  [Levels.County]: Levels.District,
  [Levels.District]: Levels.Point,
  [Levels.BlockDistrict]: Levels.Block,
  [Levels.Block]: Levels.Parcel,
  [Levels.Parcel]: Levels.Point,
  [Levels.Point]: Levels.Point,
};

/** The next level down; Point ends the drill-down. Only Turkey has blocks and parcels. */
export function increaseLevel(
  level: Levels | undefined,
  withBlocks: boolean,
  country: Pick<BreadcrumbRecord, 'id'> | undefined,
): Levels {
  if (level === undefined) return Levels.World;
  if (level === Levels.County) return districtLevel(withBlocks && country?.id === Countries.Turkey);
  return nextLevels[level];
}

/** No level but Point may occur twice. */
export function hasRepeatedLevel(trail: Trail): boolean {
  const levels = trail
    .map((crumb) => crumb?.level)
    .filter((level) => typeof level === 'number' && level !== Levels.Point);
  return new Set(levels).size < levels.length;
}

/** An id that comes from a link, a dropdown or a tapped polygon may be a text. */
export function wholeId(id: number | string): number {
  return Number.parseInt(String(id), 10);
}

export function crumbAt(geoMap: GeoMap, level: Levels, t: LanguageFile): BreadcrumbRecord {
  return { id: geoMapToBreadcrumbId(geoMap, level), label: geoMapToBreadcrumbLabel(geoMap, level, t), level };
}

const upperLevels: readonly Levels[] = [Levels.World, Levels.Country, Levels.City, Levels.County];

/** The trail down to `geoMap`'s place at `level`. For every level below a county, it ends at the district. */
export function trailTo(geoMap: GeoMap, level: Levels, withBlocks: boolean, t: LanguageFile): BreadcrumbRecord[] {
  const depth = upperLevels.indexOf(level);
  const levels = depth < 0 ? [...upperLevels, districtLevel(withBlocks)] : upperLevels.slice(0, depth + 1);
  return levels.map((each) => crumbAt(geoMap, each, t));
}

const withoutMah = (name: string) => name.replace('Mah.', '').trim();

/**
 * A point's crumb shows its address without the places that the crumbs above it name already. A street that is called
 * after such a place is still shown. Until the address has been looked up, the crumb has no `name`.
 */
export function pointCrumb(coordinate: Coordinate, found: PointAddress | undefined, above: Trail): BreadcrumbRecord {
  const places = above.slice(1).map(({ label }) => withoutMah(label));
  const clean = (address: string) =>
    address
      .split(',')
      .map(withoutMah)
      .filter((part) => part && !places.includes(part))
      .join(' ');
  const point = { id: 0, label: clean(found?.address ?? ''), level: Levels.Point, coordinate };
  return found ? { ...point, name: clean(found.name) } : point;
}
