import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, render, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren, type ReactNode } from 'react';
import {
  ContactsProvider,
  LanguageProvider,
  ThemeProvider,
  UserProvider,
  useContactsContext,
  useUserContext,
} from '@/contexts';
import { fetchUser } from '@/core/domain/account';
import { replaceTokens } from '@/core/http';
import { simulator } from '@/platform/simulator';

/** The machine may be busy. */
export const PATIENTLY = { timeout: 20_000 };

const wrapper = ({ children }: PropsWithChildren) =>
  [ContactsProvider, UserProvider, ThemeProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );

/** Signs the sample agent in, and waits for their contacts. What `show` is given then stands where a screen would. */
export async function openContactsApp() {
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  simulator.write('permissions', { contacts: 'granted' });
  await replaceTokens(sandbox().signIn(sampleAccounts.agent));
  const user = await fetchUser();

  const contexts: { book?: ReturnType<typeof useContactsContext>; account?: ReturnType<typeof useUserContext> } = {};
  function App({ children }: PropsWithChildren) {
    contexts.book = useContactsContext();
    contexts.account = useUserContext();
    return children;
  }

  const { rerender, unmount } = render(createElement(App), { wrapper });
  await act(async () => contexts.account?.setUser(user));
  await waitFor(() => expect(contexts.book?.isServerDataKnown).toBe(true), PATIENTLY);
  return { contexts, end: unmount, show: (screen?: ReactNode) => rerender(createElement(App, null, screen)) };
}
