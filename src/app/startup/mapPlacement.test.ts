import { samplePoints } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import {
  LanguageProvider,
  MapProvider,
  UserProvider,
  useLanguageContext,
  useMapContext,
  useMapNavigation,
  useUserContext,
} from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { languageList } from '@/core/options';
import { Currencies, Levels } from '@/core/reference';
import { removeAllCache, setStorageItem } from '@/core/storage';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { getPolygonCachePath, showLevel, storeBreadcrumbs, writeMapCache } from '@/services/geography';
import { setDeepLinkGeographies } from '../links/linkGeographies';
import { nestProviders } from '../nestProviders';
import { restoreMap } from './restoreMap';

async function mount() {
  const { result } = renderHook(
    () => ({ map: useMapContext(), moves: useMapNavigation(), user: useUserContext(), texts: useLanguageContext() }),
    { wrapper: nestProviders([LanguageProvider, UserProvider, MapProvider]) },
  );
  await act(async () => {});
  const { map, moves, user, texts } = result.current;

  return {
    map,
    user,
    setLanguage: texts.setLanguage,
    labels: () => map.breadcrumbs.map(({ label }) => label),
    follow: (path: string) => act(() => setDeepLinkGeographies(`tavorin://${path}`, moves)),
    moves,
    restore: (locate: () => Promise<Coordinate | undefined>) =>
      act(() =>
        restoreMap(
          { ...moves, setCurrency: user.suggestCurrency, showLevel: (level) => showLevel(map, level) },
          locate,
        ),
      ),
  };
}

const world = { id: 0, label: 'World', level: Levels.World };
const turkey = { id: 1, label: 'Türkiye', level: Levels.Country };
const istanbul = { id: 34, label: 'İstanbul', level: Levels.City };
const istanbulFile = getPolygonCachePath({ level: Levels.City, id: 34, countryId: 1 }) ?? '';

describe('at start', () => {
  test("a cached level comes back without a request or a fix, with its country's currency and today's language", async () => {
    await setStorageItem('breadcrumbs', JSON.stringify([world, turkey, { ...istanbul, id: '34' }]));
    await writeMapCache(istanbulFile, [], [world, turkey, istanbul]);
    const app = await mount();
    await app.restore(() => new Promise(() => {}));

    expect(app.labels()).toEqual(['World', 'Turkiye', 'İstanbul']);
    expect(app.user.currency?.value).toBe(Currencies.Try);
    expect(sandbox().requestsTo('/geo/map')).toEqual([]);
  });

  test("a place whose cache file is missing or another's is asked for by its ids; failing that, the device's city shows", async () => {
    await storeBreadcrumbs([world, turkey, istanbul]);
    await writeMapCache(istanbulFile, [], [world, turkey, { ...istanbul, id: 6 }]);
    const app = await mount();
    await app.restore(async () => samplePoints.madrid);
    expect(app.labels().at(-1)).toBe('İstanbul');

    await Promise.all([files.remove(istanbulFile), removeAllCache()]);
    sandbox().fail('/geo/map', 502, { times: 1 });
    await app.restore(async () => samplePoints.madrid);
    expect(app.labels().at(-1)).toBe('Madrid');
  });

  test('a position that comes late leaves a place alone that was chosen meanwhile, and says so', async () => {
    const app = await mount();
    const isOwn = await app.restore(async () => {
      await app.moves.goToCity(samplePoints.cankaya);
      return samplePoints.madrid;
    });
    expect(isOwn).toBe(false);
    expect(app.labels().at(-1)).toBe('Ankara');
  });

  test('a point gives way to the level above it', async () => {
    const app = await mount();
    await app.follow('en/analysis/turkey/40,9875;29,0365/portfolio');
    expect(app.map.activeLevel).toBe(Levels.Point);

    await app.restore(async () => samplePoints.madrid);
    expect(app.labels().slice(2)).toEqual(['İstanbul', 'Kadıköy', 'Caferağa']);
  });

  test.each([
    ['pt', 'Portugal'],
    ['de', 'World'],
  ])('with an unreadable trail and no position, a device in "%s" starts at %s', async (language, label) => {
    const logged = jest.spyOn(console, 'error').mockImplementation();
    simulator.write('device', { language });
    await setStorageItem('breadcrumbs', '{');
    const app = await mount();
    await app.restore(async () => undefined);

    expect(app.labels().at(-1)).toBe(label);
    logged.mockRestore();
  });
});

describe('a link', () => {
  test('has its names decoded once and encoded again for the geocoder', async () => {
    const app = await mount();
    await app.follow('tr/analiz/t%C3%BCrkiye/a%26parcel%3D1/100%/%2541/demografi');

    expect(sandbox().requestsTo('/geo/coding')[0]?.query).toEqual({
      countryname: 'türkiye',
      cityname: 'a&parcel=1',
      countyname: '100%',
      districtname: '%41',
      block: '',
      parcel: '',
    });
  });

  test.each([
    'en/analysis/atlantis/portfolio',
    'en/analysis/turkey/north;east/portfolio',
    'en/analysis/turkey/istanbul/kadikoy/moda/12/3/portfolio',
    'en/blog/turkey/agents',
  ])('to %s moves nothing, and says so', async (path) => {
    const app = await mount();
    expect(await app.follow(path)).toBe('nowhere');
    expect(app.map).toMatchObject({ breadcrumbs: [], isLoading: false });
  });

  test("to an agent's page leaves a level alone that is on its way", async () => {
    const app = await mount();
    sandbox().fail('/geo/map', { delay: 300 });
    await act(async () => {
      const level = app.moves.goToCity(samplePoints.madrid);
      await setDeepLinkGeographies('tavorin://en/agents/ayse-yilmaz/7f3a', app.moves);
      expect(await level).toBe('arrived');
    });
  });

  test('keeps the map busy while its names are looked up, and gives way to a later one', async () => {
    const app = await mount();
    const lookUps = () => sandbox().requestsTo('/geo/coding');
    const followLate = (city: string, delay: number) => {
      sandbox().fail('/geo/coding', { delay }, { times: 1 });
      return setDeepLinkGeographies(`tavorin://en/analysis/turkey/${city}/portfolio`, app.moves);
    };

    await act(async () => {
      const earlier = followLate('istanbul', 300);
      expect(app.map.isLoading).toBe(true);
      await waitFor(() => expect(lookUps()).toHaveLength(1));
      const later = followLate('ankara', 600);
      expect(await Promise.all([earlier, later])).toEqual(['overtaken', 'arrived']);
    });
    expect(app.labels().at(-1)).toBe('Ankara');
  });

  test('to an unknown place frees the map, also from a level that was on its way', async () => {
    const app = await mount();
    sandbox().fail('/geo/map', { delay: 300 });
    await act(async () => {
      const level = app.moves.goToCity(samplePoints.madrid);
      expect(await setDeepLinkGeographies('tavorin://en/analysis/atlantis/portfolio', app.moves)).toBe('nowhere');
      await level;
    });
    expect(app.map).toMatchObject({ isLoading: false, polygonsLoaded: true });
  });
});

test("the country's crumb follows the language, from any language to any other", async () => {
  const app = await mount();
  act(() => app.map.setBreadcrumbs([world, { id: 2, label: 'Spain', level: Levels.Country }]));

  const labels = [...languageList.slice(1), languageList[0]].map((language) => {
    act(() => app.setLanguage(language));
    return app.labels()[1];
  });
  expect(labels).toEqual(['España', 'Espanha', 'İspanya', 'Spain']);
});
