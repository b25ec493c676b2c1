import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, render, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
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
import { noteWindow } from '@/core/navigation';
import type { ContactRecord } from '@/core/records/contact';
import { simulator } from '@/platform/simulator';
import { useContactForm } from './useContactForm';

const { agent } = sampleAccounts;
const lastMessage = () => flashMessages.getCurrent()?.message;

/** The machine may be busy. */
const PATIENTLY = { timeout: 5000 };

const wrapper = ({ children }: PropsWithChildren) =>
  [ContactsProvider, UserProvider, ThemeProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );

async function openApp() {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  simulator.write('permissions', { contacts: 'granted' });
  await replaceTokens(sandbox().signIn(agent));
  const user = await fetchUser();

  const shown: {
    form?: ReturnType<typeof useContactForm>;
    contacts?: ReturnType<typeof useContactsContext>;
    account?: ReturnType<typeof useUserContext>;
  } = {};
  function App({ form }: { form?: { contact?: ContactRecord } }) {
    shown.contacts = useContactsContext();
    shown.account = useUserContext();
    return form ? createElement(Form, form) : null;
  }
  function Form({ contact }: { contact?: ContactRecord }) {
    shown.form = useContactForm({ initialContactForm: contact, onClose() {} });
    return null;
  }

  const { rerender } = render(createElement(App), { wrapper });
  await act(async () => shown.account?.setUser(user));
  await waitFor(() => expect(shown.contacts?.isServerDataKnown).toBe(true), PATIENTLY);

  const close = () => rerender(createElement(App));
  return {
    close,
    /** Gives the form's fields as it opens. */
    open(name?: string) {
      close();
      const contact = shown.contacts?.serverData.find(({ Name }) => Name === name);
      rerender(createElement(App, { form: { contact } }));
      return shown.form?.form;
    },
    type: (fields: Partial<ContactRecord>) => act(() => shown.form?.change(fields)),
    save: () => act(async () => void shown.form?.save()),
  };
}

test('a closed form that could not be saved has its text again, also after another form, and never over a later save', async () => {
  const { open, close, type, save } = await openApp();
  function failSlowly() {
    sandbox().fail('/Contacts/Update', { delay: 300 }, { times: 1 });
    sandbox().fail('/Contacts/Update', 500, { times: 1 });
  }

  failSlowly();
  open('Elif');
  type({ Surname: 'First' });
  await save();
  close();
  await waitFor(() => expect(lastMessage()).toBe('Error saving contact'), PATIENTLY);
  open('Ahmet');
  expect(open('Elif')?.Surname).toBe('First');

  failSlowly();
  await save();
  expect(open('Elif')?.Surname).toBe('Şahin');
  type({ Surname: 'Second' });
  await save();
  close();
  await waitFor(() => expect(lastMessage()).toBe('Contact updated successfully'), PATIENTLY);
  expect(open('Elif')?.Surname).toBe('Second');
});

test('whoever has gone on to another window is told of a duplicate, and not asked', async () => {
  const { open, type, save } = await openApp();
  open();
  type({ Name: 'Nil', Phone1: '+905334202202' });
  await save();
  const closeWindow = noteWindow();
  await waitFor(() => expect(lastMessage()).toMatch(/already exists: Elif/), PATIENTLY);
  closeWindow();
});
