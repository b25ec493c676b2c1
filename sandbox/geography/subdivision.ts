import { seeded } from '../data/random';
import {
  portugueseProvinces,
  type Region,
  spanishMunicipalities,
  spanishProvinces,
  turkishProvinces,
  worldCountries,
} from './atlas';
import { anchorsOf, childNames } from './names';
import { gridSites, partition, scatteredSites } from './partition';
import { ancestorAt, Country, createPlace, Level, type Place } from './place';

/** The countries known in depth, by ISO code. A Turkish city's id is its plate number. */
const servedCountries = [
  { code: 792, id: Country.Turkey, name: 'Türkiye', cityIdsFrom: 0, provinces: turkishProvinces },
  { code: 724, id: Country.Spain, name: 'España', cityIdsFrom: 200, provinces: spanishProvinces },
  { code: 620, id: Country.Portugal, name: 'Portugal', cityIdsFrom: 300, provinces: portugueseProvinces },
];

export const world = createPlace({
  level: Level.World,
  id: 0,
  name: 'World',
  parent: undefined,
  outline: [
    [
      [
        [-180, -85],
        [180, -85],
        [180, 85],
        [-180, 85],
        [-180, -85],
      ],
    ],
  ],
});

const built = new WeakMap<Place, readonly Place[]>();

/** The places one level down. None for a parcel, and none for a country other than the three. */
export function childrenOf(place: Place): readonly Place[] {
  const children = built.get(place) ?? subdivide(place);
  built.set(place, children);
  return children;
}

function subdivide(parent: Place): Place[] {
  const country = servedCountries.find(({ id }) => id === ancestorAt(parent, Level.Country)?.id);
  // A child's id is its parent's with more digits, so ids never clash and show where they belong.
  const places = (level: number, firstId: number, regions: Region[]) =>
    regions
      .filter(({ outline }) => outline.length > 0)
      .map(({ code, name, outline }) => createPlace({ level, id: firstId + code, name, parent, outline }));

  if (parent.level === Level.World) return places(Level.Country, 0, worldCountries().map(withServiceId));
  if (!country) return [];

  switch (parent.level) {
    case Level.Country:
      return places(Level.City, country.cityIdsFrom, country.provinces());
    case Level.City:
      return country.id === Country.Spain
        ? places(Level.County, country.cityIdsFrom * 1000, spanishMunicipalities(parent.id - country.cityIdsFrom))
        : places(Level.County, parent.id * 1000, namedRegions(parent));
    case Level.County:
      return places(Level.District, parent.id * 100, namedRegions(parent));
    case Level.District:
      return places(Level.Block, parent.id * 1000, numberedRegions(parent, { first: 101, area: 12_000, most: 80 }));
    case Level.Block:
      return places(Level.Parcel, parent.id * 100, numberedRegions(parent, { first: 1, area: 700, most: 20 }));
    default:
      return [];
  }
}

function withServiceId(country: Region): Region {
  const served = servedCountries.find(({ code }) => code === country.code);
  return served ? { ...country, code: served.id, name: served.name } : { ...country, code: 1000 + country.code };
}

const regionsRandom = (parent: Place) => seeded('regions', parent.level, parent.id);

/** The names of a county's districts or of a Turkish city's counties, without the work of drawing them. */
export const namesBelow = (place: Place) => childNames(place, regionsRandom(place));

function namedRegions(parent: Place): Region[] {
  const random = regionsRandom(parent);
  const names = childNames(parent, random);
  const anchored = Object.values(anchorsOf(parent)).map(([latitude, longitude]) => ({ latitude, longitude }));
  const outlines = partition(parent.outline, scatteredSites(parent.outline, anchored, names.length, random));
  return names.map((name, index) => ({ code: index + 1, name, outline: outlines[index] ?? [] }));
}

/** Lots of about `area` square metres; larger ones where that would make more than about `most`. */
function numberedRegions(
  parent: Place,
  { first, area, most }: { first: number; area: number; most: number },
): Region[] {
  const count = Math.min(most, Math.max(4, parent.area / area));
  // The blocks and parcels of a district share one street direction.
  const tilt = seeded('tilt', ancestorAt(parent, Level.District)?.id ?? 0).between(-0.7, 0.7);
  const sites = gridSites(parent.outline, count, tilt, seeded('lots', parent.level, parent.id));
  return partition(parent.outline, sites).map((outline, index) => ({
    code: index + 1,
    name: String(first + index),
    outline,
  }));
}
