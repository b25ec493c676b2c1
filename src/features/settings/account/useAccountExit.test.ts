import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { LanguageProvider, ThemeProvider } from '@/contexts';
import { getStoredTokens, replaceTokens } from '@/core/http';
import { dialogs } from '@/platform/dialogs';
import { useAccountExit } from './useAccountExit';

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, {}, createElement(ThemeProvider, {}, children));

test('what waited for a slow save is never done to the next user', async () => {
  jest.spyOn(dialogs, 'prompt').mockResolvedValue('delete account');
  await replaceTokens(sandbox().signIn(sampleAccounts.owner));
  let endSave = () => {};
  const save = () =>
    new Promise<void>((resolve) => {
      endSave = resolve;
    });

  for (const exit of ['onExit', 'onDelete'] as const) {
    const { result } = renderHook(() => useAccountExit(save), { wrapper });
    await act(async () => void result.current[exit]());
    const next = sandbox().signIn(sampleAccounts.agent);
    await replaceTokens(next);
    await act(async () => endSave());
    await waitFor(() => expect([result.current.isSigningOut, result.current.isDeleting]).toEqual([false, false]));
    expect(await getStoredTokens()).toEqual(next);
  }
  expect(sandbox().requestsTo('/users', 'DELETE')).toEqual([]);
});
