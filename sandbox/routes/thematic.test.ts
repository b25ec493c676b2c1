/*
 * Checks that numbers shown in different places agree: the map's counts per region with the list's
 * total, and a country's counts with the sums over its cities. The route tests each start a
 * sandbox, ask it over HTTP, and close it before their expectations, so a failed expectation
 * leaves no server running. The last test calls the counting functions directly.
 */
import { agentCount, opportunityCount, sum } from '../data/headcount';
import { Country, childrenOf, Level, placeFields, samplePlace, world } from '../geography';
import { sampleAccounts, startSandbox } from '../index';

const { agent } = sampleAccounts;
const { CountryId, CityId, CountyId } = placeFields(samplePlace('kadikoy'));
const page = `CountryId=${CountryId}&CityId=${CityId}&CountyId=${CountyId}&ActivePageNumber=1&ItemSize=1&PropertyPriceType=1`;
const valuations = `${page}&OrderBy=1&Sort=2&UserId=${agent.id}`;
const investments = `${page}&Sort=11&PropertyCategory=1&PropertyType=4`;

// A row holds the setting with the base address, the list's path, the map's path, and the one
// query that both are asked with.
test.each([
  ['apiUrl', '/tasinmazliste', '/tasinmazthematicmap', `${valuations}&DataLevel=${Level.World}&PropertyCategory=0`],
  [
    'apiUrl',
    '/tasinmazliste',
    '/tasinmazthematicmap',
    `${valuations}&DataLevel=${Level.City}&PropertyCategory=1&Rooms=2`,
  ],
  ['appUrl', '/investment/search', '/investment/thematic', `${investments}&Level=${Level.County}&AreaMin=120`],
  ['appUrl', '/investment/search', '/investment/thematic', `${investments}&Level=${Level.City}`],
] as const)("the map's counts add up to the list's total: %#", async (base, list, map, query) => {
  const sandbox = await startSandbox();
  const headers = { Authorization: `Bearer ${sandbox.signIn(agent).accessToken}` };
  const ask = async (path: string) => (await fetch(`${sandbox.settings[base]}${path}?${query}`, { headers })).json();
  const { TotalCount } = await ask(list);
  const { Data }: { Data: { PropertyCount?: number; ComparableCount?: number }[] } = await ask(map);
  await sandbox.close();

  // Without this, an empty list and an empty map would agree at 0 and the test would prove
  // nothing.
  expect(TotalCount).toBeGreaterThan(0);
  // The two maps name their count differently, so whichever field is present is added up.
  expect(Data.reduce((sum, row) => sum + (row.PropertyCount ?? row.ComparableCount ?? 0), 0)).toBe(TotalCount);
});

test('a county has as many investments in its list as the map of its city says', async () => {
  const sandbox = await startSandbox();
  const ask = async (path: string, level: number) =>
    (await fetch(`${sandbox.settings.appUrl}/investment/${path}?${investments}&Level=${level}`)).json();
  // The level is the one difference between the queries: at city level the map has rows for
  // counties, and at county level the list's total covers the one county that the row is compared
  // with.
  const [{ Data }, { TotalCount }] = [await ask('thematic', Level.City), await ask('search', Level.County)];
  await sandbox.close();

  expect(Data).toContainEqual(expect.objectContaining({ CountyId, ComparableCount: TotalCount }));
});

test.each(Object.entries(Country))('the stated counts of %s are the sums of its cities', (_, id) => {
  // Leaves a list of one country. If the id were missing from the world, an empty list would meet
  // a list of one sum, and the test would fail.
  const country = childrenOf(world).filter((each) => each.id === id);
  for (const count of [agentCount, opportunityCount]) {
    expect(country.map(count)).toEqual([sum(country.flatMap(childrenOf).map(count))]);
  }
});
