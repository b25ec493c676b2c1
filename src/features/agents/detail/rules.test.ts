/*
 * Tests the pure functions behind the agent's page: the order and choice of regions, the
 * attributes of the event, the criteria and star counts of comments, and the lines of a
 * certificate. They run on small records built here, with the English texts, so the expected
 * strings depend on that language file.
 */
import type { AgentRecord, AgentRegionProperties } from '@/core/records/agent';
import { files, Languages } from '@/locales';
import { certificateLines } from './about/certificateLines';
import { ratedCriteria, starCounts } from './comments/ratings';
import { detailEvent } from './detailEvent';
import { leadCoordinate, mainOptionOf, offeredOptions, orderedRegions } from './regions';

const t = files[Languages.En];
/**
 * Fills in the place ids of a region, so that each test names just the fields it is about.
 */
const ids = { CountryId: 1, CityId: 34, CountyId: 1, DistrictId: 1 };

const agentIn = (...regions: Partial<AgentRegionProperties>[]): AgentRecord => ({
  Id: 'a',
  Regions: {
    type: 'FeatureCollection',
    features: regions.map((region) => ({ type: 'Feature', properties: { ...ids, ...region } })),
  },
});

test('a region that does not say what it is is left out', () => {
  // GeoJSON allows a feature whose `properties` are null; reading a field of it would throw.
  const Regions = { type: 'FeatureCollection' as const, features: [{ type: 'Feature' as const, properties: null }] };
  expect(orderedRegions({ Id: 'a', Regions })).toEqual([]);
});

test('derived regions come first, while the event tells of the first one received', () => {
  // The drawn region A is put first on purpose. `orderedRegions` moves it to the end and keeps B
  // before C, while `detailEvent` still takes A.
  const agent = agentIn(
    { DistrictName: 'A', isManuelRegion: true, CategoryId: 3, LandMarketingTime: 45, All_Land_Sale_Median: 9 },
    { DistrictName: 'B' },
    { DistrictName: 'C' },
  );

  expect(orderedRegions(agent).map(({ properties }) => properties.DistrictName)).toEqual(['B', 'C', 'A']);
  // Category 3 selects the land fields, so 45 days falls in the band from 30 to 60 and the median
  // of 9 is the price.
  expect(detailEvent(t, agent, '')).toMatchObject({
    region_district_name: 'A',
    avg_market_duration: '30 - 60 Days',
    avg_sale_price: 9,
  });
  // An unknown category still has a region, so the attributes are present with fallback values.
  // Without a region they are absent.
  expect(detailEvent(t, agentIn({ CategoryId: 9 }), '')).toMatchObject({ avg_market_duration: '-', avg_sale_price: 0 });
  expect(detailEvent(t, agentIn(), '')).not.toHaveProperty('avg_sale_price');
});

test('the kinds on offer go by their share, without those that have none', () => {
  // Land with 0.7 comes before housing with 0.3. The commercial share of 0 is falsy and is
  // filtered out.
  const region = { ...ids, HousePortfolioRatio: 0.3, LandPortfolioRatio: 0.7, CommercialPortfolioRatio: 0 };
  expect(offeredOptions(region).map(({ category }) => category)).toEqual([3, 1]);
});

// Kind 3 has a region with a centre, at latitude 2. The region of kind 2 has no centre and kind 9
// has no region, so both fall back to the first located region, at latitude 1.
test.each([
  [3, 2],
  [2, 1],
  [9, 1],
])('with kind %i chosen, a lead shows the agent at latitude %i', (CategoryId, latitude) => {
  // One centre is given as strings and the other as numbers, and the coordinate must hold numbers
  // in both cases.
  const agent = agentIn(
    { CategoryId: 2 },
    { CategoryId: 1, CenterLat: '1', CenterLon: '9' },
    { CategoryId: 3, CenterLat: 2, CenterLon: 9 },
  );
  expect(leadCoordinate(orderedRegions(agent), mainOptionOf({ ...ids, CategoryId }))).toEqual({
    latitude,
    longitude: 9,
  });
});

test('a comment lists neither its overall score nor what it left unrated, and the summary no empty rating', () => {
  // The entry with type 10 is the overall score and 30 was left at 0, which leaves the texts of 20
  // and 40.
  const scores = [
    { scoreType: 10, score: 4 },
    { scoreType: 20, score: 5 },
    { scoreType: 30, score: 0 },
    { scoreType: 40, score: 3 },
  ];
  const criteria = ratedCriteria(t, { commentId: 1, createDate: '', score: 4, scores });

  expect(criteria.map(({ text }) => text)).toEqual(['Guidance on Pricing', 'Communication and Courtesy']);
  // A count of 0 and a count that is absent are dropped alike.
  expect(starCounts({ countFive: 3, countFour: 0, countThree: 1 })).toEqual([
    { stars: 5, count: 3 },
    { stars: 3, count: 1 },
  ]);
});

// Hours alone make no education line, and neither an unreadable date nor one in the year 1 is
// printed. If just one end of the period is known, "…" stands for the other. Hours of "0" are not
// mentioned.
test.each([
  [{}, { issuer: '', issued: '', education: '' }],
  [
    { city: 'İzmir', educationHour: 8 },
    { issuer: 'İzmir', education: '' },
  ],
  [{ certificateDate: 'soon' }, { issued: '' }],
  [
    { certificateDate: '0001-01-01T00:00:00', educationStartDate: '0001-01-01T00:00:00' },
    { issued: '', education: '' },
  ],
  [{ educationEndDate: '2024-05-15', educationHour: '0' }, { education: expect.stringMatching(/^… - [\d./-]+$/) }],
  [{ educationStartDate: '2024-05-15', educationHour: '8' }, { education: expect.stringContaining('… (8 Hour(s))') }],
])('a certificate with %j', (fields, lines) => {
  // `toMatchObject` compares just the lines named in a row, so a row can leave out those it does
  // not test.
  expect(certificateLines(t, { id: 1, url: '', title: '', ...fields })).toMatchObject(lines);
});
