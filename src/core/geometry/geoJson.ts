export type Position = [longitude: number, latitude: number, ...rest: number[]];
export type Ring = Position[];

export type Geometry =
  | { type: 'Point'; coordinates?: Position }
  | { type: 'LineString'; coordinates?: Position[] }
  | { type: 'Polygon'; coordinates?: Ring[] }
  | { type: 'MultiPolygon'; coordinates?: Ring[][] }
  | { type: 'GeometryCollection'; geometries: Geometry[] };

/** The ids and names of a region and of the places above it. An id is absent or 0 where the level has none. */
export interface GeoProperties {
  CountryId?: number | null;
  CityId?: number | null;
  CountyId?: number | null;
  DistrictId?: number | null;
  BlockId?: number | null;
  ParcelId?: number | null;
  World?: string;
  Country?: string;
  City?: string;
  County?: string;
  District?: string;
  BlockNo?: string;
  ParcelNo?: string;
  /** The region's display name. */
  description?: string;
}

export interface GeoFeature {
  id: number | string;
  geometry?: Geometry | null;
  properties?: GeoProperties;
}

/** The service's geography answer, once decrypted. */
export interface GeoMap {
  features?: GeoFeature[];
}

/** A registered unit of a parcel: kind, type, floor, number, entrance, block and status. */
export interface ParcelUnitProperties {
  nitelik?: string;
  tip?: string;
  kat?: string;
  no?: string;
  giris?: string;
  blok?: string;
  durum?: string;
}

/** In the land registry's own, Turkish, field names. */
export interface ParcelProperties {
  parselId: number;
  /** Province. */
  ilId?: number | null;
  ilAd?: string;
  /** County. */
  ilceId?: number | null;
  ilceAd?: string;
  /** Neighbourhood. */
  mahalleId?: number | string;
  mahalleAd?: string;
  adaId?: number | null;
  /** Block number. */
  adaNo?: string;
  parselNo?: string;
  /** Locality. */
  mevkii?: string;
  /** Map sheet. */
  pafta?: string;
  /** Ground type. */
  zeminKmdurum?: string;
  /** The kind of property as registered. */
  nitelik?: string;
  /** Area, such as "1,250.40 m2". */
  alan?: string;
  bb?: { properties?: ParcelUnitProperties };
  /** Why the parcel no longer exists. */
  gittigiParselSebep?: string;
  /** JSON text of a feature collection of the parcels that replaced it. */
  gittigiParselListe?: string;
}

/** One parcel of the cadastre. */
export interface ParcelInfoRecord {
  geometry?: Geometry | null;
  properties: ParcelProperties;
}
