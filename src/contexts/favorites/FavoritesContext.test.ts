import { accountsStore } from '@sandbox/data/accounts';
import { type SampleAccount, sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { setStorageItem } from '@/core/storage';
import { signOut } from '@/services/signOut';
import { DataProvider } from '../DataContext';
import { LanguageProvider } from '../LanguageContext';
import { UserProvider, useUserContext } from '../user/UserContext';
import { FavoritesProvider, useFavoritesContext } from './FavoritesContext';

const wrapper = ({ children }: PropsWithChildren) =>
  [FavoritesProvider, UserProvider, DataProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, {}, inner),
    children,
  );

test("sign-out drops the lists, and the next user's do not come from the cache", async () => {
  const { result } = renderHook(() => ({ user: useUserContext(), favorites: useFavoritesContext() }), { wrapper });
  const names = () => result.current.favorites.favoriteListSummary?.Result.map(({ name }) => name);

  async function signIn(account: SampleAccount) {
    await setStorageItem('token', JSON.stringify(sandbox().signIn(account)));
    const stored = sandbox()
      .state(accountsStore)
      .find(({ id }) => id === account.id);
    await act(async () => result.current.user.setUser(stored ?? null));
    await waitFor(() => expect(names()).toBeDefined(), { timeout: 10_000 });
  }

  await signIn(sampleAccounts.owner);
  expect(names()).toContain('Near the sea');
  await act(signOut);
  expect(names()).toBeUndefined();
  await signIn(sampleAccounts.agent);
  expect(names()).toContain('For the Demir family');
});
