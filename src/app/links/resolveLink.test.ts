import fc from 'fast-check';
import { linkWords, tabLinks } from './linkWords';
import { resolveLink } from './resolveLink';

jest.mock('@/core/settings', () => ({ settings: { productionWebsiteUrl: 'https://www.example.com' } }));

const resolve = (path: string) => resolveLink(`tavorin://${path}`);

test.each([
  ['en/blog', 'Blog'],
  ['en/blog/article/price%20news?from=mail', 'BlogDetail', { language: 'en', name: 'price news' }],
  ['en/ilvar?type=agent&conversation=1', 'AI', { type: 'agent' }],
  ['pt-PT/valor-da-propriedade', 'ValuationType'],
  ['tr/emlak/istanbul-kadikoy-satilik-daire-123-456', 'ComparableDetail', { tavorinId: '123-456' }],
  ['es-ES/valor-de-mi-parcela/aprender', 'ValuationAddPlot'],
  ['pt-PT/valor-da-minha-parcela/saber?from=mail', 'ValuationAddLand'],
  ['tr/evimin-degeri/ogren', 'ValuationAddHousing'],
  ['en/properties/add/commercial', 'ValuationAddCommercial'],
  ['en/properties/42/land', 'ValuationDetail', { Id: '42' }],
  ['en/account/company', 'ProfileInformation'],
  ['tr/cozumler/emlak-danismani', 'Assistant'],
  ['en/agents/selin-karaca/7f3a', 'AgentDetail', { language: 'en', item: '7f3a' }],
  ['en/analysis/turkey/agents', 'Agents'],
  ['en/analysis/turkey/istanbul/portfolio', 'Valuations'],
  ['tr/analiz/turkiye/istanbul/kadikoy/moda/investments', 'Investment'],
  [
    'tr/analiz/turkiye/istanbul/endeks/satilik/konut',
    'Analysis',
    { indexparam: 'endeks', trendtype: 'satilik', trendcategory: 'konut' },
  ],
  ['tr/analiz/turkiye/demografi', 'Analysis', { indexparam: 'demografi', trendtype: 'population', trendcategory: 'a' }],
])('%s opens %s', (...[path, screen, params]) => {
  expect(resolve(path)).toEqual({ screen, params });
});

test.each([
  'en/contact?from=mail',
  'en/about/team',
  'en/news/turkey/portfolio',
  'en/analysis/turkey/istanbul/a/b',
  'pdf/web/viewer.html?file=https://files.example.com/report.pdf',
  'iletisim',
  'es/lead/42',
])('%s opens on the web', (path) => expect(resolve(path)).toEqual({ webPath: path }));

test.each(['', '?from=mail', 'en', 'en/blog/a/b/c', `en${'/a'.repeat(11)}`])('"%s" opens nothing', (path) => {
  expect(resolve(path)).toBeNull();
});

test.each([
  ['https://www.example.com/en/blog', true],
  ['https://example.com/en/blog', true],
  ['https://www.example.com.evil.org/en/blog', false],
  ['other://en/blog', false],
])("%s is the app's: %s", (url, isOwn) => {
  expect(resolveLink(url)).toEqual(isOwn ? { screen: 'Blog' } : null);
});

test('no link, however malformed, throws', () => {
  const words = [...Object.values(linkWords).flat(), ...tabLinks.map(({ word }) => word)];
  const segment = fc.oneof(
    fc.constantFrom(...words, '%', '%E0%A4', '?%=%', '#', '__proto__'),
    fc.string({ unit: 'binary' }),
  );

  fc.assert(
    fc.property(fc.constantFrom(...linkWords.languages), fc.array(segment, { maxLength: 12 }), (language, rest) => {
      resolve([language, ...rest].join('/'));
    }),
    { numRuns: 2000 },
  );
});
