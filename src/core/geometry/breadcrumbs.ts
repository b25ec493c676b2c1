import type { LanguageFile, TextKey } from '@/locales';
import {
  Countries,
  Levels,
  levelToBlockParcelBreadcrumbsIdKey,
  levelToBlockParcelBreadcrumbsLabelKey,
  levelToGeoMapBreadcrumbsIdKey,
  levelToGeoMapBreadcrumbsLabelKey,
} from '../reference';
import type { GeoMap, GeoProperties, ParcelInfoRecord } from './geoJson';

const countryNames: Readonly<Record<number, TextKey>> = {
  [Countries.Turkey]: 'Turkiye',
  [Countries.Spain]: 'Spain',
  [Countries.Portugal]: 'Portugal',
};

/**
 * Reads the id or the name of a place that the regions are in. Every region repeats these, so the first region that has
 * the field is enough, preferably one with a geometry.
 */
function placeField<Key extends keyof GeoProperties>({ features }: GeoMap, key: Key | undefined) {
  if (!key) return undefined;
  const naming = features?.filter((feature) => feature?.properties?.[key]) ?? [];
  return (naming.find((feature) => feature.geometry) ?? naming[0])?.properties?.[key];
}

/** The name of the country, city or other place of this level that the regions are in. Empty if no region names it. */
export function geoMapToBreadcrumbLabel(geoMap: GeoMap, level: Levels, t: LanguageFile): string {
  if (level === Levels.World || !geoMap.features?.length) return t.locale.World;
  if (level === Levels.Point) return t.locale.selected_location;

  const countryName = level === Levels.Country && countryNames[placeField(geoMap, 'CountryId') ?? 0];
  if (countryName) return t.locale[countryName];

  return String(placeField(geoMap, levelToGeoMapBreadcrumbsLabelKey[level]) ?? '');
}

/** The id of the place of this level that the regions are in. It is 0 for the world, and if no region has the id. */
export function geoMapToBreadcrumbId(geoMap: GeoMap, level: Levels): number {
  return placeField(geoMap, levelToGeoMapBreadcrumbsIdKey[level]) ?? 0;
}

export function blockParcelToBreadcrumbLabel({ properties }: ParcelInfoRecord, level: Levels) {
  const key = levelToBlockParcelBreadcrumbsLabelKey[level];
  return key && properties?.[key];
}

export function blockParcelToBreadcrumbId({ properties }: ParcelInfoRecord, level: Levels) {
  const key = levelToBlockParcelBreadcrumbsIdKey[level];
  return key && properties?.[key];
}
