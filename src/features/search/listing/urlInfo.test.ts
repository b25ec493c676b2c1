/*
 * Checks how a web address becomes the name and the details that the history shows. The table
 * fixes exact results for three sites with their own names, for other hosts and for text without a
 * scheme. The property test then feeds in generated paths, for which only the shape of the result
 * can be stated.
 */
import { textMadeOf } from '@testing/generatedText';
import fc from 'fast-check';
import { extractUrlInfo } from './urlInfo';

const sahibinden = 'https://www.sahibinden.example';
const hepsiemlak = 'https://hepsiemlak.example';
const kelvorna = 'http://m.kelvorna.example';

// The rows with repeated letters and without a scheme pin the cuts: details end after 40
// characters, here 30 letters, a blank and 9 more, and a text without a scheme ends after 30. The
// "notsahibinden" row makes sure that a host which merely contains a known name is not taken for
// that site.
test.each([
  [
    `${sahibinden}/ilan/emlak-konut-Satilik-moda-da-deniz-goren-daire-123456/detay`,
    'Sahibinden - 123456',
    'konut moda deniz goren',
  ],
  [`${sahibinden}/ilan/ev-ve-bag-12`, 'Sahibinden - 12', 'ev ve bag'],
  [`${sahibinden}/ilan/12`, 'Sahibinden - 12', 'İlan'],
  [`${sahibinden}/satilik-daire/istanbul`, 'Sahibinden', 'satilik daire'],
  [sahibinden, 'Sahibinden', 'www.sahibinden.example'],
  [
    `${hepsiemlak}/istanbul-kadikoy-SATILIK-moda-sahil/daire/77-104`,
    'Hepsiemlak - 77-104',
    'daire istanbul kadikoy moda',
  ],
  [`${hepsiemlak}/${'a'.repeat(30)}/${'b'.repeat(30)}`, 'Hepsiemlak', `${'a'.repeat(30)} ${'b'.repeat(9)}...`],
  [`${kelvorna}/ilan/kadikoy-modamah-3+1-daire-55`, 'Kelvorna - 55', '3+1 moda mah'],
  [`${kelvorna}/ilan/kadikoy-moda-mah-satilik-55`, 'Kelvorna - 55', 'moda'],
  [`${kelvorna}/ilan/izmir-urla-villa-havuzlu-55`, 'Kelvorna - 55', 'izmir urla'],
  [`${kelvorna}/ilan/urla-villa-55`, 'Kelvorna - 55', 'İlan'],
  [`${kelvorna}/proje/urla`, 'Kelvorna', 'proje urla'],
  ['https://www.notsahibinden.example/ilan_1/a-2', 'notsahibinden.example', 'ilan 1'],
  ['https://homes.example/', 'homes.example', 'Ana sayfa'],
  ['www.homes.example/ilan/moda-daire-123456', 'www.homes.example/ilan/moda-da...', 'URL'],
])('%s is "%s" with "%s"', (url, displayName, details) => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(extractUrlInfo(url)).toEqual({ displayName, details });
});

test('no address breaks the readers', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Mixes pieces that the table shows to matter, such as "/ilan/" and "mah", with awkward ones: a
  // lone "%" is no valid escape, and decoding it can throw.
  const paths = textMadeOf('/', '/ilan/', '-', 'mah', 'satilik', '3+1', '55', '%', '\n');
  fc.assert(
    fc.property(fc.constantFrom(sahibinden, hepsiemlak, kelvorna, 'https://', ''), paths, (site, path) => {
      expect(extractUrlInfo(site + path)).toEqual({ displayName: expect.any(String), details: expect.any(String) });
    }),
    { numRuns: 1000 },
  );
});
