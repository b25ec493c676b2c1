import { addParameters } from '@/core/http';
import { Levels } from '@/core/reference';
import { canAskAbout, idsByLevel, type PlaceNaming } from './idsByLevel';
import type { MapPlace } from './mapPlace';

const crumb = (level: Levels, id: number) => ({ level, id, label: '' });
const pointAt = (latitude: number) => ({ ...crumb(Levels.Point, 0), coordinate: { latitude, longitude: 29 } });

const world: MapPlace = { activeLevel: Levels.World, firstChildId: 99 };
const country = { ...world, activeLevel: Levels.Country, country: crumb(Levels.Country, 1) };
const city = { ...country, activeLevel: Levels.City, city: crumb(Levels.City, 2) };
const county = { ...city, activeLevel: Levels.County, county: crumb(Levels.County, 3) };
const district = { ...county, activeLevel: Levels.District, district: crumb(Levels.District, 4) };
const block = { ...district, activeLevel: Levels.Block, block: crumb(Levels.Block, 5) };
const parcel = { ...block, activeLevel: Levels.Parcel, parcel: crumb(Levels.Parcel, 6) };
const point = { ...district, activeLevel: Levels.Point, point: pointAt(41) };
const drawn = { ...city, polygonWKT: 'POLYGON' };

const everything: PlaceNaming = {
  withFirstChild: true,
  withBlocks: true,
  withPoint: { radius: 500 },
  withPolygon: true,
};
const DISTRICT = 'CityId=2&CountryId=1&CountyId=3&DistrictId=4';

test.each<[MapPlace, PlaceNaming, string]>([
  [world, everything, 'Level=10'],
  [country, everything, 'CityId=99&CountryId=1&Level=9'],
  [county, everything, 'CityId=2&CountryId=1&CountyId=3&DistrictId=99&Level=2'],
  [{ ...county, firstChildId: undefined }, everything, 'CityId=2&CountryId=1&CountyId=3&Level=2'],
  [district, everything, `${DISTRICT}&BlockId=99&Level=3`],
  [block, everything, `${DISTRICT}&BlockId=5&ParcelId=99&Level=7`],
  [parcel, everything, `${DISTRICT}&BlockId=5&Level=8`],
  [point, everything, `${DISTRICT}&Lat=41&Long=29&Radius=500&Level=0`],
  [drawn, everything, 'CityId=2&CountryId=1&Level=4&Wkt=POLYGON'],
  [district, { withFirstChild: true }, `${DISTRICT}&Level=3`],
  [block, { withFirstChild: true }, `${DISTRICT}&Level=3`],
  [point, {}, `${DISTRICT}&Level=3`],
  [drawn, {}, 'CityId=2&CountryId=1&Level=1'],
])('ids, case %#', (place, naming, query) => {
  expect(addParameters('', idsByLevel(place, naming))).toBe(`?${query}`);
});

test.each<[string, MapPlace, boolean]>([
  ['the world', world, true],
  ['no level', {}, false],
  ['a county without its city', { ...county, city: undefined }, false],
  ['a point on the equator', { ...point, point: pointAt(0) }, false],
  ['a polygon in a country', { ...country, polygonWKT: 'POLYGON' }, true],
  ['a polygon in no country', { ...world, polygonWKT: 'POLYGON' }, false],
])('%s can be asked about: %#', (_, place, canAsk) => {
  expect(canAskAbout(place)).toBe(canAsk);
});
