import { contactsOf } from '@sandbox/data/contacts';
import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, render, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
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
import { flashMessages } from '@/core/messages';
import type { ContactRecord } from '@/core/records/contact';
import { addressBook } from '@/platform/addressBook';
import { simulator } from '@/platform/simulator';
import { completeContact } from '@/services/contacts';
import { useNoteAutosave } from './information/useNoteAutosave';
import { useContact } from './useContact';

const { agent } = sampleAccounts;

/** The machine may be busy. */
const PATIENTLY = { timeout: 20_000 };

const wrapper = ({ children }: PropsWithChildren) =>
  [ContactsProvider, UserProvider, ThemeProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );

/** The contact as the service holds it. */
function stored() {
  const elif = contactsOf(sandbox().state, agent.id).find(({ Name }) => Name === 'Elif');
  if (!elif) throw new Error('The sample agent does not follow Elif.');
  return elif;
}

async function openApp() {
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  simulator.write('permissions', { contacts: 'granted' });
  await replaceTokens(sandbox().signIn(agent));
  const user = await fetchUser();

  const shown: {
    contact?: ReturnType<typeof useContact>;
    note?: ReturnType<typeof useNoteAutosave>;
    book?: ReturnType<typeof useContactsContext>;
    account?: ReturnType<typeof useUserContext>;
  } = {};
  function App({ opened }: { opened?: ContactRecord }) {
    shown.book = useContactsContext();
    shown.account = useUserContext();
    return opened ? createElement(Page, { opened }) : null;
  }
  function Page({ opened }: { opened: ContactRecord }) {
    shown.contact = useContact(opened);
    shown.note = useNoteAutosave(shown.contact.note);
    return null;
  }

  const { rerender, unmount } = render(createElement(App), { wrapper });
  await act(async () => shown.account?.setUser(user));
  await waitFor(
    () => expect(shown.book).toMatchObject({ isServerDataKnown: true, phoneContactsLoading: false }),
    PATIENTLY,
  );

  return {
    shown,
    end: unmount,
    async openPage(opened = completeContact(stored())) {
      rerender(createElement(App, { opened }));
      await waitFor(() => expect(shown.contact?.isLoadingBackend).toBe(false), PATIENTLY);
    },
    /** That saves what has been typed. */
    closePage: () => rerender(createElement(App)),
    type: (text: string) => act(() => shown.note?.type(text)),
  };
}

test('a page that stays open overwrites nothing that another device has written or chosen since', async () => {
  Object.assign(stored(), { Note: 'Buyer', Types: [10] });
  const { shown, openPage, closePage, type } = await openApp();
  await openPage();
  Object.assign(stored(), { Note: 'Offers 5.2M', Types: [10, 40] });

  type('Call her');
  await act(async () => shown.contact?.updateContactTypes([10, 20]));
  type('Call her now');
  closePage();
  await waitFor(() => expect(stored().Note).toBe('Offers 5.2M\n\nCall her now'), PATIENTLY);
  expect(stored().Types).toEqual([10, 20, 40]);
});

test('a note that was typed offline is sent when the network is back, with its page closed', async () => {
  const { openPage, closePage, type } = await openApp();
  await openPage();
  simulator.write('connectivity', { isConnected: false });
  type('Call her');
  closePage();
  await waitFor(() => expect(flashMessages.getCurrent()?.message).toBe('Error updating contact'), PATIENTLY);

  simulator.write('connectivity', { isConnected: true });
  await waitFor(() => expect(stored().Note).toBe('Call her'), PATIENTLY);
});

test('what was deleted after a save stays deleted, though the app ends before it can say so', async () => {
  const { openPage, closePage, type, end } = await openApp();
  await openPage();
  sandbox().fail('/Contacts/Update', { delay: 500 }, { times: 1 });
  type('Call her now');
  closePage();
  await openPage();
  type('Call her');
  await waitFor(() => expect(flashMessages.getCurrent()?.message).toBe('Contact updated successfully'), PATIENTLY);

  simulator.write('connectivity', { isConnected: false });
  end();
  await waitFor(() => expect(flashMessages.getCurrent()?.message).toBe('Error updating contact'), PATIENTLY);
  expect(stored().Note).toBe('Call her now');
  simulator.write('connectivity', { isConnected: true });
  await openApp();
  await waitFor(() => expect(stored().Note).toBe('Call her'), PATIENTLY);
});

test('a number that is corrected in another app shows at the return to this one, and is the one that is followed', async () => {
  jest.spyOn(AppState, 'addEventListener').mockClear();
  const read = jest.spyOn(addressBook, 'getAll');
  const { shown, openPage } = await openApp();
  await openPage(shown.book?.phoneContacts.find(({ Name }) => Name === 'Kerem'));
  const entries = simulator
    .read('addressBook')
    .entries.map((entry) =>
      entry.givenName === 'Kerem' ? { ...entry, phoneNumbers: [{ id: 'new', number: '+905445150000' }] } : entry,
    );
  simulator.write('addressBook', { entries });

  function comeBack() {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  }
  comeBack();
  await waitFor(() => expect(shown.contact?.item.Phone1).toBe('+905445150000'), PATIENTLY);
  comeBack();
  await act(async () => void (await shown.contact?.performFollow()));
  expect(contactsOf(sandbox().state, agent.id).at(-1)).toMatchObject({ Name: 'Kerem', Phone1: '+905445150000' });
  // Once at the launch, and not again for a return so soon after the last.
  expect(read).toHaveBeenCalledTimes(2);
});
