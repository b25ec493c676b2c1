import { getStorageJson, setStorageItem } from '@/core/storage';
import { isObject } from '@/core/text';
import { type RegionOption, type StoredRegion, toStoredRegion } from '../cascade/region';
import { createSearchHistory } from '../history/searchHistory';
import { LAST_PARCEL_KEY } from '../history/storedSearches';

/** A search with all five of its values. */
export interface ParcelQuery {
  City: RegionOption;
  County: RegionOption;
  District: RegionOption;
  Block: string;
  Parcel: string;
}

export interface ParcelItem {
  type: 'parcel';
  name: string;
  city?: StoredRegion;
  county?: StoredRegion;
  district?: StoredRegion;
  block: string;
  parcel: string;
}

export const parcelHistory = createSearchHistory<ParcelItem>({
  key: 'parcelSearchLogs',
  typeOf: ({ type }) => type,
  identityOf: ({ city, county, district, block, parcel }) => [city?.id, county?.id, district?.id, block, parcel],
});

export function parcelItemOf({ City, County, District, Block, Parcel }: ParcelQuery): ParcelItem {
  return {
    type: 'parcel',
    name: `${City.label} > ${County.label} > ${District.label} > ${Block}/${Parcel}`,
    city: toStoredRegion(City),
    county: toStoredRegion(County),
    district: toStoredRegion(District),
    block: Block,
    parcel: Parcel,
  };
}

export function parcelItemText({ city, county, district, block, parcel }: ParcelItem): string {
  return [city?.name, county?.name, district?.name, `${block}/${parcel}`].filter(Boolean).join(', ');
}

export function storeLastParcel(query: ParcelQuery): Promise<void> {
  return setStorageItem(LAST_PARCEL_KEY, JSON.stringify(query));
}

export function getLastParcel(): Promise<Partial<ParcelQuery> | null> {
  return getStorageJson(LAST_PARCEL_KEY, (value): value is Partial<ParcelQuery> => isObject(value));
}
