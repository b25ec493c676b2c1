import { blockParcelToPolygons, type Coordinate, findCenter, type ParcelInfoRecord } from '@/core/geometry';
import { isObject, parseJson } from '@/core/text';

/** A point inside the parcel, so that the map's own look-up there finds the same one. */
export function pointInParcel(parcel: ParcelInfoRecord | undefined): Coordinate | undefined {
  return findCenter(blockParcelToPolygons(parcel)[0]?.coordinates);
}

/** The cadastre has merged or divided the parcel, and names the reason and what became of it. */
export function hasMoved({ properties }: ParcelInfoRecord): boolean {
  return !!properties?.gittigiParselSebep && !!properties.gittigiParselListe;
}

const isParcel = (value: unknown): value is ParcelInfoRecord => isObject(value) && isObject(value.properties);

/** The first of the parcels that a moved one went over to; none when their list cannot be read. */
export function successorOf({ properties }: ParcelInfoRecord): ParcelInfoRecord | undefined {
  const list = parseJson(properties?.gittigiParselListe);
  const first = isObject(list) && Array.isArray(list.features) && list.features[0];
  return isParcel(first) ? first : undefined;
}

/** Without an outline, its own or its successor's, the map has nowhere to go. */
export function canBeShown(parcel: ParcelInfoRecord): boolean {
  return blockParcelToPolygons(hasMoved(parcel) ? successorOf(parcel) : parcel).length > 0;
}
