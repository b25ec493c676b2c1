import type { IconName } from '@/core/icons';
import { DRAWN_POLYGON_LEVEL, Levels } from '@/core/reference';
import type { ColorName } from '@/core/theme/palette';
import type { TextKey } from '@/locales';

/** "advisor" is an agent, and "immovable" one of the user's own valuations. */
export type ResultType = 'city' | 'county' | 'district' | 'address' | 'advisor' | 'immovable';

export interface AddressSearchResult {
  /** A country has none. */
  type?: ResultType;
  name: string;
  /** An agent's or a valuation's id; for a place, its level. */
  id: number | string;
  latitude?: number;
  longitude?: number;
}

export type ResultLevel = Levels | typeof DRAWN_POLYGON_LEVEL;

export const levelToAddressKey: Readonly<Partial<Record<ResultLevel, ResultType>>> = {
  [Levels.City]: 'city',
  [Levels.County]: 'county',
  [Levels.District]: 'district',
  [Levels.BlockDistrict]: 'district',
  [Levels.Block]: 'address',
  [Levels.Parcel]: 'address',
  [Levels.Point]: 'address',
  [DRAWN_POLYGON_LEVEL]: 'address',
};

/** Kinds of place that have a tag, though no search returns them. */
type OtherTag = 'project' | 'site' | 'opportunity' | 'mall' | 'street';

/** The tag of each type. Its text is white in either theme. */
export const addressTypeList: Readonly<Record<ResultType | OtherTag, { name: TextKey; color: ColorName }>> = {
  city: { name: 'search_city', color: 'searchTagCity' },
  county: { name: 'search_county', color: 'searchTagCounty' },
  district: { name: 'search_district', color: 'searchTagDistrict' },
  address: { name: 'search_address', color: 'searchTagAddress' },
  advisor: { name: 'search_agent', color: 'searchTagAdvisor' },
  immovable: { name: 'search_archive', color: 'searchTagImmovable' },
  project: { name: 'search_project', color: 'searchTagProject' },
  mall: { name: 'AVM', color: 'searchTagProject' },
  site: { name: 'search_gated', color: 'searchTagSite' },
  opportunity: { name: 'FIRSAT', color: 'searchTagSite' },
  street: { name: 'search_street', color: 'searchTagStreet' },
};

const icons: Readonly<Partial<Record<ResultType, IconName>>> = {
  address: 'location',
  advisor: 'member-agents',
  immovable: 'valuations',
};

export const getIconsByType = (type: ResultType | undefined): IconName => (type && icons[type]) ?? 'city';

const displayOrder = ['city', 'county', 'district', 'address', 'advisor', 'immovable', undefined];

/** Regions come first, the largest on top, but a country comes last. Rows of one type keep their order. */
export function customSort(results: readonly AddressSearchResult[]): AddressSearchResult[] {
  return [...results].sort((a, b) => displayOrder.indexOf(a.type) - displayOrder.indexOf(b.type));
}
