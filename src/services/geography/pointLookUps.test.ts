/*
 * Checks the details that screens show about a point: hazard, zoning plan, parcel, address and
 * earthquake zone. The look-ups go to the sandbox, first with its usual answers and then with
 * failures, while the zone is computed without any request.
 */
import { samplePoints } from '@sandbox/geography/samplePlaces';
import { sandbox } from '@testing/sandbox';
import { blockParcelToPolygons } from '@/core/geometry';
import { languageList } from '@/core/options';
import { removeAllCache } from '@/core/storage';
import { files, Languages } from '@/locales';
import { getYandexAddress } from './address';
import { fetchParcelInfo, fetchRiskData, fetchZoningInfo } from './pointLookUps';
import { getRiskScore } from './riskScore';

const { kadikoy, cankaya } = samplePoints;
/**
 * The default only satisfies the type; the check for 'es_ES' below would fail if it were used.
 */
const [english, spanish = english] = languageList;
const lookUpAll = () => Promise.all([fetchRiskData(kadikoy), fetchZoningInfo(kadikoy), fetchParcelInfo(kadikoy)]);

test('a point has a hazard, a zoning plan and a parcel', async () => {
  const [risk, zoning, parcel] = await lookUpAll();
  expect(risk?.features?.[0]?.properties?.value).toBeGreaterThan(0);
  expect(zoning?.features?.at(-1)?.attributes?.PLAN_ADI).toBeTruthy();
  expect(parcel?.properties?.mahalleAd).toBe('Caferağa');
  expect(blockParcelToPolygons(parcel)).toHaveLength(1);
});

test('a failed look-up is simply nothing', async () => {
  // The pattern matches every address, so all three look-ups fail.
  sandbox().fail(/./, 500);
  expect(await lookUpAll()).toEqual([null, null, null]);
});

test('an address is asked for once in a language, also across launches, and outlives a failed look-up of another point', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await getYandexAddress(kadikoy, english);
  const found = await getYandexAddress(kadikoy, spanish);
  expect(found?.address).toContain('Kadıköy');
  // The second request is the Spanish one. The geocoder takes the longitude first.
  expect(sandbox().requestsTo('/1.x')[1]?.query).toMatchObject({ geocode: '29.0365,40.9875', lang: 'es_ES' });

  await removeAllCache();
  // From here on no request can succeed, so whatever is still found was kept from before.
  sandbox().fail('/1.x', 500);
  expect(await getYandexAddress(cankaya, spanish)).toBeUndefined();
  expect(await getYandexAddress(kadikoy, spanish)).toEqual(found);
  expect(await getYandexAddress(kadikoy, english)).toEqual(found);
  sandbox().fail('/1.x', 504);
  expect(await getYandexAddress(kadikoy, english)).toEqual(found);
});

// The values sit on and beside the limits: 0.33 and 0.5 already belong to the higher zone, but
// 0.75 still to the lower.
test.each([
  [0.329, 1],
  [0.33, 2],
  [0.5, 3],
  [0.75, 3],
  [0.7501, 4],
])('%d g is hazard zone %d', (acceleration, zone) => {
  expect(getRiskScore(acceleration, files[Languages.En])).toMatchObject({
    point: `${acceleration} g`,
    rate: `${zone}. Location`,
  });
});
