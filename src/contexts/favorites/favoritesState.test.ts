import { sampleAccounts } from '@sandbox/index';
import { favoritesStore } from '@sandbox/routes/favorites';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { flashMessages } from '@/core/messages';
import { setStorageItem } from '@/core/storage';
import { files, Languages } from '@/locales';
import { createFavoriteService } from '@/services/favorites/FavoriteService';
import { createStore } from '../createStore';
import { createFavoritesState, type FavoritesContextValue } from './favoritesState';

const SUMMARY = '/Investment/GetFavoriteListSummary';

async function setUp(isCurrent = () => true) {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  createFavoriteService().clearServiceCache();
  await setStorageItem('token', JSON.stringify(sandbox().signIn(sampleAccounts.owner)));
  sandbox().state(favoritesStore)[sampleAccounts.owner.id] = [
    { Id: 1, Name: 'Flats', IsDefault: false, Comparables: ['10', '11'] },
    { Id: 2, Name: 'Shops', IsDefault: false, Comparables: ['10'] },
  ];
  const store = createStore<FavoritesContextValue>((own) =>
    createFavoritesState(own, { isCurrent, texts: () => files[Languages.En] }),
  );
  await store.get().refreshFavoriteLists();
  const members = () =>
    store.get().favoriteListSummary?.Result.map(({ comparables }) => [...comparables].sort().join());
  return { state: store.get, members };
}

test.each<[string, (state: FavoritesContextValue) => Promise<boolean>, string[]]>([
  ['AddFavorite', (state) => state.addToFavorite(2, '11'), ['10,11', '10,11']],
  ['DeleteFromFavorite', (state) => state.removeFromFavorite(1, '10'), ['11', '10']],
  ['FavoriteAddOrUpdateRange', (state) => state.addOrUpdateRange([], '10'), ['11', '']],
])(
  '%s shows at once, and is undone by an empty answer until the lists have been read again',
  async (path, write, changed) => {
    const { state, members } = await setUp();
    sandbox().fail(`/Investment/${path}`, 502);
    const result = write(state());
    expect(members()).toEqual(changed);
    expect(await result).toBe(false);
    expect(members()).toEqual(['10,11', '10']);
    // The service may have made the change all the same.
    await waitFor(() => expect(sandbox().requestsTo(SUMMARY)).toMatchObject([{ status: 200 }, { status: 200 }]));
  },
);

test('reads come from the cache until a write, and an empty answer keeps what is held', async () => {
  const { state, members } = await setUp();
  await state().refreshFavoriteLists();
  expect(sandbox().requestsTo(SUMMARY)).toHaveLength(1);

  sandbox().fail(SUMMARY, 504);
  await state().createFavoriteList('Plots');
  expect(sandbox().requestsTo(SUMMARY)).toHaveLength(2);
  expect(members()).toEqual(['10,11', '10']);
  expect(state().isInFavorites(11)).toMatchObject({ isInList: true, lists: [{ name: 'Flats' }] });
  expect(state().hasFailed).toBe(true);
});

test('a listing that is taken out while the lists are read does not come back', async () => {
  const { state, members } = await setUp();
  createFavoriteService().clearServiceCache();
  sandbox().fail(SUMMARY, { delay: 300 }, { times: 1 });
  const old = { Result: [{ Id: 1, Name: 'Flats', Comparables: ['10', '11'] }] };
  sandbox().answer(SUMMARY, old, { times: 1 });
  const reading = state().getFavoriteListSummary();
  expect(await state().removeFromFavorite(1, '10')).toBe(true);
  await reading;
  expect(members()).toEqual(['11', '10']);
});

test('a list that was made but not confirmed shows, and rows that name nothing do not', async () => {
  const { state, members } = await setUp();
  sandbox().fail('/Investment/CreateFavoriteList', 502);
  sandbox().answer(SUMMARY, {
    Result: [null, { Name: 'Nameless' }, { Id: 3, Name: 'Plots', Comparables: ['12', null, 12] }],
  });

  expect(await state().createFavoriteList('Plots')).toBe(false);
  expect(members()).toEqual(['12']);
});

test('the service names the lists that hold a listing, whether its id is a number or a text', async () => {
  await setUp();
  const result = await createFavoriteService().checkItemInFavorites(11);
  expect(result).toMatchObject({ data: { isInList: true, lists: [{ name: 'Flats' }] } });
});

test('signed out, nothing is asked', async () => {
  const { state } = await setUp(() => false);
  expect(await state().addToFavorite(1, '12')).toBe(false);
  expect(sandbox().requests).toEqual([]);
});

test('a comeback brings what was saved elsewhere, and leaves what is being changed or cannot be read', async () => {
  const { state, members } = await setUp();
  const comeBack = () => {
    createFavoriteService().clearServiceCache();
    return state().followComeback();
  };
  sandbox().state(favoritesStore)[sampleAccounts.owner.id]?.[1]?.Comparables.push('12');
  const mend = sandbox().fail(SUMMARY, 500);
  const before = [state(), flashMessages.getCurrent()];
  expect(await comeBack()).toBe(false);
  expect([state(), flashMessages.getCurrent()]).toEqual(before);

  mend();
  const answer = sandbox().fail('/Investment/DeleteFromFavorite', 'stall');
  const removing = state().removeFromFavorite(1, '10');
  await comeBack();
  expect(members()).toEqual(['11', '10']);
  answer();
  await removing;
  await comeBack();
  expect(members()).toEqual(['11', '10,12']);
});
