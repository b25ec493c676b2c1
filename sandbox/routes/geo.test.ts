/*
 * Checks the map endpoints over HTTP against a running sandbox that all the tests share. Map and
 * coding answers arrive as encrypted JSON, so the tests read them through `decrypt`, while the
 * cadastre's answer is plain and goes through `read`.
 */
import { createDecipheriv } from 'node:crypto';
import { sandboxKeys } from '../appSettings';
import { type Sandbox, startSandbox } from '../index';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const ask = (path: string) => fetch(sandbox.settings.appUrl + path);
const read = async (path: string) => (await ask(path)).json();

/**
 * The body is a JSON string of base64 text, hence the parse before decryption and another after
 * it. ECB mode takes no initialisation vector, so null is passed.
 */
async function decrypt(path: string) {
  const decipher = createDecipheriv('aes-128-ecb', sandboxKeys.answer, null);
  return JSON.parse(Buffer.concat([decipher.update(await read(path), 'base64'), decipher.final()]).toString());
}

test('the map is walked down by ids from the world to a parcel that the cadastre knows too', async () => {
  // Each step names the feature to pick, the query key for its id and the level to ask for next.
  const steps = [
    ['Türkiye', 'countryId', 9],
    ['İstanbul', 'cityId', 1],
    ['Kadıköy', 'countyId', 2],
    ['Caferağa', 'districtId', 6],
    ['104', 'blockId', 7],
    ['2', 'parcelId', 8],
  ] as const;
  let ids = '';
  let { features } = await decrypt('/geo/map?Lat=41.015137&Long=28.97953&Level=10&subGeometries=true');
  for (const [name, key, level] of steps) {
    const { id } = features.find((feature: GeoJSON.Feature) => feature.properties?.description === name);
    // The ids pile up, so each request carries the whole path from the country down to the place
    // asked for.
    ids += `${key}=${id}&`;
    ({ features } = await decrypt(`/geo/map?${ids}subGeometries=true&level=${level}`));
  }

  // A parcel has nothing below it, so the last answer is the parcel itself.
  expect(features).toMatchObject([{ properties: { City: 'İstanbul', BlockNo: '104', ParcelNo: '2' } }]);
  const parcel = await read(`/adaparsel?id=parsel/${features[0].properties.DistrictId}/104/2`);
  // The cadastre numbers cities in its own way: İstanbul is 56 here, but CityId 34 in the coding
  // answer below.
  expect(parcel).toMatchObject({ geometry: features[0].geometry, properties: { ilId: 56, mahalleAd: 'Caferağa' } });
});

test('the slugs of a link give the ids of the place at that point', async () => {
  const { features } = await decrypt('/geo/map?Lat=40.9875&Long=29.0365&Level=0');
  const link = 'countryname=turkey&cityname=istanbul&countyname=kadikoy&districtname=caferaga&block=&parcel=';
  expect(await decrypt(`/geo/coding?${link}`)).toMatchObject({ CityId: 34, DistrictId: features[0].id });
});

test('an unknown place is an empty answer, a malformed request a refusal', async () => {
  expect(await decrypt('/geo/map?Lat=43&Long=34&Level=0')).toEqual([]);
  expect(await decrypt('/geo/coding?countryname=turkiye&cityname=atlantis')).toEqual({});
  // The first query has no level, and the second asks for level 2 without the `countyId` that goes
  // with it in the walk above.
  for (const query of ['countryId=1', 'countryId=1&level=2', 'countryId=1&level=5', 'Lat=41&Long=NaN&Level=0']) {
    expect((await ask(`/geo/map?${query}`)).status).toBe(400);
  }
});
