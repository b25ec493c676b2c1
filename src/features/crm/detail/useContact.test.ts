import { contactsOf } from '@sandbox/data/contacts';
import { sampleAccounts } from '@sandbox/index';
import { openContactsApp, PATIENTLY } from '@testing/contactsApp';
import { sandbox } from '@testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { AppState } from 'react-native';
import { flashMessages } from '@/core/messages';
import type { ContactRecord } from '@/core/records/contact';
import { addressBook } from '@/platform/addressBook';
import { simulator } from '@/platform/simulator';
import { completeContact } from '@/services/contacts';
import { useNoteAutosave } from './information/useNoteAutosave';
import { useContact } from './useContact';

const { agent } = sampleAccounts;

/** The contact as the service holds it. */
function stored() {
  const elif = contactsOf(sandbox().state, agent.id).find(({ Name }) => Name === 'Elif');
  if (!elif) throw new Error('The sample agent does not follow Elif.');
  return elif;
}

async function openApp() {
  const { contexts, end, show } = await openContactsApp();
  await waitFor(() => expect(contexts.book?.phoneContactsLoading).toBe(false), PATIENTLY);
  const shown: { contact?: ReturnType<typeof useContact>; note?: ReturnType<typeof useNoteAutosave> } = {};
  function Page({ opened }: { opened: ContactRecord }) {
    shown.contact = useContact(opened);
    shown.note = useNoteAutosave(shown.contact.note);
    return null;
  }

  return {
    contexts,
    shown,
    end,
    async openPage(opened = completeContact(stored())) {
      show(createElement(Page, { opened }));
      await waitFor(() => expect(shown.contact?.isLoadingBackend).toBe(false), PATIENTLY);
    },
    /** Closing the page saves what has been typed. */
    closePage: () => show(),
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

test('types chosen while the choice before them is still being saved take its changes along if that fails', async () => {
  Object.assign(stored(), { Types: [10] });
  const { shown, openPage } = await openApp();
  await openPage();
  sandbox().fail('/Contacts/Update', 500, { times: 1 });
  act(() => void shown.contact?.updateContactTypes([20]));
  act(() => void shown.contact?.updateContactTypes([20, 40]));
  await waitFor(() => expect(shown.contact?.isLoadingBackend).toBe(false), PATIENTLY);
  expect(stored().Types).toEqual([20, 40]);
});

test('a contact of the phone that is unfollowed and followed again on one page keeps the note that was just typed', async () => {
  const { contexts, shown, openPage, type } = await openApp();
  await openPage(contexts.book?.phoneContacts.find(({ Name }) => Name === 'Kerem'));
  await act(async () => void (await shown.contact?.performFollow()));
  type('Call him');
  await act(async () => shown.contact?.performUnfollow());
  await act(async () => void (await shown.contact?.performFollow()));
  expect(contactsOf(sandbox().state, agent.id).at(-1)).toMatchObject({ Name: 'Kerem', Note: 'Call him' });
});

test('a note that was typed offline is sent quietly when the network is back, with its page closed', async () => {
  const { openPage, closePage, type } = await openApp();
  await openPage();
  simulator.write('connectivity', { isConnected: false });
  type('Call her');
  closePage();
  await waitFor(() => expect(flashMessages.getCurrent()?.message).toBe('Error updating contact'), PATIENTLY);

  const messages: (string | undefined)[] = [];
  flashMessages.subscribe(() => messages.push(flashMessages.getCurrent()?.message));
  // The phone joins a network without internet access, such as a hotel's Wi-Fi before the guest has signed in to it.
  sandbox().fail('/Contacts/Detail', 'drop', { times: 1 });
  const asked = sandbox().requestsTo('/Contacts/Detail').length;
  simulator.write('connectivity', { isConnected: true });
  await waitFor(() => expect(sandbox().requestsTo('/Contacts/Detail')).toHaveLength(asked + 1), PATIENTLY);
  simulator.write('connectivity', { isConnected: false });
  simulator.write('connectivity', { isConnected: true });
  await waitFor(() => expect(stored().Note).toBe('Call her'), PATIENTLY);
  expect(messages).toEqual([]);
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
  const { contexts, shown, openPage } = await openApp();
  await openPage(contexts.book?.phoneContacts.find(({ Name }) => Name === 'Kerem'));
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
  // Once at the launch and once at the first return. The second return came too soon after the first.
  expect(read).toHaveBeenCalledTimes(2);
});
