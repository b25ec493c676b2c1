/*
 * Answers land registry queries whose whole request is packed into one id, split at its slashes.
 * The appUrl route lists counties and districts and finds parcels by number or by point; the
 * apiUrl route adds the buildings of a parcel and the units of a building. Lookups walk down the
 * place tree by name, and a parcel that is not found ends in notFound.
 */
import {
  cadastralCounty,
  cadastralDistrict,
  cadastralProvince,
  MOVED_PARCEL_NUMBER,
  movedParcelFeature,
  parcelAt,
  parcelFeature,
} from '../data/cadastre';
import { buildingsOf, unitsOf } from '../data/homes';
import { childrenOf, type Place } from '../geography';
import { get, refuse } from '../server';

const notFound = () => refuse(404, 'Parsel bulunamadı.');
/**
 * Takes an undefined parent, so nested lookups need a single check at the end.
 */
const childNamed = (parent: Place | undefined, name: string) =>
  parent && childrenOf(parent).find((child) => child.name === name);

/**
 * An unknown parent gives an empty list, not a 404.
 */
function listOf(parent: Place | undefined) {
  const children = parent ? childrenOf(parent) : [];
  return { features: children.map(({ id, name }) => ({ type: 'Feature', properties: { id, text: name } })) };
}

function parcelByNumber(districtId: string, blockNumber: string, parcelNumber: string) {
  const block = childNamed(cadastralDistrict(Number(districtId)), blockNumber) ?? notFound();
  // This number is tested before the lookup by name, since the moved parcel is made from the
  // block's first child, whatever that child is called.
  if (parcelNumber === MOVED_PARCEL_NUMBER) return movedParcelFeature(childrenOf(block)[0] ?? notFound());
  return parcelFeature(childNamed(block, parcelNumber) ?? notFound());
}

const featuresOf = (records: object[]) => ({
  features: records.map((properties) => ({ type: 'Feature', properties })),
});

const parcelOfPoint = (latitude: string, longitude: string) =>
  parcelFeature(parcelAt({ latitude: Number(latitude), longitude: Number(longitude) }) ?? notFound());

export const cadastreRoutes = [
  get('appUrl', '/adaparsel', ({ query }) => {
    const [subject, first, second, third] = query.text('id').split('/');

    if (subject === 'idariYapi' && first === 'ilceliste') return listOf(cadastralProvince(Number(second)));
    if (subject === 'idariYapi' && first === 'mahalleliste') return listOf(cadastralCounty(Number(second)));
    if (subject !== 'parsel' || !first || !second) refuse(400, 'The id has no known form.');
    // 'parsel/7/12/3' is parcel 3 in block 12 of district 7, while 'parsel/41.0/29.0', with no
    // third part, is a latitude and a longitude.
    if (third !== undefined) return parcelByNumber(first, second, third);
    return parcelOfPoint(first, second);
  }),

  get('apiUrl', '/adaparsel', ({ query }) => {
    const [subject, first, second, blockNumber = '', parcelNumber = '', building] = query.text('id').split('/');
    if (subject !== 'parsel' || !first || !second) refuse(400, 'The id has no known form.');
    if (first !== 'blok' && first !== 'bagimsizbolum') return parcelOfPoint(first, second);

    const parcel = childNamed(childNamed(cadastralDistrict(Number(second)), blockNumber), parcelNumber) ?? notFound();
    const buildings = buildingsOf(parcel);
    if (first === 'blok') return featuresOf(buildings);
    // A building that is absent or not on this parcel gives an empty list, whereas an unknown
    // parcel has already been refused.
    return featuresOf(building && buildings.some(({ blok }) => blok === building) ? unitsOf(parcel, building) : []);
  }),
];
