import { createCipheriv } from 'node:crypto';
import { encrypted } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { decryptDataWithWorklet, getDecrypted } from './decryption';
import { endpoints } from './endpoints';
import { type GeoMap, geoMapToPolygons } from './geometry';
import { withQuery } from './http';
import { Countries, Levels } from './reference';
import { settings } from './settings';

test('an encrypted map answer becomes polygons, also from the cache', async () => {
  const url = withQuery(endpoints.geo.mapV2, {
    countryId: Countries.Turkey,
    level: Levels.Country,
    subGeometries: true,
  });
  const fresh = await getDecrypted<GeoMap>(url, { useCache: true });

  expect(geoMapToPolygons(fresh).map(({ label }) => label)).toContain('İstanbul');
  expect(await getDecrypted(url, { useCache: true })).toEqual(fresh);
  expect(sandbox().requests).toHaveLength(1);
});

function encryptedText(text: string): string {
  const cipher = createCipheriv('aes-128-ecb', settings.pInterfaceH, null);
  return Buffer.concat([cipher.update(text), cipher.final()]).toString('base64');
}

test.each([
  ['nothing', '', /No encrypted data/],
  ['text that is not Base64', '<html>', /Decryption failed/],
  ['a cut answer', encrypted({ a: 1 }).slice(0, 12), /Decryption failed/],
  ['an empty document', encryptedText(''), /empty string/],
  ['a document that is not JSON', encryptedText('{'), /JSON/],
])('%s fails clearly', async (_, input, message) => {
  jest.spyOn(console, 'warn').mockImplementation();
  await expect(decryptDataWithWorklet(input)).rejects.toThrow(message);
});
