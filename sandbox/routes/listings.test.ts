/*
 * Checks the listing searches over HTTP against one running sandbox. `search` builds a complete
 * query around a sample point, and each test overrides only what it is about. One test bypasses
 * the server and counts the opportunities in the data directly.
 */
import type { ComparableDetailRecord, ComparableSearchResult } from '../../src/core/records/listing';
import type { Complete } from '../data/complete';
import { isOpportunity, listingsIn } from '../data/listings';
import { distance, Level, placeFields, samplePlace, samplePoints } from '../geography';
import { type Sandbox, startSandbox } from '../index';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

async function ask<Answer>(url: string, query: Record<string, string | number>): Promise<Answer> {
  const search = new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]));
  return (await fetch(`${url}?${search}`)).json();
}

/**
 * The filters are spread last, so they replace defaults such as Level 0 and Radius 150. Country
 * and city ids come from the same sample place as the coordinates, which keeps the query
 * consistent.
 */
function search(at: keyof typeof samplePoints, filters: Record<string, string | number> = {}) {
  const { CountryId, CityId } = placeFields(samplePlace(at));
  const { latitude, longitude } = samplePoints[at];
  return ask<Complete<ComparableSearchResult>>(`${sandbox.settings.apiUrl}/comparablesearch`, {
    ...{ CountryId, CityId, Lat: latitude, Lon: longitude, Level: 0, Radius: 150, ActivePageNumber: 1, ItemSize: 40 },
    ...{ PropertyCategory: 1, PropertyType: 4, PropertyPriceType: 1, ...filters },
  });
}

test.each(['kadikoy', 'polatli', 'madrid', 'lisboa'] as const)(
  'the smallest search at %s finds listings within its radius, and each id brings its listing back',
  async (at) => {
    const { Data } = await search(at);
    expect(Data.length).toBeGreaterThan(8);

    for (const { TavorinId, Title, Price, Latitude, Longitude } of Data) {
      // The limit is one above the Radius of 150 that `search` sends.
      expect(distance(samplePoints[at], { latitude: Number(Latitude), longitude: Number(Longitude) })).toBeLessThan(
        151,
      );
      const url = `${sandbox.settings.appUrl}/ComparableSearch/SearchDetail`;
      // The detail is fetched by the row's own id, so a row whose id leads to another listing
      // fails on its title or price.
      expect(await ask<ComparableDetailRecord>(url, { TavorinId })).toMatchObject({ Title, Price });
    }
  },
);

test('filters narrow the rows, and the counts cover every source', async () => {
  // FromWhoInt limits the rows to one source, while the other filters also limit the counts.
  const filters = { Radius: 15000, Rooms: '2v1,3v1', AreaMax: 120, FromWhoInt: 1 };
  const { Data, TotalCount, ItemCount, FromWhos } = await search('kadikoy', filters);

  expect(Data.every((row) => row.FromWhoInt === 1 && Number(row.Area) <= 120 && Number(row.Room) > 1)).toBe(true);
  // ItemCount counts the rows of the chosen source and must equal that source's own count.
  // TotalCount is the sum over the sources, so the two can differ.
  expect(FromWhos.find(({ FromWhoInt }) => FromWhoInt === 1)?.Count).toBe(ItemCount);
  expect(FromWhos.reduce((sum, { Count }) => sum + Number(Count), 0)).toBe(TotalCount);
});

test.each([Level.Country, Level.County, Level.District])(
  'a place of level %i has opportunities for two pages',
  (level) => {
    expect(listingsIn(samplePlace('kadikoy', level)).filter(isOpportunity).length).toBeGreaterThan(40);
  },
);

test("a drawn polygon takes the radius's place", async () => {
  // Level 4 makes the search read the polygon in Wkt and ignore the radius that is still sent. Wkt
  // puts longitude first, so the triangle spans 29.04 to 29.044 east and 40.99 to 40.993 north.
  const { Data } = await search('kadikoy', {
    Level: 4,
    Wkt: 'POLYGON((29.04 40.99, 29.044 40.99, 29.042 40.993, 29.04 40.99))',
  });
  expect(Data.length).toBeGreaterThan(0);
  // Compares with the southern and western edges only, not with the whole triangle.
  expect(Data.every(({ Latitude, Longitude }) => Number(Latitude) > 40.99 && Number(Longitude) > 29.04)).toBe(true);
});
