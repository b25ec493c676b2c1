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
 * Reads a field from the first region that has it, since every region repeats the ids and names of the places above it.
 */
function placeField<Key extends keyof GeoProperties>({ features }: GeoMap, key: Key | undefined) {
  if (!key) return undefined;
  const naming = features?.filter((feature) => feature?.properties?.[key]) ?? [];
  return (naming.find((feature) => feature.geometry) ?? naming[0])?.properties?.[key];
}

/** The name of the answer's place at a level; empty when the answer does not name it. */
export function geoMapToBreadcrumbLabel(geoMap: GeoMap, level: Levels, t: LanguageFile): string {
  if (level === Levels.World || !geoMap.features?.length) return t.locale.World;
  if (level === Levels.Point) return t.locale.selected_location;

  const countryName = level === Levels.Country && countryNames[placeField(geoMap, 'CountryId') ?? 0];
  if (countryName) return t.locale[countryName];

  return String(placeField(geoMap, levelToGeoMapBreadcrumbsLabelKey[level]) ?? '');
}

/** The id of the answer's place at a level; 0 for the world and wherever the answer has none. */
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
