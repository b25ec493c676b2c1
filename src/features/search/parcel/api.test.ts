import { samplePlace } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { cadastreLists, findParcel } from './api';
import { parcelCityList } from './parcelCityList';

test("the provinces carry the cadastre's ids", async () => {
  const istanbul = parcelCityList.filter(({ label }) => label === 'İstanbul');
  const counties = await cadastreLists[0]?.load(istanbul, new AbortController().signal);

  expect(counties).toContainEqual(expect.objectContaining({ label: 'Kadıköy' }));
  expect(parcelCityList.at(-1)).toEqual({ label: 'Düzce', value: 103 });
});

test.each([
  ['', '7', '0/7'],
  ['101/1', '2', '101%2F1/2'],
  ['..', '1&id=x', '%252E%252E/1%26id%3Dx'],
  ['101', '1?a#b', '101/1%3Fa%23b'],
])('block "%s" and parcel "%s" are one segment each of the path that the service opens', async (block, parcel, end) => {
  const districtId = samplePlace('kadikoy').id;

  expect(await findParcel({ districtId, block, parcel })).toBeUndefined();
  expect(sandbox().requests.map(({ query }) => query)).toEqual([{ id: `parsel/${districtId}/${end}` }]);
});

test.each([
  ['a parcel without an outline is not found', { status: 200, body: { properties: { parselId: 1 } } }, undefined],
  ['a gateway failure is no answer', 502, null],
])('%s', async (_, fault, answer) => {
  sandbox().fail('/adaparsel', fault);
  expect(await findParcel({ districtId: 1, block: '1', parcel: '1' })).toBe(answer);
});
