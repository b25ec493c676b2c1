import { DRAWN_POLYGON_LEVEL, Levels } from '@/core/reference';
import { type GeocoderMetaData, type GeoObject, positionOf } from '../geocoder';
import { type AddressSearchResult, levelToAddressKey, type ResultLevel } from './results';

const SERVED_COUNTRIES = ['TR', 'ES', 'PT'];
const COUNTRY_SUFFIXES = [', Türkiye', ', Turkey', ', Turkiye'];
/** The length of "Afyonkarahisar", the longest name of a city. A longer text names something inside a city. */
const LONGEST_CITY_NAME = 14;

/** Some values of `kind` stand for several levels. The level then depends mostly on how deep the address is nested. */
function levelOf({ kind, AddressDetails }: GeocoderMetaData, text: string): ResultLevel {
  const province = AddressDetails?.Country?.AdministrativeArea;
  const county = province?.SubAdministrativeArea;
  const quarter = county?.Locality?.DependentLocality;
  const levelByLength = text.length <= LONGEST_CITY_NAME ? Levels.City : Levels.District;

  switch (kind) {
    case 'locality':
      if (!county) return levelByLength;
      if (quarter) return quarter.DependentLocality ? Levels.District : Levels.Point;
      return province.AdministrativeAreaName === county.Locality?.LocalityName ? levelByLength : Levels.County;
    case 'district':
      if (quarter?.DependentLocality) return DRAWN_POLYGON_LEVEL;
      return county && !text.includes('Yenikapı') ? Levels.District : Levels.Point;
    case 'area':
    case 'province':
      return Levels.County;
    case 'country':
      return Levels.Country;
    default:
      return Levels.Point;
  }
}

function classify(place: GeoObject) {
  const metaData = place.metaDataProperty?.GeocoderMetaData;
  if (!place.name || !metaData || !SERVED_COUNTRIES.includes(metaData.Address?.country_code ?? '')) return [];

  const text = COUNTRY_SUFFIXES.reduce((rest, suffix) => rest.replace(suffix, ''), metaData.text ?? place.name);
  const level = levelOf(metaData, text);
  const matchingName = (level === DRAWN_POLYGON_LEVEL ? place.name : text).toLowerCase().trim();
  return [{ text, level, matchingName, position: positionOf(place) }];
}

/** A name that was found at several levels is shown once, at the level with the lowest code. */
export function geocoderRows(places: readonly GeoObject[]): AddressSearchResult[] {
  return places
    .flatMap(classify)
    .sort((a, b) => a.level - b.level)
    .filter((row, index, rows) => rows.findIndex(({ matchingName }) => matchingName === row.matchingName) === index)
    .map(({ text, level, position }) => ({ type: levelToAddressKey[level], name: text, id: level, ...position }));
}
