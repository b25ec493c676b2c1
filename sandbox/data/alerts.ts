import type { AlertRecord } from '@/core/records/alert';
import { addressLinesOf, Level, placeFields, samplePlace, samplePoints } from '../geography';
import { defineStore } from '../server';
import { sampleContactIds } from './contacts';
import { sampleAccounts } from './sampleAccounts';
import { daysAgo } from './time';

export interface StoredAlert extends AlertRecord {
  Id: number;
  CreateDate: string;
  IsActive: boolean;
  LastFound: boolean;
  IsRealtorRegion: boolean;
  /** Until then a switch is refused. */
  lockedUntil?: number;
  /** The listings found. The search runs when they are first asked for. */
  matchIds?: number[];
}

type Near = keyof typeof samplePoints;
type Sample = Partial<StoredAlert> & Pick<StoredAlert, 'Name'> & { near: Near };

const { owner, agent, turkish } = sampleAccounts;

/** With the radius in kilometres. */
function around(near: Near, Distance: number) {
  return { near, Level: Level.Point, Lat: samplePoints[near].latitude, Lon: samplePoints[near].longitude, Distance };
}

const alongModaShore = {
  near: 'kadikoy',
  Level: Level.DrawnPolygon,
  Wkt: 'POLYGON((29.033 40.985, 29.04 40.985, 29.04 40.99, 29.033 40.99, 29.033 40.985))',
} as const;

const forRent = { PropertyPriceType: 2, PriceMax: 100_000 };
const offices = { PropertyCategory: 2, PropertyType: 1 };
const plots = { PropertyCategory: 3, PropertyType: 1, AreaMin: 250, AreaMax: 2500 };

/** Newest first. The first of each account has new matches. The administrator has no alert. */
const samples: Record<string, Sample[]> = {
  [owner.id]: [
    { Name: 'Flats in Moda', ...around('kadikoy', 0.5), PropertyType: 1 },
    { Name: 'Seaside Rentals', ...alongModaShore, ...forRent },
    { Name: 'Madrid Centre', near: 'madrid', ContactIds: sampleContactIds(owner.id, 'lucia') },
    { Name: 'Plots in Çankaya', near: 'cankaya', ...plots, IsActive: false },
  ],
  [agent.id]: [
    {
      Name: '3+1 near Ferry',
      ...around('kadikoy', 0.75),
      PropertyType: 1,
      Rooms: 3,
      ContactIds: sampleContactIds(agent.id, 'ahmet', 'elif', 'mehmet'),
    },
    { Name: 'Offices in Beşiktaş', near: 'besiktas', ...offices, ContactIds: sampleContactIds(agent.id, 'hakan') },
    { Name: 'Seaside Rentals', ...alongModaShore, ...forRent, IsActive: false },
    { Name: 'Lisbon Flats', near: 'lisboa', ContactIds: sampleContactIds(agent.id, 'joao') },
    { Name: 'My Work Region', near: 'kadikoy', ListingType: 1, IsRealtorRegion: true },
  ],
  [turkish.id]: [
    { Name: 'Moda’da Satılık', ...around('kadikoy', 0.5), ContactIds: sampleContactIds(turkish.id, 'ahmet', 'elif') },
    { Name: 'Sahilde Kiralık', ...alongModaShore, ...forRent, IsActive: false },
    { Name: 'Konak’ta Ofis', near: 'konak', ...offices },
  ],
};

const FIRST_ID = 7001;
const numbered = Object.entries(samples)
  .flatMap(([UserId, alerts]) => alerts.map((sample, position) => ({ ...sample, UserId, position })))
  .map((sample, index) => ({ ...sample, Id: FIRST_ID + index }));

/** The sample alert of an account that has new matches, for notifications and tests. */
export function ringingAlertOf(userId: string): { Id: number; Name: string } {
  const sample = numbered.find(({ UserId }) => UserId === userId);
  if (!sample) throw new Error('The account has no sample alert.');
  return { Id: sample.Id, Name: sample.Name };
}

function sampleAlert({ near, position, ...own }: (typeof numbered)[number]): StoredAlert {
  const district = samplePlace(near);
  const { CountryId, CityId, CountyId, DistrictId } = placeFields(district);
  return {
    ...{ CountryId, CityId, CountyId, DistrictId, Address: addressLinesOf(district).join(', ') },
    ...{ Level: Level.District, Distance: 0.15, Wkt: '' },
    ...{ PropertyPriceType: 1, PropertyCategory: 1, PropertyType: 4, ListingType: 0, ListingActive: 1 },
    ...{ Rooms: 5, BuildYear: 5, FloorNumber: 5, ViewBosporus: false, MinDuration: 0 },
    ...{ AreaMin: 50, AreaMax: 750, PriceMin: 0, PriceMax: 100_000_000 },
    ContactIds: [],
    CreateDate: daysAgo(3 + position * 17),
    IsActive: true,
    LastFound: position === 0,
    IsRealtorRegion: false,
    ...structuredClone(own),
  };
}

/** Everybody's listing alerts. */
export const alertsStore = defineStore(() => ({
  alerts: numbered.map(sampleAlert),
  nextId: FIRST_ID + numbered.length,
}));
