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

/** Every region of an answer repeats the ids and names of the places above it, so any will do. */
function placeOf({ features = [] }: GeoMap): GeoProperties | undefined {
  return (features.find((feature) => feature?.geometry) ?? features[0])?.properties;
}

/** The name of the answer's place at a level; empty when the answer does not name it. */
export function geoMapToBreadcrumbLabel(geoMap: GeoMap, level: Levels, t: LanguageFile): string {
  if (level === Levels.World || !geoMap.features?.length) return t.locale.World;
  if (level === Levels.Point) return t.locale.selected_location;

  const countryName = level === Levels.Country && countryNames[geoMap.features[0]?.properties?.CountryId ?? 0];
  if (countryName) return t.locale[countryName];

  const key = levelToGeoMapBreadcrumbsLabelKey[level];
  return (key && placeOf(geoMap)?.[key]) ?? '';
}

/** The id of the answer's place at a level; 0 for the world and wherever the answer has none. */
export function geoMapToBreadcrumbId(geoMap: GeoMap, level: Levels): number {
  const key = levelToGeoMapBreadcrumbsIdKey[level];
  return (key && placeOf(geoMap)?.[key]) ?? 0;
}

export function blockParcelToBreadcrumbLabel({ properties }: ParcelInfoRecord, level: Levels) {
  const key = levelToBlockParcelBreadcrumbsLabelKey[level];
  return key && properties?.[key];
}

export function blockParcelToBreadcrumbId({ properties }: ParcelInfoRecord, level: Levels) {
  const key = levelToBlockParcelBreadcrumbsIdKey[level];
  return key && properties?.[key];
}
