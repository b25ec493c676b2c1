import type { Random } from '../data/random';
import type { Fields } from '../server/fields';
import { refuse } from '../server/refusal';
import { slugOf } from './names';
import { Country, Level, type Place } from './place';
import { contains, distanceTo, least, type Point, pointSampler } from './shapes';
import { childrenOf, world } from './subdivision';

/** Coastlines are coarse, so a point this many metres off one still counts as land. */
const COAST_TOLERANCE = 4000;

const idLevels = [
  ['countryId', Level.Country],
  ['cityId', Level.City],
  ['countyId', Level.County],
  ['districtId', Level.District],
  ['blockId', Level.Block],
  ['parcelId', Level.Parcel],
] as const;

export type PlaceIds = Partial<Record<(typeof idLevels)[number][0], number>>;

const childById = (parent: Place | undefined, id: number) =>
  parent && childrenOf(parent).find((child) => child.id === id);

/** The deepest place that the ids name; the world for none. 0 counts as no id. `undefined` when they don't nest. */
export function placeByIds(ids: PlaceIds): Place | undefined {
  return idLevels.reduce<Place | undefined>((place, [key]) => {
    const id = ids[key];
    return id ? childById(place, id) : place;
  }, world);
}

/** By names or slugs, from the country down. */
export function placeByNames(...names: string[]): Place | undefined {
  return names.reduce<Place | undefined>(
    (place, name) => place && childrenOf(place).find((child) => slugOf(child.name) === slugOf(name)),
    world,
  );
}

function servedCountries(): Place[] {
  return Object.values(Country).flatMap((id) => childById(world, id) ?? []);
}

function nearest(places: readonly Place[], point: Point): Place | undefined {
  const inside = places.find((place) => isNear(place, point, 0) && contains(place.outline, point));
  return inside ?? least(places, (place) => distanceTo(place.outline, point));
}

function isNear({ bounds }: Place, { latitude, longitude }: Point, degrees: number): boolean {
  const isBetween = (value: number, low: number, high: number) => value >= low - degrees && value <= high + degrees;
  return isBetween(latitude, bounds.south, bounds.north) && isBetween(longitude, bounds.west, bounds.east);
}

function cityAt(point: Point): Place | undefined {
  // The margin takes in the Atlantic islands, which the countries' coarse outlines lack.
  const countries = servedCountries().filter((country) =>
    isNear(country, point, country.id === Country.Turkey ? 1 : 25),
  );
  const city = nearest(
    countries.flatMap(childrenOf).filter((place) => isNear(place, point, 0.1)),
    point,
  );
  return city && distanceTo(city.outline, point) <= COAST_TOLERANCE ? city : undefined;
}

/** The place of that level around a point. `undefined` at sea and, below Country, outside the three countries. */
export function placeAt(point: Point, level: number): Place | undefined {
  if (level === Level.World) return world;
  let place = cityAt(point);
  if (level === Level.Country)
    return place?.parent ?? childrenOf(world).find(({ outline }) => contains(outline, point));
  while (place && place.level !== level) place = nearest(childrenOf(place), point);
  return place;
}

/**
 * The place that a request is about: its `Level`, with either the ids down to that level, or `Lat` and `Long` (or
 * `Lon`), or a `Wkt` polygon. A point, a drawn polygon and BlockDistrict all give a district. Refuses an unknown
 * level and a missing id; `undefined` when there is no such place.
 */
export function requestedPlace(query: Fields, levelField = 'Level'): Place | undefined {
  const asked = query.number(levelField);
  const districtLike: number[] = [Level.Point, Level.DrawnPolygon, Level.BlockDistrict];
  const level = districtLike.includes(asked) ? Level.District : asked;
  if (level === Level.World) return world;

  const depth = idLevels.findIndex(([, idLevel]) => idLevel === level);
  if (depth < 0) refuse(400, `There is no level ${asked}.`);

  const isByPoint = asked === Level.Point || asked === Level.DrawnPolygon || !query.optionalNumber('countryId');
  const point = isByPoint ? requestedPoint(query) : undefined;
  if (point) return placeAt(point, level);
  // A parcel's prices are asked for by its block alone.
  const idCount = level === Level.Parcel && !query.optionalNumber('parcelId') ? depth : depth + 1;
  return placeByIds(Object.fromEntries(idLevels.slice(0, idCount).map(([key]) => [key, query.number(key)])));
}

function requestedPoint(query: Fields): Point | undefined {
  if (query.optionalNumber('Lat')) {
    return { latitude: query.number('Lat'), longitude: query.optionalNumber('Long') ?? query.number('Lon') };
  }
  const corner = query.optionalText('Wkt')?.match(/(-?[\d.]+) (-?[\d.]+)/);
  return corner ? { latitude: Number(corner[2]), longitude: Number(corner[1]) } : undefined;
}

/** A place of a lower level within `place`; `place` itself when nothing lies below it. */
export function randomPlaceIn(place: Place, level: number, random: Random): Place {
  if (place.level === level) return place;
  const children = place === world ? servedCountries() : childrenOf(place);
  return children.length > 0 ? randomPlaceIn(random.pick(children), level, random) : place;
}

/** Points on land within the place. Those of the world lie in the three countries. */
export function pointsIn(place: Place, count: number, random: Random): Point[] {
  const isCoarse = place.level === Level.World || place.level === Level.Country;
  const sample = isCoarse
    ? () => pointSampler(randomPlaceIn(place, Level.City, random).outline, random)()
    : pointSampler(place.outline, random);
  return Array.from({ length: count }, sample);
}
