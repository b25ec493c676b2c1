/*
 * Checks the geography through its index: sample points and anchored names against expected
 * places, then nesting, areas and lookups that must find nothing. Random points come from a fixed
 * seed, so a failure can be repeated.
 */
import { seeded } from '../data/random';
import { anchors } from './anchors';
import {
  ancestorAt,
  childrenOf,
  contains,
  Level,
  type Place,
  placeAt,
  placeByIds,
  placeByNames,
  placeFields,
  pointsIn,
  samplePlace,
  unservedPoints,
  world,
} from './index';

test.each([
  ['kadikoy', { CountryId: 1, CityId: 34, CountyName: 'Kadıköy', DistrictName: 'Caferağa' }],
  ['besiktas', { CityName: 'İstanbul', CountyName: 'Beşiktaş' }],
  ['cankaya', { CityName: 'Ankara', CountyName: 'Çankaya' }],
  ['konak', { CityName: 'İzmir', CountyName: 'Konak' }],
  ['madrid', { CountryId: 2, CountyName: 'Madrid', DistrictName: 'Centro' }],
  ['lisboa', { CountryId: 3, CountyName: 'Lisboa', DistrictName: 'Santo António' }],
] as const)('the sample point %s lies where it does in life', (name, fields) => {
  expect(placeFields(samplePlace(name))).toMatchObject(fields);
});

test('every anchored place gets land', () => {
  for (const [path, places] of Object.entries(anchors)) {
    // An anchor's path does not name its country, so each is tried in turn. If none fits, `parent`
    // is undefined and the expectation fails.
    const parent = ['turkiye', 'espana', 'portugal']
      .map((name) => placeByNames(name, ...path.split('/')))
      .find(Boolean);
    expect(parent && childrenOf(parent).map(({ name }) => name)).toEqual(expect.arrayContaining(Object.keys(places)));
  }
});

test('a point on land lies in a parcel and in all that is above it, and each level is shared out whole', () => {
  const totalArea = (places: readonly Place[]) => places.reduce((sum, { area }) => sum + area, 0);

  for (const point of pointsIn(world, 15, seeded('nesting'))) {
    const parcel = placeAt(point, Level.Parcel);
    for (const level of [Level.City, Level.County, Level.District, Level.Block, Level.Parcel]) {
      const place = ancestorAt(parcel, level);
      expect(place && contains(place.outline, point)).toBe(true);
      // Cities are left out of the area check, as the countries' coarse outlines lack the Atlantic
      // islands. At one decimal, toBeCloseTo accepts a total within 5% of the parent's area.
      if (place?.parent && level !== Level.City) {
        expect(totalArea(childrenOf(place.parent)) / place.parent.area).toBeCloseTo(1, 1);
      }
    }
  }
});

test('islands resolve; the sea, a city abroad and ids that do not nest do not', () => {
  expect(placeAt({ latitude: 28.1, longitude: -15.45 }, Level.City)?.name).toBe('Las Palmas');
  expect(placeAt({ latitude: 37.77, longitude: -25.5 }, Level.City)?.name).toBe('Açores');
  expect(placeAt(unservedPoints.blackSea, Level.Country)).toBeUndefined();
  // Countries outside the three served are known by outline alone, so Berlin has a country but no
  // city.
  expect(placeAt(unservedPoints.berlin, Level.Country)?.name).toBe('Germany');
  expect(placeAt(unservedPoints.berlin, Level.City)).toBeUndefined();
  // City 34 belongs to country 1, so it is not found under country 2.
  expect(placeByIds({ countryId: 2, cityId: 34 })).toBeUndefined();
});
