/*
 * Checks the pure functions behind the analysis screen: which tabs a level offers, what a link's
 * words select, what link is shared, and when the headers may fold. They need no rendering, so
 * each test calls them directly with the English texts.
 */
import { url } from '@/core/links';
import type { AnalysisRouteParams } from '@/core/navigation';
import { languageList } from '@/core/options';
import { Countries, Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { RealEstate } from '../trend/trendOptions';
import { getInitialRealEstateSelection, statusOfTrendType } from './routeWords';
import { createScrollLock } from './scrollLock';
import { analysisLink, type SharedAnalysis } from './shareLink';
import { levelToAnalysisTabList, restoredTab, tabAtLevel } from './tabLevels';

const t = files[Languages.En];

test.each([
  [Levels.World, Countries.Turkey, 'trend'],
  [Levels.Country, Countries.Turkey, 'trend demography'],
  [Levels.County, Countries.Turkey, 'trend demography vote (comparable)'],
  [Levels.Point, Countries.Spain, 'trend demography comparable'],
])('the tabs at level %d in country %d are %s', (level, country, tabs) => {
  const list = levelToAnalysisTabList(level, t, country);
  // Brackets mark a disabled tab, so one string checks the order, the values and the disabled
  // state.
  expect(list.map(({ value, isDisabled }) => (isDisabled ? `(${value})` : value)).join(' ')).toBe(tabs);
});

test('the elections end with a move out of Turkey', () => {
  expect([Countries.Turkey, Countries.Spain].map((country) => tabAtLevel('vote', Levels.City, country))).toEqual([
    'vote',
    'trend',
  ]);
});

// `comparable` is disabled at this level and `calendar` is no analysis tab, so both give
// `undefined`. An empty value gives the first tab.
test('only an enabled analysis tab is restored from the map', () => {
  const tabs = levelToAnalysisTabList(Levels.City, t, Countries.Turkey);
  const restored = ['vote', 'comparable', 'calendar', ''].map((remembered) => restoredTab(tabs, remembered));
  expect(restored).toEqual(['vote', undefined, undefined, 'trend']);
});

// The cases cover, in turn: an exact type in capitals that beats the category, a type that is also
// an inherited object name, a category with two kinds, one that only the English label matches,
// and one too short to contain any word.
test.each<[AnalysisRouteParams, RealEstate]>([
  [{ realEstateType: 'ARSA', trendcategory: 'konut' }, RealEstate.Plot],
  [{ realEstateType: 'constructor', trendcategory: 'terreno' }, RealEstate.Field],
  [{ trendcategory: 'arsa-ticari' }, RealEstate.Commercial],
  [{ trendcategory: 'Field' }, RealEstate.Field],
  [{ trendcategory: 'a' }, RealEstate.Housing],
])('%j asks for kind %d', (params, kind) => {
  expect(getInitialRealEstateSelection(t, params)).toBe(kind);
});

test('a link is for sale unless it only names rent', () => {
  expect(['Para-Alugar', 'satilik-kiralik', 'population'].map(statusOfTrendType)).toEqual(['rent', 'sale', 'sale']);
});

describe('the shared link', () => {
  const crumb = (level: Levels, label: string) => ({ id: 1, level, label });
  const district = {
    activeLevel: Levels.District,
    country: crumb(Levels.Country, 'Türkiye'),
    city: crumb(Levels.City, 'İstanbul'),
    county: crumb(Levels.County, 'Kadıköy'),
    district: crumb(Levels.District, '19 Mayıs'),
  };
  // The southern or western sign must survive in the link, while decimal points become commas:
  // `41,5;-29,25`.
  const point = { ...crumb(Levels.Point, ''), coordinate: { latitude: 41.5, longitude: -29.25 } };
  const shared: SharedAnalysis = {
    place: { ...district, activeLevel: Levels.Point, point },
    tab: 'trend',
    trend: { status: 'rent', realEstate: RealEstate.Commercial },
    hasElection: false,
    params: { type: undefined },
  };

  // The last two cases differ in their parameters. `type` alone adds no words, but a `trendtype`
  // key counts even when its value is `undefined`, and gives the default `venta`.
  test.each<[string, Partial<SharedAnalysis>, string]>([
    ['tr', { place: district }, 'tr/analiz/turkiye/istanbul/kadikoy/19-mayis/endeks/kiralik/ticari'],
    ['en', { tab: 'demography' }, 'en/analysis/l/41,5;-29,25/demography'],
    ['pt', { tab: 'vote' }, 'pt-PT/analise/l/41,5;-29,25/eleicoes'],
    ['es', { tab: 'vote', params: { trendtype: undefined } }, 'es-ES/analisis/l/41,5;-29,25/elecciones/venta'],
  ])('in %s, case %#', (code, changes, path) => {
    const language = languageList.find((option) => option.code === code) ?? languageList[0];
    expect(analysisLink(t, language, { ...shared, ...changes })).toBe(url + path);
  });
});

// With a list of 600, content of 750 overflows by 150, less than the 200 needed, so the headers
// are locked and the decision is kept. The 2000 is stored but changes nothing until `reopen`,
// which then finds an overflow of 1400 and unlocks them.
test('the first content that overflows decides whether the headers may fold, until other content shows', () => {
  const setLocked = jest.fn();
  const lock = createScrollLock(setLocked);
  lock.measure('list', 600);
  lock.measure('content', 400);
  lock.measure('content', 750);
  lock.measure('content', 2000);
  expect(setLocked).toHaveBeenLastCalledWith(true);

  lock.reopen();
  expect(setLocked).toHaveBeenLastCalledWith(false);
  lock.measure('content', 500);
  expect(setLocked).toHaveBeenLastCalledWith(true);
});
