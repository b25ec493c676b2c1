/** The level of a place on the map. The codes are the server's and do not follow the drill-down order. */
export const Levels = {
  Point: 0,
  City: 1,
  County: 2,
  District: 3,
  /** The same districts as at `District`, but divided into land-registry blocks. */
  BlockDistrict: 6,
  Block: 7,
  Parcel: 8,
  Country: 9,
  World: 10,
} as const;
export type Levels = (typeof Levels)[keyof typeof Levels];

/** Sent in place of a level when a request is about a polygon that the user has drawn. */
export const DRAWN_POLYGON_LEVEL = 4;

export type GeographyIdKey = 'CountryId' | 'CityId' | 'CountyId' | 'DistrictId' | 'BlockId' | 'ParcelId';
export type GeographyLabelKey = 'World' | 'Country' | 'City' | 'County' | 'District' | 'BlockNo' | 'ParcelNo';

type ByLevel<Value> = Readonly<Partial<Record<Levels, Value>>>;

/** The field of `GeoProperties` that holds the name of the place at a level. */
export const levelToGeoMapBreadcrumbsLabelKey: ByLevel<GeographyLabelKey> = {
  [Levels.World]: 'World',
  [Levels.Country]: 'Country',
  [Levels.City]: 'City',
  [Levels.County]: 'County',
  [Levels.District]: 'District',
  [Levels.BlockDistrict]: 'District',
  [Levels.Block]: 'BlockNo',
  [Levels.Parcel]: 'ParcelNo',
};

/** The field of `GeoProperties` that holds the id of the place at a level. */
export const levelToGeoMapBreadcrumbsIdKey: ByLevel<GeographyIdKey> = {
  [Levels.Country]: 'CountryId',
  [Levels.City]: 'CityId',
  [Levels.County]: 'CountyId',
  [Levels.District]: 'DistrictId',
  [Levels.BlockDistrict]: 'DistrictId',
};

/** The field of `ParcelProperties` that holds the name of the place at a level. */
export const levelToBlockParcelBreadcrumbsLabelKey: ByLevel<'ilAd' | 'ilceAd' | 'mahalleAd' | 'adaNo' | 'parselNo'> = {
  [Levels.City]: 'ilAd',
  [Levels.County]: 'ilceAd',
  [Levels.District]: 'mahalleAd',
  [Levels.BlockDistrict]: 'mahalleAd',
  [Levels.Block]: 'adaNo',
  [Levels.Parcel]: 'parselNo',
};

/** The field of `ParcelProperties` that holds the id of the place at a level. */
export const levelToBlockParcelBreadcrumbsIdKey: ByLevel<'ilId' | 'ilceId' | 'mahalleId' | 'adaId' | 'parselId'> = {
  [Levels.City]: 'ilId',
  [Levels.County]: 'ilceId',
  [Levels.District]: 'mahalleId',
  [Levels.BlockDistrict]: 'mahalleId',
  [Levels.Block]: 'adaId',
  [Levels.Parcel]: 'parselId',
};

/**
 * The field of a thematic or trend row that holds the id of a region that the map draws at a level. At `World`, for
 * example, the map draws countries.
 */
export const levelToHeatMapKey: ByLevel<GeographyIdKey> = {
  [Levels.World]: 'CountryId',
  [Levels.Country]: 'CityId',
  [Levels.City]: 'CountyId',
  [Levels.County]: 'DistrictId',
  [Levels.District]: 'BlockId',
  [Levels.BlockDistrict]: 'BlockId',
  [Levels.Block]: 'ParcelId',
  [Levels.Parcel]: 'ParcelId',
};
