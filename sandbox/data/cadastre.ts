/*
 * Answers cadastre lookups from the sandbox's geography, by point or by the cadastre's own
 * numbers, and describes a parcel as a GeoJSON feature. Province numbers are shifted against the
 * geography's city ids, whereas county and district ids contain the ids of their parents as
 * leading digits. Lookups that find nothing give undefined. Features are drawn from a generator
 * seeded by the parcel's id, so a parcel keeps its description between calls.
 */
import {
  ancestorAt,
  Country,
  childrenOf,
  geometryOf,
  Level,
  type Place,
  type Point,
  placeAt,
  placeByIds,
  placeFields,
} from '../geography';
import { seeded } from './random';

/** The cadastre numbers the provinces from 23, in the order of their plates. */
const PROVINCE_ID_OFFSET = 22;

/** This number is found in every block, as a parcel that went over to the block's first one. */
export const MOVED_PARCEL_NUMBER = '999';

/** The cadastre covers Turkey only. */
export function parcelAt(point: Point): Place | undefined {
  // The country is checked first, so a point in Spain or Portugal gives undefined even if a parcel
  // lies there.
  return placeAt(point, Level.Country)?.id === Country.Turkey ? placeAt(point, Level.Parcel) : undefined;
}

export function cadastralProvince(id: number): Place | undefined {
  // Number 56 gives city 34, and 23 gives city 1. From 22 down there is no city id left to look
  // up.
  return id > PROVINCE_ID_OFFSET
    ? placeByIds({ countryId: Country.Turkey, cityId: id - PROVINCE_ID_OFFSET })
    : undefined;
}

export function cadastralCounty(id: number): Place | undefined {
  // The city id is what precedes the last three digits: 34012 belongs to city 34. No province
  // offset applies here.
  const county = placeByIds({ countryId: Country.Turkey, cityId: Math.floor(id / 1000), countyId: id });
  return ancestorAt(county, Level.County);
}

export function cadastralDistrict(id: number): Place | undefined {
  // Two more digits number the district within its county: 3401207 leads to county 34012, whose
  // children are then searched for the full id.
  const county = cadastralCounty(Math.floor(id / 100));
  return county && childrenOf(county).find((district) => district.id === id);
}

export function isFarmland(parcel: Place): boolean {
  // The area is that of the block, the parcel's parent, and must exceed 300,000 m². A parcel
  // without a parent counts as not farmland.
  return (parcel.parent?.area ?? 0) > 300_000;
}

export function parcelFeature(parcel: Place) {
  const random = seeded('parcel', parcel.id);
  const { CityId, CityName, CountyId, CountyName, DistrictId, DistrictName } = placeFields(parcel);
  const kinds = isFarmland(parcel) ? ['Tarla', 'Bağ', 'Zeytinlik'] : ['Kargir Apartman', 'Bahçeli Kargir Ev', 'Arsa'];
  // Drawn ahead of the object because zeminKmdurum depends on it. The later draws use the same
  // generator, so their order is part of the result.
  const nitelik = random.pick(kinds);
  return {
    type: 'Feature',
    geometry: geometryOf(parcel.outline),
    properties: {
      parselId: parcel.id,
      ilId: CityId + PROVINCE_ID_OFFSET,
      ilAd: CityName,
      ilceId: CountyId,
      ilceAd: CountyName,
      mahalleId: DistrictId,
      mahalleAd: DistrictName,
      adaId: parcel.parent?.id,
      adaNo: parcel.parent?.name,
      parselNo: parcel.name,
      mevkii: random.pick(['Çayır', 'Köyiçi', 'Bağlar', 'Çeşmebaşı', 'Değirmenyolu']),
      pafta: `F${random.integer(20, 29)}-D-${random.integer(10, 25)}`,
      zeminKmdurum: nitelik === 'Kargir Apartman' ? 'Kat Mülkiyeti' : 'Ana Taşınmaz',
      nitelik,
      alan: `${parcel.area.toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',')} m2`,
      gittigiParselSebep: '',
      gittigiParselListe: '',
    },
  };
}

/**
 * The successor's own feature is embedded as a JSON string, with its real number. The outer
 * feature repeats its outline and ids under the moved number.
 */
export function movedParcelFeature(successor: Place) {
  const feature = parcelFeature(successor);
  const properties = {
    ...feature.properties,
    parselNo: MOVED_PARCEL_NUMBER,
    gittigiParselSebep: 'Bu parsel tevhit işlemi görmüştür.',
    gittigiParselListe: JSON.stringify({ type: 'FeatureCollection', features: [feature] }),
  };
  // `properties` must come after the spread, or the successor's would win.
  return { ...feature, properties };
}
