export type Position = [longitude: number, latitude: number, ...rest: number[]];
export type Ring = Position[];

export type Geometry =
  | { type: 'Point'; coordinates?: Position | null }
  | { type: 'LineString'; coordinates?: Position[] | null }
  | { type: 'Polygon'; coordinates?: Ring[] | null }
  | { type: 'MultiPolygon'; coordinates?: Ring[][] | null }
  | { type: 'GeometryCollection'; geometries?: Geometry[] | null };

/** The ids and names of a region and of the places above it. An id that the region does not have is absent or 0. */
export interface GeoProperties {
  CountryId?: number | null;
  CityId?: number | null;
  CountyId?: number | null;
  DistrictId?: number | null;
  BlockId?: number | null;
  ParcelId?: number | null;
  World?: string | null;
  Country?: string | null;
  City?: string | null;
  County?: string | null;
  District?: string | null;
  BlockNo?: string | number | null;
  ParcelNo?: string | number | null;
  /** The region's display name. */
  description?: string | number | null;
}

export interface GeoFeature {
  id?: number | string | null;
  geometry?: Geometry | null;
  properties?: GeoProperties | null;
}

/** The service's geography answer, once decrypted. */
export interface GeoMap {
  features?: GeoFeature[] | null;
}

/** A registered unit of a parcel. The fields are its kind, type, floor, number, entrance, block and status. */
export interface ParcelUnitProperties {
  nitelik?: string | null;
  tip?: string | null;
  kat?: string | null;
  no?: string | null;
  giris?: string | null;
  blok?: string | null;
  durum?: string | null;
}

/** A parcel's data, under the land registry's own Turkish names. */
export interface ParcelProperties {
  parselId?: number | null;
  /** Province. */
  ilId?: number | null;
  ilAd?: string | null;
  /** County. */
  ilceId?: number | null;
  ilceAd?: string | null;
  /** Neighbourhood. */
  mahalleId?: number | string | null;
  mahalleAd?: string | null;
  adaId?: number | null;
  /** Block number. */
  adaNo?: string | null;
  parselNo?: string | null;
  /** Locality. */
  mevkii?: string | null;
  /** Map sheet. */
  pafta?: string | null;
  /** Ground type. */
  zeminKmdurum?: string | null;
  /** The kind of property as registered. */
  nitelik?: string | null;
  /** Area, such as "1,250.40 m2". */
  alan?: string | null;
  bb?: { properties?: ParcelUnitProperties | null } | null;
  /** Why the parcel no longer exists. */
  gittigiParselSebep?: string | null;
  /** JSON text of a feature collection of the parcels that replaced it. */
  gittigiParselListe?: string | null;
}

/** One parcel of the cadastre. */
export interface ParcelInfoRecord {
  geometry?: Geometry | null;
  properties?: ParcelProperties | null;
}
