import type { IconName } from '@/core/icons';
import {
  type PoiSearch,
  poiForGreenAreaList,
  poiForHealthCenter,
  poiForPharmacy,
  poiForSchoolList,
  poiForSportsCenter,
  poiForStopStationList,
} from '@/core/reference';
import type { TextKey } from '@/locales';

export type PoiLocation = Partial<Record<'CountryId' | 'CityId' | 'CountyId' | 'DistrictId', number | null>>;

export interface PoiKind {
  /** Identifies the kind in the log and in `PoiCounts`. */
  name: string;
  title: TextKey;
  icon: IconName;
  searches: readonly PoiSearch[];
  /** The ids of the brands to count in Spain and Portugal, where the searches' Turkish brand names find nothing. */
  iberianBrands?: readonly number[];
}

/** In the order of the cards. */
// biome-ignore format: a table
export const poiKinds: readonly PoiKind[] = [
  { name: 'school', title: 'OKUL', icon: 'school', searches: poiForSchoolList, iberianBrands: [1032, 1265, 1606, 1329, 2152, 2156] },
  { name: 'stop station', title: 'DURAK', icon: 'transportation', searches: poiForStopStationList, iberianBrands: [1443, 2100, 1617] },
  { name: 'health center', title: 'SAĞLIK MERKEZİ', icon: 'health', searches: poiForHealthCenter, iberianBrands: [965, 1739] },
  { name: 'pharmacy', title: 'ECZANE', icon: 'pharmacy', searches: poiForPharmacy, iberianBrands: [653] },
  { name: 'green area', title: 'YEŞİL ALAN', icon: 'life', searches: poiForGreenAreaList },
  { name: 'sports center', title: 'SPOR MERKEZİ', icon: 'sport', searches: poiForSportsCenter },
];
