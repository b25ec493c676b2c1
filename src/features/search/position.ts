import { type Coordinate, isValidCoordinate } from '@/core/geometry';

type Degrees = number | string | null | undefined;

/** The number that a text starts with. Its decimal mark may be a comma. */
const decimalOf = (value: Degrees) => Number.parseFloat(String(value).replaceAll(',', '.'));

/** Reads a position that was typed or sent by a server. Returns `undefined` unless both parts are numbers. */
export function readPosition(latitude: Degrees, longitude: Degrees): Coordinate | undefined {
  const position = { latitude: decimalOf(latitude), longitude: decimalOf(longitude) };
  return isValidCoordinate(position) ? position : undefined;
}
