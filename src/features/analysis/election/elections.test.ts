import { graphColorKeys, Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import type { MapPlace } from '../query/mapPlace';
import { electionCard, electionQuery, newestFirst } from './elections';

const crumb = (id: number) => ({ id, label: '', level: Levels.City });
const city = { country: crumb(1), city: crumb(34), firstChildId: 99 };

// biome-ignore format: a table
test.each<[string, MapPlace, string | undefined]>([
  ['a country', { activeLevel: Levels.Country, country: crumb(1), firstChildId: 99 }, undefined],
  ['a city', { ...city, activeLevel: Levels.City }, '{"Level":1,"CountryId":1,"CityId":34,"CountyId":99}'],
  ['a county with a drawn polygon', { ...city, activeLevel: Levels.County, county: crumb(5), polygonWKT: 'POLYGON' }, '{"Level":2,"CountryId":1,"CityId":34,"CountyId":5,"DistrictId":99}'],
  ['a point', { ...city, activeLevel: Levels.Point, county: crumb(5), district: crumb(6) }, '{"Level":3,"CountryId":1,"CityId":34,"CountyId":5,"DistrictId":6}'],
])('the query at %s', (_, place, query) => {
  expect(JSON.stringify(electionQuery(place))).toBe(query);
});

test('the newest come first, a year keeps its order, and those without one come last', () => {
  const titles = ['Ara Seçim', '2019 Yerel', '2023 Genel', undefined, 'Mart 2024', '2023 Cumhurbaşkanlığı 1. Tur'];
  const elections = titles.map((Title, index) => ({ Title, Code: String(index) }));
  expect(newestFirst(elections).map(({ Code }) => Code)).toEqual(['4', '2', '5', '1', '0', '3']);
});

test('a card repeats its colours, and leaves a missing figure out', () => {
  const Secenekler = Array.from({ length: 15 }, (_, index) => ({ Secenek: 'Evet', Oran: index ? 0 : null }));
  const card = electionCard({ Code: 'a', Title: '2017 Anayasa Referandumu', Secenekler }, files[Languages.En]);
  expect(card?.title).toBe('2017 Constitutional Referendum');
  expect(card?.barData).toEqual([]);
  expect(card?.pieData).toHaveLength(14);
  expect(card?.pieData?.at(-1)).toEqual({ label: 'Yes (0%)', value: 0, color: graphColorKeys[0] });
});
