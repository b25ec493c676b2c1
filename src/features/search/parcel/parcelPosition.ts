import { blockParcelToPolygons, type Coordinate, findCenter, type ParcelInfoRecord } from '@/core/geometry';
import { isObject, parseJson } from '@/core/text';

/** A point inside the parcel, so that the map's own look-up there finds the same parcel. */
export function pointInParcel(parcel: ParcelInfoRecord | undefined): Coordinate | undefined {
  return findCenter(blockParcelToPolygons(parcel)[0]?.coordinates);
}

/** Whether the cadastre has merged or divided the parcel. It then names the reason and the new parcels. */
export function hasMoved({ properties }: ParcelInfoRecord): boolean {
  return !!properties?.gittigiParselSebep && !!properties.gittigiParselListe;
}

const isParcel = (value: unknown): value is ParcelInfoRecord => isObject(value) && isObject(value.properties);

/** Returns the first of the parcels that replaced this one, or `undefined` if the list of them cannot be read. */
export function successorOf({ properties }: ParcelInfoRecord): ParcelInfoRecord | undefined {
  const list = parseJson(properties?.gittigiParselListe);
  const first = isObject(list) && Array.isArray(list.features) && list.features[0];
  return isParcel(first) ? first : undefined;
}

/** Whether the parcel, or the one that replaced it, has an outline for the map to go to. */
export function canBeShown(parcel: ParcelInfoRecord): boolean {
  return blockParcelToPolygons(hasMoved(parcel) ? successorOf(parcel) : parcel).length > 0;
}
