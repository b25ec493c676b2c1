import type { ReceivedContact } from './contact';

export type AlertFacilityFlag =
  | 'AttributeEstateHousing'
  | 'AttributeSwimmingPoolOutdoor'
  | 'AttributeSwimmingPoolIndoor'
  | 'AttributeParkingAreaOutdoor'
  | 'AttributeParkingAreaIndoor'
  | 'AttributeElevator'
  | 'AttributeGenerator'
  | 'AttributeSecurity';

export type AlertViewFlag = 'ViewCity' | 'ViewNature' | 'ViewLake' | 'ViewSea';

/** Where an alert looks for listings. */
export interface AlertRegion {
  Address?: string;
  CountryId?: number;
  CityId?: number;
  CountyId?: number;
  DistrictId?: number;
  /** `Lat` and `Lon` are set only if the region is a point. The service may send them as texts. */
  Lat?: number | string;
  Lon?: number | string;
  /** The radius around the point, in kilometres. */
  Distance?: number;
  /** `Levels.Point`, `Levels.District` or `DRAWN_POLYGON_LEVEL`. */
  Level?: number;
  /** The drawn polygon; empty without one. */
  Wkt?: string;
}

/** Which listings an alert looks for. The codes are those of the alerts' option tables. */
export interface AlertCriteria extends Partial<Record<AlertFacilityFlag | AlertViewFlag, boolean>> {
  /** Sale or rent. */
  PropertyPriceType?: number;
  /** The kind: a `ValuationType`. */
  PropertyCategory?: number;
  /** The category within the kind. */
  PropertyType?: number;
  /** The publisher. */
  ListingType?: number;
  ListingActive?: number;
  Rooms?: number;
  /** An age class, not a year. */
  BuildYear?: number;
  /** Gross, in square metres. */
  AreaMin: number;
  AreaMax: number;
  /** In lira. */
  PriceMin: number;
  PriceMax: number;
  /** The listing's least age, in days. */
  MinDuration: number;
  FloorNumber: number;
  ViewBosporus: boolean;
}

/** A saved search for listings, as `alert.add` takes it. With an `Id`, it updates the stored alert with that id. */
export interface AlertRecord extends AlertRegion, AlertCriteria {
  Id?: number;
  Name: string;
  UserId: string;
  ContactIds: number[];
}

/** An update leaves each of these fields out if the stored alert has no value for it and the user has not set one. */
export const UNSETTABLE_ALERT_FIELDS = [
  'AreaMin',
  'AreaMax',
  'PriceMin',
  'PriceMax',
  'MinDuration',
  'ContactIds',
] as const;
type Unsettable = (typeof UNSETTABLE_ALERT_FIELDS)[number];

export type SentAlert = Omit<AlertRecord, Unsettable> & Partial<Pick<AlertRecord, Unsettable>>;

type Received<Fields> = { [Field in keyof Fields]?: Fields[Field] | null };

/** An alert as `alert.add` gives it back: any field may be missing or null. */
export interface ReceivedAlert extends Received<AlertRecord> {
  /** The level at which the map shows the region. */
  Datalevel?: number | null;
  /** A prefix and the polygon, joined by ";". */
  ShapeGeography?: string | null;
}

/** A row of `alert.list` and of `contacts.alarm`. */
export interface AlertListItem {
  /** A row that comes without an id is dropped. */
  Id: number;
  Name?: string | null;
  Address?: string | null;
  CreateDate?: string | null;
  IsActive?: boolean | null;
  /** Set while the alert has matches that the user has not opened. */
  LastFound?: boolean | null;
  /** The alert of a professional's work region, which can be neither edited nor deleted. */
  IsRealtorRegion?: boolean | null;
  Contacts?: ReceivedContact[] | null;
}
