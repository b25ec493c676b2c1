/*
 * Runs the agent helpers on small hand-made records and compares their results. Regions come in
 * two shapes: `detailWith` wraps them as the feature collection of an agent's detail, while plain
 * arrays play the rows of a list. Between them, the tests take both paths by which regions are
 * read.
 */
import { files, Languages } from '@/locales';
import type { AgentRecord, AgentRegionProperties } from '../records/agent';
import { agentFigures, agentMarkers, agentProfileLink, agentRegionName, marketingTimeBand } from './agents';

/**
 * Spread before each region's own fields, so a test may override them.
 */
const ids = { CountryId: 1, CityId: 34, CountyId: 1, DistrictId: 1 };
const detailWith = (...regions: Partial<AgentRegionProperties>[]): AgentRecord => ({
  Id: '1',
  Regions: {
    type: 'FeatureCollection',
    features: regions.map((region) => ({ type: 'Feature', properties: { ...ids, ...region } })),
  },
});

// A band includes its upper end: 31 / 30 rounds up to 2, which gives "30 - 60", and 60 gives the
// same. Only above 90 does the open band start.
test.each([
  [0, '-'],
  [30, '0 - 30 Days'],
  [31, '30 - 60 Days'],
  [60, '30 - 60 Days'],
  [90, '60 - 90 Days'],
  [91, '90+ Days'],
])('%i days read "%s"', (days, band) => {
  expect(marketingTimeBand(files[Languages.En], days)).toBe(band);
});

test("a figure that the record lacks is its first region's, but a 0 stands", () => {
  const agent = {
    ...detailWith({ All_Commercial_Sale_Median: 7, CommercialMarketingTime: 8, All_Sale_Median: 9, CurrencyId: 3 }),
    CommercialMarketingTime: 0,
    All_Sale_Median: 5,
  };
  // The commercial median is absent from the agent, so the region's 7 steps in. The agent's own 0
  // is neither null nor undefined, so the region's 8 must not replace it.
  expect(agentFigures(agent, 2)).toEqual({ price: 7, marketingTime: 0, currency: 3 });
  expect(agentFigures(agent, 0).price).toBe(5);
});

test('the region line prefers a derived region, in a row and in a detail', () => {
  const drawn = { CountyName: 'Şile', CityName: 'İstanbul', isManuelRegion: true };
  const derived = { CountyName: 'Konak', CityName: 'İzmir' };

  // The drawn region comes first here, so taking simply the first one would fail.
  expect(agentRegionName({ Id: '1', Regions: [drawn, derived] })).toBe('Konak/İzmir');
  expect(agentRegionName(detailWith(drawn, derived))).toBe('Konak/İzmir');
  expect(agentRegionName({ Id: '1', Regions: [drawn] })).toBe('Şile/İstanbul');
  expect(agentRegionName(detailWith())).toBe('');
});

test('only an agent whose first region has a centre gets a marker', () => {
  // The last latitude is empty: `Number('')` is 0, so without the check for empty text this agent
  // would get a marker on the equator.
  const regions = [[{ CenterLat: '41.5', CenterLon: '29' }], [], null, [{ CenterLat: '', CenterLon: '29' }]];
  const markers = agentMarkers(regions.map((Regions) => ({ Id: '1', Regions })));
  expect(markers.map(({ coordinate }) => coordinate)).toEqual([{ latitude: 41.5, longitude: 29 }]);
});

test("a profile's link is in the user's language", () => {
  const link = agentProfileLink({ Id: '17', Name: 'José', Surname: 'Núñez' }, Languages.Es);
  expect(link).toMatch(/\/es-ES\/danisman\/jose-nunez\/17$/);
});
